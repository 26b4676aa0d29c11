/*
 * Draws a user's average as a row of stars and, for somebody who may rate that user, turns each
 * star into a button. UserRating reads the user and the signed-in id from the store, lets canRate
 * decide between the two forms, and hands Stars plain values and a callback. A press sends the
 * rating through the store, so the stars change only when the stored user does; nothing is drawn
 * in advance.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {tellFailure} from '@/core/tellFailure'
import {formatNumber} from '@/listing/format'
import {Image} from '@/ui/Image'
import {images} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {getAccountId} from '../../state/account'
import {inviteToRateApp} from '../../state/rateApp'
import {rateUser} from '../../state/rateUser'
import {formatRatingScore, getRating, getUserRating, RATING_MAX_APP} from '../../state/rating'
import {canRateUser as canRate, getUser} from '../../state/users'

const log = logger('app:components:user-rating')

/**
 * Counts from 1, since each number is at once the position of a star and the rating that pressing
 * it gives.
 */
const STARS = Array.from({length: RATING_MAX_APP}, (_, index) => index + 1)

/**
 * Any fraction gives a half star, however small: with 4.2, star 4 is full since 4 <= 4.2, and star
 * 5 is half since 4 < 4.2. A score of 0 leaves star 1 empty because 0 < 0 is false.
 */
export function pictureOf(star: number, score: number) {
  if (star <= score) return images.STAR_FILLED
  return star - 1 < score ? images.STAR_HALF_FILLED : images.STAR_EMPTY
}

interface StarsProps {
  /** In stars. */
  average?: number | null
  ratingsCount?: number
  canRateUser: boolean
  rate: (stars: number) => void
}

/**
 * An average of exactly 0 brings up the words for an unrated user, and only for those who cannot
 * rate. A null or missing average shows empty stars without words.
 */
function Stars({average, ratingsCount, canRateUser, rate}: StarsProps) {
  const t = useTexts('components.userRating')
  const text = formatRatingScore(average)
  // The score is read back from the formatted text, so the pictures agree with the number printed
  // beside them rather than with an unrounded average.
  const score = Number(text ?? 0)
  return (
    <View style={styles.row}>
      <View style={[styles.stars, !canRateUser && score === 0 && styles.faint]}>
        {STARS.map((star) => {
          // The key matters when the picture itself is the list item; inside a button, the
          // Pressable carries the key.
          const picture = <Image key={star} source={pictureOf(star, score)} style={styles.star} />
          if (!canRateUser) return picture
          return (
            <Pressable
              key={star}
              accessibilityLabel={t('rate.pluralise', {count: star})}
              onPress={() => rate(star)}
              style={styles.button}
            >
              {picture}
            </Pressable>
          )
        })}
      </View>
      {score > 0 && (
        <Text size="xsmall" weight="medium">
          {text}
          {!!ratingsCount && ` (${t('info.totalRatings', {number: formatNumber(ratingsCount)})})`}
        </Text>
      )}
      {average === 0 && !canRateUser && (
        <Text size="xsmall" weight="medium" color="grey" uppercase>
          {t('notYetRated')}
        </Text>
      )}
    </View>
  )
}

/** What people think of somebody. Whoever has shared with them says so by pressing a star. */
export function UserRating({userId}: {userId: number}) {
  const dispatch = useDispatch()
  const user = useSelector((state) => getUser(state, userId))
  const ownId = useSelector(getAccountId)
  // The invitation waits for the rating to succeed, as a rejected rating jumps straight to the
  // catch. It receives the stars as pressed, whereas the service gets them converted to its own
  // scale, 5 stars as 10.
  const rate = useOneAtATime(async (stars: number) => {
    try {
      await dispatch(rateUser(userId, getUserRating(stars)))
      await dispatch(inviteToRateApp(stars))
    } catch (failure) {
      log('Failed to rate the user', failure)
      tellFailure(failure)
    }
  })
  return (
    <Stars
      average={getRating(user)}
      ratingsCount={user?.rating?.number}
      canRateUser={canRate(user, ownId)}
      rate={rate}
    />
  )
}

const {halfSpacing, quarterSpacing, eighthSpacing} = metrics

/**
 * The negative margin of the row cancels the outer margins of the first and last star, so the
 * stars line up with the text around them.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: halfSpacing},
  // What takes a press is as large as the space between the stars allows.
  stars: {flexDirection: 'row', marginHorizontal: -eighthSpacing},
  faint: {opacity: 0.5},
  button: {paddingVertical: halfSpacing},
  star: {width: 20, height: 20, marginHorizontal: eighthSpacing, marginVertical: quarterSpacing},
})
