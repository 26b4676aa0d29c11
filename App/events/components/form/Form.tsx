/*
 * Draws the fields of an event from the form it is given and reports each edit as a partial
 * change, so the entered values live with the parent. What it keeps itself is whether an end time
 * was asked for. Each block also reports its layout under a field name, which lets the parent
 * scroll to an error.
 */
import {type ReactNode, useState} from 'react'
import {type LayoutChangeEvent, StyleSheet, View} from 'react-native'
import {useTexts, useTranslator} from '@/core/i18n/t'
import {PhotoRow} from '@/creation/components/photos/PhotoRow'
import {Button} from '@/ui/Button'
import {ChoicePill} from '@/ui/ChoicePill'
import {Image} from '@/ui/Image'
import {Input} from '@/ui/Input'
import {InputError} from '@/ui/InputError'
import {CLOCK, PIN, VIDEO_OUTLINE} from '@/ui/images'
import {chooseByArrows} from '@/ui/keyboard'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {type EventForm, LocationOption} from '../../state/eventForm'
import {DateTimePicker} from './DateTimePicker'
import {Location} from './Location'
import type {EventFormState} from './useEventForm'
import type {useEventPhotos} from './useEventPhotos'

/**
 * Taken from the form hook's own type, so the field groups follow it when its shape changes.
 */
type FieldProps = Pick<EventFormState, 'form' | 'errors' | 'change'>

interface SectionProps {
  label: string
  /**
   * Must sit on the outermost view of the section, since a position measured deeper inside would
   * be relative to the section and not to the page.
   */
  onLayout: (event: LayoutChangeEvent) => void
  children: ReactNode
}

/**
 * Gives a group of fields its visible label and the page's side padding. The photo row does
 * without it.
 */
const Section = ({label, onLayout, children}: SectionProps) => (
  <Layout.MaxWidth style={styles.section} onLayout={onLayout}>
    <Text weight="medium">{label}</Text>
    {children}
  </Layout.MaxWidth>
)

/** When the event starts and, for those who want to say so, when it ends. */
function Times({form, errors, change}: FieldProps) {
  const {t} = useTranslator()
  // Each picker hands back a day and a time together, so a change replaces the whole start or the
  // whole end.
  const {start, end} = form
  // Starts as false even for a stored event, whose end.date then opens the picker by itself. Once
  // asked for, the picker stays while this component is mounted, because nothing sets the flag
  // back.
  const [isEndAsked, setEndAsked] = useState(false)
  return (
    <>
      <View>
        <DateTimePicker name="start" value={start} onChange={(next) => change({start: next})} minimum={new Date()} />
        <InputError text={errors.start && t(errors.start)} />
      </View>
      {isEndAsked || end.date ? (
        <View>
          <DateTimePicker name="end" value={end} onChange={(next) => change({end: next})} minimum={start.date} />
          <InputError text={errors.end && t(errors.end)} />
        </View>
      ) : (
        <Button
          variant="secondary"
          size="small"
          leftContent={<Image source={CLOCK} tintColor={colors.core.primary} style={styles.clock} />}
          onPress={() => setEndAsked(true)}
          style={styles.addEnd}
        >
          {t('components.eventCreate.buttons.addEndTime')}
        </Button>
      )}
    </>
  )
}

