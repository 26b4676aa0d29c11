import {Pressable} from 'react-native'
import styled from 'styled-components/native'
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

const Row = styled.View`
  flex-direction: row;
  flex-shrink: 1;
  align-items: center;
`
const Name = styled.View`
  flex-shrink: 1;
`
const Profile = styled(Pressable)`
  margin-right: ${metrics.quarterSpacing}px;
`
const Score = styled.View`
  margin-left: 6px;
`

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
    <Row>
      {!hideAvatar && (
        <Profile
          accessibilityRole="button"
          accessibilityLabel={firstName}
          disabled={userId === undefined}
          onPress={() => userId !== undefined && redirectToUserProfile(userId)}
        >
          <Avatar userId={userId} avatarSize={avatarSize} />
        </Profile>
      )}
      <Name>
        <Text size="small" weight={bold ? 'bold' : 'family'} numberOfLines={1}>
          {firstName}
        </Text>
      </Name>
      {!hideRating && isLoaded && !!rating && (
        <Score>
          <Rating score={rating} />
        </Score>
      )}
      <NewbieLabel userId={userId} labelSize={NewbieLabelSize.SMALL} iconOnly inAvatarNameRating />
    </Row>
  )
}
