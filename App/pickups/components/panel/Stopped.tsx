/*
 * Shows an error notice for the handover step that failed, with two buttons below it. One
 * dispatches resumeHandover and the other leaveHandover; both pass only the conversation id, so
 * this component holds no progress of its own.
 */
import {StyleSheet, View} from 'react-native'
import type {HandoverStep} from '@/conversations/state/records'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {leaveHandover, resumeHandover} from '@/pickups/state/handOver'
import {Button} from '@/ui/Button'
import {EXCLAMATION_CIRCLE_RED} from '@/ui/images'
import {NoticeMessage} from '@/ui/NoticeMessage'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

interface StoppedProps {
  conversationId: number
  /** What has not worked. */
  step: HandoverStep['name']
  /** The requester's first name. */
  name?: string
}

/** Says where a handover has stopped, and lets the user go on from there. */
export function Stopped({conversationId, step, name}: StoppedProps) {
  // The step's name is itself the text key, looked up beside 'again' and 'leave'. A new kind of
  // handover step that can stop therefore needs its own text under this prefix, with room for the
  // name, which may be undefined.
  const t = useTexts('components.arrangePickup.stopped')
  const dispatch = useDispatch()
  return (
    <>
      <NoticeMessage
        centred
        icon={EXCLAMATION_CIRCLE_RED}
        text={t(step, {name})}
        color={metrics.colors.darkErrorRed}
        backgroundColor={colors.system.errorForeground}
      />
      <View style={styles.buttons}>
        <Button size="small" onPress={() => dispatch(resumeHandover(conversationId))}>
          {t('again')}
        </Button>
        <Button size="small" variant="secondary" onPress={() => dispatch(leaveHandover(conversationId))}>
          {t('leave')}
        </Button>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  buttons: {flexDirection: 'row', justifyContent: 'center', gap: metrics.spacing},
})