/** The address or the web link. Both are kept while people change their mind. */
function Place({form, errors, change}: FieldProps) {
  const {t} = useTranslator()
  const {selectedOption, url, location} = form
  // Whatever is not VIRTUAL counts as in person, so one of the two pills is selected at any time.
  const isVirtual = selectedOption === LocationOption.VIRTUAL
  // Takes the option first and returns the press handler, so calling it while drawing changes
  // nothing yet. Only selectedOption is sent, which is why a typed link is still there after
  // switching to in person and back.
  const choose = (next: LocationOption) => () => change({selectedOption: next})
  return (
    <>
      <View
        {...chooseByArrows}
        role="radiogroup"
        aria-label={t('components.eventCreate.form.type')}
        style={styles.choices}
      >
        <ChoicePill
          isTinted
          label={t('components.eventCreate.buttons.inPerson')}
          icon={PIN}
          isSelected={!isVirtual}
          onPress={choose(LocationOption.IN_PERSON)}
        />
        <ChoicePill
          isTinted
          label={t('components.eventCreate.buttons.virtual')}
          icon={VIDEO_OUTLINE}
          isSelected={isVirtual}
          onPress={choose(LocationOption.VIRTUAL)}
        />
      </View>
      {isVirtual ? (
        <View>
          <Input
            value={url}
            onChangeText={(next) => change({url: next})}
            inputMode="url"
            autoCapitalize="none"
            autoCorrect={false}
            accessibilityLabel={t('components.eventCreate.form.url.label')}
            placeholder={t('components.eventCreate.form.url.placeholder')}
            errorText={errors.url && t(errors.url)}
            style={styles.flush}
          />
        </View>
      ) : (
        <View>
          <Location location={location} />
          <InputError text={errors.location && t(errors.location)} />
        </View>
      )}
    </>
  )
}

interface FormProps extends FieldProps {
  /**
   * Only the actions on photos come from here; the row itself is drawn from form.photos. The
   * settle function among them is left to saving.
   */
  photos: ReturnType<typeof useEventPhotos>
  /** Learns where each field stands. */
  place: (field: keyof EventForm) => (event: LayoutChangeEvent) => void
}

/** All that people say about their event, be it new or stored. */
export function Form({photos, place, ...props}: FormProps) {
  // With photos and place taken out, props holds just what Times and Place need and can be spread
  // into both.
  const {form, errors, change} = props
  // Errors hold full text keys, so they need this translator.
  const {t} = useTranslator()
  // This one puts its prefix before each key: text('type') reads components.eventCreate.form.type.
  // An error key passed to it would be looked up in the wrong place.
  const text = useTexts('components.eventCreate.form')
  return (
    <>
      <View onLayout={place('photos')} style={styles.photos}>
        <PhotoRow
          photos={form.photos}
          isMissing={Boolean(errors.photos)}
          onAdd={photos.add}
          onReorder={photos.reorder}
          onRemove={photos.remove}
          onRetry={photos.retry}
        />
      </View>
      <Section label={text('eventName.label')} onLayout={place('name')}>
        <View>
          <Input
            value={form.name}
            onChangeText={(name) => change({name})}
            accessibilityLabel={text('eventName.label')}
            placeholder={text('eventName.placeholder')}
            errorText={errors.name && t(errors.name)}
            style={styles.flush}
          />
        </View>
      </Section>
      <Section label={text('dateAndTime.label')} onLayout={place('start')}>
        <Times {...props} />
      </Section>
      <Section label={text('type')} onLayout={place('location')}>
        <Place {...props} />
      </Section>
      <Section label={text('description.label')} onLayout={place('description')}>
        <View>
          <Input
            multiline
            plain
            value={form.description}
            onChangeText={(description) => change({description})}
            accessibilityLabel={text('description.label')}
            placeholder={text('description.placeholder')}
            errorText={errors.description && t(errors.description)}
            style={styles.description}
          />
        </View>
      </Section>
    </>
  )
}

/**
 * The negative margin under the photos equals the gap that EventEditor gives the page, so the two
 * have to change together.
 */
const styles = StyleSheet.create({
  // The row keeps room below itself for the focus.
  photos: {marginBottom: -metrics.oneAndAHalfSpacing},
  section: {gap: metrics.threeQuarterSpacing, paddingHorizontal: metrics.spacing},
  flush: {paddingHorizontal: 0},
  choices: {flexDirection: 'row', justifyContent: 'space-between'},
  addEnd: {alignSelf: 'flex-start'},
  clock: {width: 18, height: 18, marginRight: metrics.halfSpacing},
  description: {
    minHeight: 12 * metrics.spacing,
    maxHeight: 10_000,
    padding: metrics.threeQuarterSpacing,
    borderRadius: metrics.borderRadius.normal,
    backgroundColor: colors.base.greySoft,
    textAlignVertical: 'top',
  },
})
