/*
 * Shows one conversation's participants as a list, with the description and, for a group, the row
 * for leaving it in the list's header. The screen reads what the store holds and falls back on a
 * fetch, so it passes through a spinner or a failure notice until participants arrive. Leaving
 * goes through a confirmation, then the request, and only then away from the screen.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {NOT_FOUND} from '@/core/store/loadStatus'
import {tellFailure} from '@/core/tellFailure'
import {redirectFromLeftConversation} from '@/navigation/redirects/conversations'
import {redirectToUserProfile} from '@/navigation/redirects/profile'
import {useParams} from '@/navigation/routeParams'
import {alert} from '@/platform/alert'
import {Avatar} from '@/profiles/components/Avatar'
import {UserFirstName} from '@/profiles/components/UserFirstName'
import {ringInside} from '@/ui/focusRing'
import {Image} from '@/ui/Image'
import {ARROW, EXIT} from '@/ui/images'
import {Layout} from '@/ui/Layout'
import {FlatList} from '@/ui/List'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {UrlEmphasis} from '@/ui/TextWithLink'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {GoneConversation} from '../components/GoneConversation'
import {readConversations} from '../state/conversations'
import {leaveConversation} from '../state/leaveConversation'
import {useFetchConversation} from '../state/useFetchConversation'
import {ConversationType} from '../state/values'

const log = logger('app:scenes:conversation-information')

function LeaveRow({id}: {id: number}) {
  const t = useTexts('scenes.conversationInformation.leave')
  const dispatch = useDispatch()
  const leave = useOneAtATime(async () => {
    try {
      // The redirect waits for this to resolve. If it rejects, the user stays on the screen and is
      // told why.
      await dispatch(leaveConversation(id))
      redirectFromLeftConversation()
    } catch (failure) {
      log('Failed to leave', failure)
      tellFailure(failure)
    }
  })
  // Pressing the row only asks; `leave` runs from the second button of the alert.
  const confirm = () =>
    alert(t('alert.title'), t('alert.message'), [
      {text: t('alert.cancel'), style: 'cancel'},
      {text: t('alert.leave'), onPress: leave},
    ])
  return (
    <View style={styles.block}>
      <Pressable {...ringInside} onPress={confirm} style={styles.leave}>
        <Image source={EXIT} style={styles.exit} />
        <Text weight="medium" hexColor={colors.system.errorBackground} style={styles.label}>
          {t('label')}
        </Text>
        <Image source={ARROW} resizeMode="contain" style={styles.arrow} />
      </Pressable>
    </View>
  )
}

/** Every second piece between "||" is a link: an address, "|" and a label. */
function Description({children}: {children: string}) {
  const t = useTexts('scenes.conversationInformation')
  return (
    <View style={[styles.block, styles.padded]}>
      <Text weight="medium" paragraph>
        {t('description')}
      </Text>
      <Text size="small">
        {children.split('||').map((piece, index) => {
          // 'Read ||address|label|| first' splits into 'Read ', 'address|label' and ' first', so
          // the link has the odd index 1. A text that begins with "||" gives an empty piece 0,
          // which keeps the links on odd places. After a "||" without a partner, the rest of the
          // text counts as a link.
          const Piece = index % 2 ? UrlEmphasis : Text
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of one text never change places.
            <Piece key={index} size="small">
              {piece}
            </Piece>
          )
        })}
      </Text>
    </View>
  )
}

/**
 * The list calls this with each entry of `participants`, which is a bare user id; the avatar and
 * the name look up the rest by that id.
 */
const Participant = ({item: id}: {item: number}) => (
  <Pressable
    {...ringInside}
    triggerOpacity={false}
    onPress={() => redirectToUserProfile(id)}
    style={styles.participant}
  >
    <Avatar userId={id} />
    <UserFirstName id={id} size="small" />
  </Pressable>
)

const keyOf = (id: number) => `conversation-information-${id}`

/** Who takes part in a conversation, what it is for, and the way out of a group. */
export function ConversationInformation() {
  const {id} = useParams('ConversationInformation')
  const t = useTexts('scenes.conversationInformation')
  // The fields are selected one by one, so a change to some other field of the conversation does
  // not draw the whole list again.
  const loadStatus = useSelector((state) => readConversations(state, 'items', id, 'loadStatus'))
  const participants = useSelector((state) => readConversations(state, 'items', id, 'participants'))
  const description = useSelector((state) => readConversations(state, 'items', id, 'description'))
  const type = useSelector((state) => readConversations(state, 'items', id, 'type'))
  // The second argument is true only while the store has no load status for this conversation.
  // `load` also serves the retry button below.
  const {failure, load} = useFetchConversation(id, !loadStatus)
  // This has to come before the check for participants: a conversation that was not found may have
  // none, and would otherwise show the spinner without end.
  if (!id || loadStatus === NOT_FOUND) return <GoneConversation id={id} />
  // A failure shows only while there is nothing to draw. An empty array passes this check and
  // gives a list with a count of 0.
  if (!participants)
    return (
      <Layout.Center>{failure ? <LoadFailure reason={failure} onRetry={load} /> : <LoadingSpinner />}</Layout.Center>
    )
  // The list's header is given as an element, not as an inline function, which would be a new
  // component on every render and mount its contents afresh.
  return (
    <FlatList
      data={participants}
      renderItem={Participant}
      keyExtractor={keyOf}
      ListHeaderComponent={
        <View>
          {type === ConversationType.PARTY && <LeaveRow id={id} />}
          {description ? <Description>{description}</Description> : null}
          <Text weight="medium" style={styles.padded}>
            {t('participants.pluralise', {count: participants.length})}
          </Text>
        </View>
      }
    />
  )
}

const {spacing, halfSpacing} = metrics
const {lighterGrey} = metrics.colors

const styles = StyleSheet.create({
  block: {borderBottomWidth: halfSpacing, borderBottomColor: lighterGrey},
  padded: {padding: spacing},
  leave: {flexDirection: 'row', alignItems: 'center', height: 54, gap: spacing, paddingHorizontal: spacing},
  exit: {width: 22, height: 22},
  label: {flex: 1},
  arrow: {width: 8, height: 12},
  participant: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing,
    paddingVertical: halfSpacing,
    paddingHorizontal: spacing,
    borderBottomWidth: 1,
    borderBottomColor: lighterGrey,
  },
})
