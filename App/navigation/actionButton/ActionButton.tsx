/*
 * Turns a button described by the service into one that can be pressed. The description goes two
 * ways: `useActionButton` makes the press handler from it, and `DebouncedButton` gets the look,
 * the handler and the event for analytics. The handler works with the full action, while the event
 * carries a copy without one-time codes.
 */
import {View} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {trackingSectionFromSubcategory} from '@/analytics/vocabulary'
import {isWeb} from '@/platform/checks'
import {metrics} from '@/ui/theme/metrics'
import {DebouncedButton} from './DebouncedButton'
import {ACTION_BUTTON_PROTOCOL, type ActionButtonPress, type ActionButtonSpec, withoutOneTimeCodes} from './specs'
import {useActionButton} from './useActionButton'

interface ActionButtonProps extends ActionButtonSpec, Pick<ActionButtonPress, 'badgeId' | 'origin' | 'conversationId'> {
  /** The kind of listing that the button's conversation is about. */
  subcategory?: string
  inMessageCard?: boolean
}

const alone = {marginVertical: metrics.quarterSpacing}
/** Below the message's text, clear of the sender's picture. */
const inCard = {marginTop: metrics.quarterSpacing, marginBottom: metrics.halfSpacing, marginLeft: 38}

/**
 * Adds the sign where it is lacking, so `00a19a` becomes `#00a19a`. A missing colour stays
 * undefined, which lets `DebouncedButton` use its default.
 */
const hex = (colour?: string) => (!colour || colour.startsWith('#') ? colour : `#${colour}`)

/** A button that the service attached to a message, a badge or an advert. */
export function ActionButton({label, size = 'medium', colour, subcategory, inMessageCard, ...spec}: ActionButtonProps) {
  const {type, action, origin, tracking, badgeId, value, conversationId, endpoint, method} = spec
  // Has to come before the early return below, because React needs the same hooks to run on every
  // drawing.
  const {handlePress} = useActionButton({action, type, badgeId, value, origin, conversationId, endpoint, method})
  const isInvitation = action === ACTION_BUTTON_PROTOCOL.internalAction.INVITE_FRIEND
  // A button without a label would have nothing to show or to read aloud. Invitations to friends
  // are left out in browsers.
  if (!label || (isWeb() && isInvitation)) return null
  const section = trackingSectionFromSubcategory(subcategory)
  // `tracking` goes into the event alone and plays no part in the press. The section is the
  // analytics word for the kind of listing, not the kind itself.
  return (
    <View style={inMessageCard ? inCard : alone}>
      <DebouncedButton
        size={size}
        backgroundColor={hex(colour)}
        onPress={handlePress}
        event={ANALYTICS_EVENTS.PRESS_ACTION_BUTTON}
        eventParams={{
          label,
          type,
          action: action && withoutOneTimeCodes(action),
          origin,
          subcategory: section,
          tracking,
        }}
      >
        {label}
      </DebouncedButton>
    </View>
  )
}
