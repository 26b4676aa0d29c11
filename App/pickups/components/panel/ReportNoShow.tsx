/*
 * Shows a note, a button or nothing, depending on how far the pickup in a conversation has come. A
 * created pickup gives a note, a deleted one gives the button for reporting a no-show, and a
 * successful report replaces that button with a confirmation.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {getConversation} from '@/conversations/state/conversations'
import {ConversationType, pickupStates} from '@/conversations/state/values'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {tellFailure} from '@/core/tellFailure'
import {isMade, isSell} from '@/listing/state/kinds'
import {didNotAttend} from '@/pickups/state/pickupRequests'
import {getAccountId} from '@/profiles/state/account'
import {Button} from '@/ui/Button'
import {Text} from '@/ui/Text'
import {useOneAtATime} from '@/ui/useOneAtATime'

interface ReportNoShowProps {
  articleId: number
  conversationId: number
  subcategory: string
}

/** Lets the owner of a listing say that the person who asked for it never came. A pickup has to be cancelled first. */
export function ReportNoShow({articleId, conversationId, subcategory}: ReportNoShowProps) {
  const t = useTexts('components.messages.reportNoShow')
  const dispatch = useDispatch()
  const conversation = useSelector((state) => getConversation(state, conversationId))
  const ownId = useSelector(getAccountId)
  // Kept in this component only, so the confirmation is lost when it unmounts.
  const [isSent, setSent] = useState(false)
  const requesterId = conversation?.ownerId
  // The conversation's owner is the person reported. On success the note takes the button's place;
  // on failure tellFailure handles the error and the button stays for another try.
  const report = useOneAtATime(async () => {
    if (!requesterId) return
    await dispatch(didNotAttend({articleId, userId: requesterId, conversationId})).then(
      () => setSent(true),
      tellFailure,
    )
  })
  // A conversation that is not loaded has no type and so ends here too. The second test hides this
  // from the requester, who must not report themselves. The hooks above have to run before this
  // return, as React needs the same hooks on each render.
  if (conversation?.type !== ConversationType.STANDARD || requesterId === ownId) return null

  const note = (text: string) => (
    <Text size="xsmall" color="darkGrey" align="center">
      {text}
    </Text>
  )
  if (conversation.pickupState === pickupStates.PICKUP_CREATED)
    return note(t(`pickedUp.${isMade(subcategory) || isSell(subcategory) ? 'made' : 'free'}`))
  if (conversation.pickupState !== pickupStates.PICKUP_DELETED) return null
  if (isSent) return note(t('sent'))
  return (
    <Button size="small" variant="secondary" onPress={report} style={styles.button}>
      {t('rejected')}
    </Button>
  )
}

const styles = StyleSheet.create({button: {alignSelf: 'center'}})
