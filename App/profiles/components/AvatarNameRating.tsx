import {Pressable, StyleSheet, View} from 'react-native'
import {useSelector} from '@/core/store/hooks'
import {redirectToUserProfile} from '@/navigation/redirects/profile'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {getAccount} from '../state/account'
import {getRating} from '../state/rating'
import {useRecentUser} from '../state/useUser'
import {Avatar, AvatarSize} from './Avatar'
import {NewbieLabel, NewbieLabelSize} from './NewbieLabel'
import {Rating} from './Rating'

interface Props {
  userId?: number
  bold?: boolean
  avatarSize?: AvatarSize
  hideAvatar?: boolean
  hideRating?: boolean
}

/** Somebody shown in a row; known people only, so that half a record never passes for a person. */
function usePerson(userId?: number) {
  const account = useSelector(getAccount)
  const user = useRecentUser(userId)
  if (userId !== undefined && userId === account.id)
    return {firstName: account.name?.firstName, rating: getRating(account), isLoaded: true}
  if (user?.loadStatus !== 'LOADED') return {firstName: '', rating: undefined, isLoaded: false}
  return {firstName: user.firstName, rating: getRating(user), isLoaded: true}
}

/** Picture, first name, rating and newbie badge of a person. The picture leads to their profile. */
export function AvatarNameRating(props: Props) {
  const {userId, bold = true, avatarSize = AvatarSize.XXSMALL, hideAvatar = false, hideRating = false} = props
  const {firstName, rating, isLoaded} = usePerson(userId)

  return (
    <View style={styles.row}>
      {!hideAvatar && (
        <Pressable
          style={styles.profile}
          accessibilityRole="button"
          accessibilityLabel={firstName}
          disabled={userId === undefined}
          onPress={() => userId !== undefined && redirectToUserProfile(userId)}
        >
          <Avatar userId={userId} avatarSize={avatarSize} />
        </Pressable>
      )}
      <Text size="small" weight={bold ? 'bold' : 'family'} numberOfLines={1} style={styles.name}>
        {firstName}
      </Text>
      {!hideRating && isLoaded && !!rating && (
        <View style={styles.score}>
          <Rating score={rating} />
        </View>
      )}
      <NewbieLabel userId={userId} labelSize={NewbieLabelSize.SMALL} iconOnly inAvatarNameRating />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexShrink: 1, alignItems: 'center'},
  name: {flexShrink: 1},
  // The picture is smaller than a finger. What takes a press is larger, and takes no more room for it.
  profile: {padding: metrics.quarterSpacing, margin: -metrics.quarterSpacing, marginRight: 0},
  score: {marginLeft: 6},
})
