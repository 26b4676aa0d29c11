/*
 * Asks for the number of items, by chips for the small numbers or by a text field for others. Both
 * write to the same form value, and `typed` decides which of them displays it. While somebody
 * types, the field keeps the digits, and after a pause, a blur or a chip press the stored value is
 * shown by its chip if it has one. A server error on the value is translated below the field.
 */
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {isSell} from '@/listing/state/kinds'
import {DEFAULT_NUMBER_OF_ITEMS} from '@/listing/state/listingDefaults'
import {Chip} from '@/ui/Chip'
import {ChipGroup} from '@/ui/ChipGroup'
import {Label} from '@/ui/FormField'
import {Input} from '@/ui/Input'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'
import {TrayOverlay} from '@/ui/TrayOverlay'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {readForm} from '../../state/form'
import {numberBehind} from '../../state/mapArticleServerErrors'

const ITEMS_PREDEFINED_INPUTS = [1, 2, 3, 4, 5]
/** After this pause a typed number counts as finished. */
const TYPING_PAUSE = 1000

/** What is being typed, until the pause after it: only then a number may move from the field to its chip. */
function useTyped() {
  // Undefined means nobody is typing. An empty string means the field was just cleared, which
  // still counts as typing.
  const [typed, setTyped] = useState<string>()
  useEffect(() => {
    if (typed === undefined) return
    // The third argument is handed to `setTyped`, so the timer resets the state to undefined.
    const timer = setTimeout(setTyped, TYPING_PAUSE, undefined)
    // Each keystroke that changes the text cancels the previous timer, so the pause counts from
    // the last change. It also stops the timer on unmount.
    return () => clearTimeout(timer)
  }, [typed])
  return [typed, setTyped] as const
}

/** How many things there are to pick up. */
export function NumberOfItems() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const value = useSelector((state) => readForm(state, 'items', 'value')) ?? DEFAULT_NUMBER_OF_ITEMS
  const [typed, setTyped] = useTyped()
  const errorText = useItemsError()
  // Clears the error along with setting the value, so a message about the old number does not
  // linger.
  const setItems = (items: number) =>
    dispatch({type: ACTION_TYPES.ARTICLE_FIELD_CHANGE, payload: {items: {value: items, error: null}}})

  // Typing 3 lights no chip at first. Once the pause has passed, chip 3 becomes active and the
  // field empties.
  const hasChip = typed === undefined && ITEMS_PREDEFINED_INPUTS.includes(value)
  // Leading zeros are dropped for display only: typed "007" shows as "7". A stored 12 has no chip,
  // so the field goes on showing "12" after the pause.
  const other = hasChip ? '' : (typed ?? String(value)).replace(/^0+/, '')
  const label = t('components.articleCreate.numberOfItems.label')
  return (
    <Layout.MaxWidth style={styles.field}>
      <View style={styles.heading}>
        <Label>{label}</Label>
        <WhyWeAsk />
      </View>
      <ChipGroup>
        {ITEMS_PREDEFINED_INPUTS.map((items) => (
          <Chip
            key={items}
            isActive={hasChip && items === value}
            onPress={() => {
              // Ends any typing first, since `hasChip` stays false while `typed` is set and the
              // pressed chip would not light up until the pause was over.
              setTyped(undefined)
              setItems(items)
            }}
            style={styles.chip}
          >
            {items}
          </Chip>
        ))}
      </ChipGroup>
      <View style={styles.other}>
        <Input
          placeholder={t('components.articleCreate.numberOfItems.placeholder')}
          accessibilityLabel={label}
          keyboardType="numeric"
          maxLength={4}
          value={other}
          hasValue={other !== ''}
          errorText={errorText}
          style={styles.number}
          onBlur={() => setTyped(undefined)}
          onChangeText={(text) => {
            // The numeric keyboard does not stop pasted text, so other characters are removed:
            // "1a2" becomes "12".
            const digits = text.replace(/\D/g, '')
            setTyped(digits)
            // An empty text or "0" gives 0, which is falsy, so the form receives the default while
            // the field looks empty.
            setItems(Number(digits) || DEFAULT_NUMBER_OF_ITEMS)
          }}
        />
      </View>
    </Layout.MaxWidth>
  )
}

/**
 * The stored error is a text searched for a known code, with `numberBehind` supplying the limit
 * for the message. A missing error becomes an empty string so that `includes` can run, and an
 * error with neither code shows no message.
 */
function useItemsError() {
  const {t} = useTranslator()
  const error = useSelector((state) => readForm(state, 'items', 'error')) ?? ''
  const values = {count: numberBehind(error)}
  if (error.includes('MAXIMUM_ARTICLE_ITEMS')) return t('global.error.article.numberOfItems.maximum', values)
  if (error.includes('MINIMUM_ARTICLE_ITEMS')) return t('global.error.article.numberOfItems.minimum.pluralise', values)
  return undefined
}

/**
 * The kind changes just the wording of the link. The explanation in the tray is the same for
 * selling and giving away.
 */
function WhyWeAsk() {
  const {t} = useTranslator()
  const [visible, setVisible] = useState(false)
  const selling = useSelector((state) => isSell(readForm(state, 'category')))
  return (
    <>
      <Text
        size="xsmall"
        weight="bold"
        underline
        hexColor={colors.core.primary}
        accessibilityRole="button"
        onPress={() => setVisible(!visible)}
        style={styles.why}
      >
        {t(`components.articleCreate.numberOfItems.${selling ? 'sell' : 'free'}.info`)}
      </Text>
      <TrayOverlay visible={visible} toggle={() => setVisible(false)}>
        <Layout.Padded style={styles.explanation}>
          <Text weight="medium">{t('components.articleCreate.numberOfItemsOverlay.header')}</Text>
          <Text>{t('components.articleCreate.numberOfItemsOverlay.body')}</Text>
        </Layout.Padded>
      </TrayOverlay>
    </>
  )
}

const styles = StyleSheet.create({
  field: {paddingVertical: metrics.spacing},
  heading: {paddingHorizontal: metrics.spacing},
  // Small words, but room for a thumb.
  why: {alignSelf: 'flex-start', paddingTop: metrics.quarterSpacing, paddingBottom: metrics.threeQuarterSpacing},
  chip: {paddingVertical: metrics.quarterSpacing},
  other: {paddingHorizontal: metrics.spacing, paddingTop: metrics.halfSpacing},
  // The text begins where the label does.
  number: {paddingHorizontal: 0},
  explanation: {paddingVertical: metrics.oneAndAHalfSpacing, gap: metrics.halfSpacing},
})
