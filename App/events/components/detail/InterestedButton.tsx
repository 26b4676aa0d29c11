/*
 * Draws one button whose look, words and tracked event all follow isInterested. The parent owns
 * that state and changes it in onPress.
 */
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {useTexts} from '@/core/i18n/t'
import {Button} from '@/ui/Button'

interface InterestedButtonProps {
  isInterested: boolean
  disabled: boolean
  onPress: () => void
}

/** Joins an event, or leaves it. */
export function InterestedButton({isInterested, disabled, onPress}: InterestedButtonProps) {
  const t = useTexts('scenes.eventDetail.ctaButton')
  const press = () => {
    onPress()
    const {PRESS_EVENT_INTERESTED, PRESS_EVENT_NO_LONGER_INTERESTED} = ANALYTICS_EVENTS
    // isInterested is still the value this button was drawn with, even after onPress has run, so
    // true means the user has just left.
    MixPanel.trackWithProperties(isInterested ? PRESS_EVENT_NO_LONGER_INTERESTED : PRESS_EVENT_INTERESTED, {})
  }
  return (
    <Button variant={isInterested ? 'secondary' : 'primary'} disabled={disabled} onPress={press}>
      {t(isInterested ? 'actionNotInterested' : 'actionInterested')}
    </Button>
  )
}
