/*
 * Stacks the sections of a public profile in a fixed order, beneath a header that sets the avatar
 * beside name, id, distance and rating. The sections are mostly given little more than the user's
 * id. The karma points and the level are worked out here instead, because the level follows from
 * the points and KarmaSection needs both.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {TotalDays} from '@/progress/components/impact/TotalDays'
import {getLevelIdByPoints, useUserLevels} from '@/progress/state/levels'
import {Image} from '@/ui/Image'
import {ID_ICON} from '@/ui/images'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {getAccountId} from '../../state/account'
import {readUsers} from '../../state/users'
import {Avatar} from '../Avatar'
import {NewbieLabel} from '../NewbieLabel'
import {PantryPalLabel} from '../PantryPalLabel'
import {UserDistance} from '../UserDistance'
import {UserFirstName} from '../UserFirstName'
import {KarmaSection} from './KarmaSection'
import {ProfileBadges} from './ProfileBadges'
import {RequestResponsiveness} from './RequestResponsiveness'
import {TotalCollections} from './TotalCollections'
import {UserActivity} from './UserActivity'
import {UserDescription} from './UserDescription'
import {UserLikesDislikes} from './UserLikesDislikes'
import {UserRating} from './UserRating'
import {UserRatingInformation} from './UserRatingInformation'
import {UserVerified} from './UserVerified'

function ProfileHeader({id}: {id: number}) {
  // The id is joined directly to its label further down, so a space between the two has to come
  // from the translation.
  const t = useTexts('scenes.publicProfile')
  // Decides whether the distance is shown, as it says nothing on one's own profile. With no
  // account id in the store the comparison is false, and the profile counts as somebody else's.
  const isOwn = useSelector(getAccountId) === id
  return (
    <View style={styles.header}>
      <Avatar userId={id} avatarSize="xlarge" isExpandable />
      <View style={styles.person}>
        <View style={styles.name}>
          <View style={styles.firstName}>
            <UserFirstName id={id} size="xlarge" weight="bold" />
          </View>
          <NewbieLabel userId={id} iconOnly inPublicProfile />
        </View>
        <View style={styles.id}>
          <Image source={ID_ICON} resizeMode="contain" style={styles.idIcon} />
          <Text size="xsmall" weight="medium" color="black">
            {`${t('id')}${id}`}
          </Text>
        </View>
        {!isOwn && <UserDistance id={id} icon="locationGrey" />}
        <UserRating userId={id} />
      </View>
    </View>
  )
}

/** Everything that helps to decide whether to trust somebody. */
export function PublicProfileContent({id, name}: {id: number; name: string}) {
  // Each step may be missing, for instance before the user has arrived in the store. The points
  // are then 0, and the right figure takes their place once the store has it.
  const karmaPoints = useSelector((state) => readUsers(state, 'items', id, 'activity'))?.points?.total ?? 0
  // Computed on each render from the levels and the points, so it moves with either of them. It
  // may be absent while the levels are unknown, and KarmaSection then uses the colours of the
  // lowest level.
  const levelId = getLevelIdByPoints(useUserLevels(), karmaPoints)
  return (
    <Layout.MaxWidth padded>
      <ProfileHeader id={id} />
      <UserRatingInformation userId={id} />
      <PantryPalLabel userId={id}>
        <TotalCollections userId={id} />
      </PantryPalLabel>
      <RequestResponsiveness userId={id} padded={false} />
      <TotalDays userId={id} />
      <UserVerified userId={id} />
      <UserDescription userId={id} />
      <UserActivity userId={id} name={name} />
      <KarmaSection userLevelId={levelId} karmaPoints={karmaPoints} />
      <ProfileBadges userId={id} />
      <UserLikesDislikes userId={id} />
    </Layout.MaxWidth>
  )
}

const {spacing, halfSpacing, quarterSpacing} = metrics

/**
 * The person column takes the width the avatar leaves. Within it the first name may shrink, so
 * that a long one does not push the newbie label out of the line.
 */
const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'flex-start', gap: spacing},
  person: {flex: 1, gap: quarterSpacing},
  name: {flexDirection: 'row', alignItems: 'center', gap: halfSpacing},
  firstName: {flexShrink: 1},
  id: {flexDirection: 'row', alignItems: 'center', gap: quarterSpacing},
  idIcon: {width: 19, height: 14},
})
