/*
 * Lists the people a message went to, each with a mark for read or unread. The readers are derived
 * from messages in the store, so a fetch happens only if they are missing, and its result arrives
 * through the selector instead of the call itself.
 */
import {useCallback, useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {fetchMessages} from '@/conversations/state/fetchMessages'
import {getReaders, type Reader} from '@/conversations/state/readers'
import {errorType} from '@/core/api/errors'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {useParams} from '@/navigation/routeParams'
import {AvatarNameRating} from '@/profiles/components/AvatarNameRating'
import {Image} from '@/ui/Image'
import {MESSAGE_READ, MESSAGE_UNREAD} from '@/ui/images'
import {FlatList} from '@/ui/List'
import {LoadFailure} from '@/ui/LoadFailure'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

const log = logger('app:scenes:read-status')

function ReadStatusCard({id, hasRead}: Reader) {
  const t = useTexts('components.messageCard')
  return (
    <View style={styles.row}>
      <AvatarNameRating userId={id} avatarSize="small" hideRating />
      <View style={styles.state}>
        <Text size="small" color={hasRead ? 'teal' : 'grey'}>
          {t(hasRead ? 'read' : 'unread')}
        </Text>
        <Image source={hasRead ? MESSAGE_READ : MESSAGE_UNREAD} resizeMode="contain" style={styles.picture} />
      </View>
    </View>
  )
}

const keyOf = ({id}: Reader) => `read-status-${id}`
const drawRow = ({item}: {item: Reader}) => <ReadStatusCard {...item} />
/**
 * Compares by content, so an equal list built anew does not draw the screen again. Two undefined
 * values also count as the same.
 */
const isSame = (a?: Reader[], b?: Reader[]) => JSON.stringify(a) === JSON.stringify(b)

/** Who has read one of the user's messages. */
export function ReadStatus() {
  const {conversationId, messageId} = useParams('ReadStatus')
  const dispatch = useDispatch()
  const readers = useSelector((state) => getReaders(state, conversationId, messageId), isSame)
  const isMissing = readers === undefined
  const [failure, setFailure] = useState<string>()
  const load = useCallback(() => {
    // Takes the old notice away while a retry is under way.
    setFailure(undefined)
    dispatch(fetchMessages(conversationId)).catch((reason) => {
      log('Failed to load', reason)
      setFailure(errorType(reason))
    })
  }, [dispatch, conversationId])
  // A failed load changes neither dependency, so it is not repeated by itself; the next attempt
  // comes from the retry button.
  useEffect(() => {
    if (isMissing) load()
  }, [isMissing, load])
  // Readers already known win over a failure. While they are missing and nothing has failed yet,
  // the list below is drawn without rows.
  if (isMissing && failure) return <LoadFailure reason={failure} onRetry={load} />
  return <FlatList web data={readers} keyExtractor={keyOf} renderItem={drawRow} />
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: metrics.threeQuarterSpacing,
    paddingHorizontal: metrics.spacing,
    borderBottomWidth: 1,
    borderBottomColor: metrics.colors.lighterGrey,
  },
  state: {flexDirection: 'row', alignItems: 'center', gap: metrics.quarterSpacing},
  picture: {width: 18, height: 18},
})
