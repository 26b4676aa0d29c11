import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {metrics} from '@/ui/theme/metrics'
import {getAccountId} from '../../state/account'
import {getRating, getRatingByUser} from '../../state/rating'
import {canRateUser, getUser} from '../../state/users'
import {RoundedCornerText} from './RoundedCornerText'

interface Rated {
  average?: number | null
  /** What the signed-in user gave. */
  rating?: number | null
  canRateUser: boolean
}

/** The hint for somebody else's stars; none where there is nothing to do about them. */
export function hintFor({average, rating, canRateUser}: Rated) {
  if (!canRateUser) return average ? undefined : 'notYetRated'
  if (rating) return 'changeRating.pluralise'
  return average ? 'giveRating' : 'newRating'
}

/** Tells the user what they can do about somebody's stars, which it points at. */
export function UserRatingInformation({userId}: {userId: number}) {
  const t = useTexts('components.userRating.info')
  const user = useSelector((state) => getUser(state, userId))
  const ownId = useSelector(getAccountId)
  const rating = getRatingByUser(user)
  const hint = hintFor({average: getRating(user), rating, canRateUser: canRateUser(user, ownId)})
  if (userId === ownId || !hint) return null
  return (
    <View style={styles.hint}>
      <RoundedCornerText color="darkGolden" backgroundColor="paleGolden" direction="top">
        {t(hint, {name: user?.firstName ?? '', count: rating ?? 0})}
      </RoundedCornerText>
    </View>
  )
}

const styles = StyleSheet.create({
  // So narrow that its middle, where the arrow stands, is below the stars.
  hint: {maxWidth: 380, marginTop: metrics.spacing},
})
