/*
 * Shows the lister's avatar and rating next to the collection notes they wrote. The listing is
 * read by its id, and its userId then leads to the user who supplies the rating and first name.
 * Each part appears only once its data is there, so the row fills in as the listing and the user
 * arrive.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useArticle} from '@/listing/state/useArticle'
import {Avatar, AvatarSize} from '@/profiles/components/Avatar'
import {formatRatingScore, getRating} from '@/profiles/state/rating'
import {useUser} from '@/profiles/state/useUser'
import {Image} from '@/ui/Image'
import {ALARM, RATING_STAR_WHITE} from '@/ui/images'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

/**
 * A missing rating and a rating of 0 both show nothing, so somebody without a score does not
 * appear to have a bad one.
 */
function Score({stars}: {stars?: number | null}) {
  if (!stars) return null
  return (
    <View style={styles.score}>
      <Image source={RATING_STAR_WHITE} style={styles.star} />
      <Text size="xsmall" weight="medium" color="white">
        {formatRatingScore(stars)}
      </Text>
    </View>
  )
}

/** When the owner of a listing likes it to be picked up. */
export function PickupPreference({articleId}: {articleId: number}) {
  const t = useTexts('components.pickupPreference')
  const listing = useArticle(articleId)
  // The listing may be absent or have a null userId; both become undefined here, because the hook
  // has to be called on every render. The quoted notes need both collectionNotes and a first name.
  // The name and the header text are joined without a space, so the translation must bring its
  // own.
  const lister = useUser(listing?.userId ?? undefined)
  return (
    <View style={styles.row}>
      <View style={styles.person}>
        {listing?.userId ? <Avatar userId={listing.userId} avatarSize={AvatarSize.MEDIUM} /> : null}
        <Score stars={getRating(lister)} />
      </View>
      {listing?.collectionNotes && lister?.firstName ? (
        <View style={styles.times}>
          <View style={styles.header}>
            <Image source={ALARM} style={styles.alarm} />
            <Text>{`${lister.firstName}${t('header')}`}</Text>
          </View>
          <Text weight="bold">{`"${listing.collectionNotes}"`}</Text>
        </View>
      ) : null}
    </View>
  )
}

/**
 * The negative top margin on score pulls the badge up over the lower edge of the avatar.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: metrics.spacing},
  person: {alignItems: 'center'},
  score: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.quarterSpacing,
    marginTop: -metrics.halfSpacing,
    paddingHorizontal: metrics.halfSpacing,
    borderRadius: metrics.borderRadius.normal,
    backgroundColor: colors.core.primary,
  },
  star: {width: 10, height: 10},
  times: {flex: 1, gap: metrics.quarterSpacing},
  header: {flexDirection: 'row', alignItems: 'center', gap: metrics.halfSpacing},
  alarm: {width: 18, height: 18},
})
