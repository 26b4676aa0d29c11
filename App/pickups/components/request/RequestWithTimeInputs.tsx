/*
 * Renders the fields for a pickup time and an optional message, with a length counter and an
 * information sheet about why the time is asked for. The texts belong to the parent, which passes
 * the values and setters and decides when the error shows; only the sheet's open state is kept
 * here.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {BottomSheet} from '@/discovery/components/BottomSheet'
import {Image} from '@/ui/Image'
import {Input} from '@/ui/Input'
import {INFORMATION} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

/**
 * Used both as the input's maxLength and as the counter's limit, so the two cannot drift apart. It
 * is exported for code that needs the same bound.
 */
export const MAX_DATETIME_LENGTH = 50

/**
 * Below the limit it shows the count, such as 49/50. At 50 it switches to the limit text in the
 * error colour, which explains why the field takes no more.
 */
function CounterWithLimit({count}: {count: number}) {
  const t = useTexts('components.messages.requestWithTime')
  if (count < MAX_DATETIME_LENGTH) return <Text size="xsmall">{`${count}/${MAX_DATETIME_LENGTH}`}</Text>
  return (
    <Text size="xsmall" hexColor={colors.system.errorBackground}>
      {`${t('limitReached')} ${MAX_DATETIME_LENGTH}`}
    </Text>
  )
}

/** Tells on demand why a time is asked for. */
function WhyTime() {
  const t = useTexts('components.messages.requestWithTime.dateTimeOverlay')
  const [isOpen, setOpen] = useState(false)
  const close = () => setOpen(false)
  return (
    <>
      <Pressable accessibilityLabel={t('icon')} hitSlop={metrics.halfSpacing} onPress={() => setOpen(true)}>
        <Image source={INFORMATION} tintColor={colors.core.primary} style={styles.icon} />
      </Pressable>
      <BottomSheet
        visible={isOpen}
        toggle={close}
        header={t('header')}
        buttonText={t('button')}
        onButtonPress={close}
        icon={INFORMATION}
      >
        <Text paragraph align="center" color="darkGrey">
          {t('description')}
        </Text>
      </BottomSheet>
    </>
  )
}

interface RequestWithTimeInputsProps {
  /** The lister's first name. */
  name?: string
  /**
   * Controlled by the parent; its length feeds the counter, so an empty string reads 0/50.
   */
  datetime: string
  setDatetime: (text: string) => void
  /**
   * Set by the parent, as this component does not check the time itself. True shows the error text
   * under the field, whatever the field holds.
   */
  showError: boolean
  /** Absent once the service has a message: then only the time is missing. */
  message?: string
  /**
   * Needed even when message is absent, though nothing calls it then.
   */
  setMessage: (text: string) => void
}

/** When the user can come, and what else they would like to say. */
export function RequestWithTimeInputs({name, datetime, message, showError, ...props}: RequestWithTimeInputsProps) {
  const t = useTexts('components.messages.requestWithTime', {name})
  return (
    <>
      <View style={styles.field}>
        <Text weight="medium">{t('datetime.label')}</Text>
        <Input
          multiline
          maxLength={MAX_DATETIME_LENGTH}
          value={datetime}
          onChangeText={props.setDatetime}
          placeholder={t('datetime.placeholder')}
          accessibilityLabel={t('datetime.accessibilityLabel')}
          errorText={showError ? t('datetime.error') : undefined}
          style={styles.time}
        />
        <View style={styles.below}>
          <WhyTime />
          <Text size="xsmall" style={styles.required}>
            {t('required')}
          </Text>
          <CounterWithLimit count={datetime.length} />
        </View>
      </View>
      {message !== undefined && (
        <View style={styles.field}>
          <Text weight="medium">{t('message.label')}</Text>
          <Input
            multiline
            value={message}
            onChangeText={props.setMessage}
            placeholder={t('message.placeholder')}
            accessibilityLabel={t('message.accessibilityLabel')}
            style={styles.message}
          />
          <Text size="xsmall">{t('optional')}</Text>
        </View>
      )}
    </>
  )
}

/**
 * Text in a multiline field is centred vertically on Android unless textAlignVertical says
 * otherwise, so both fields set it to top.
 */
const styles = StyleSheet.create({
  field: {gap: metrics.halfSpacing},
  // High enough for all the words that fit into a time.
  time: {minHeight: 56, textAlignVertical: 'top'},
  message: {minHeight: 88, textAlignVertical: 'top'},
  below: {flexDirection: 'row', alignItems: 'center', gap: metrics.halfSpacing},
  required: {flex: 1},
  icon: {width: metrics.oneAndAHalfSpacing, height: metrics.oneAndAHalfSpacing},
})
