/*
 * Draws a small star beside a formatted score.
 */
import {StyleSheet, View} from 'react-native'
import {Image} from '@/ui/Image'
import {RATING_STAR} from '@/ui/images'
import {Text} from '@/ui/Text'
import {formatRatingScore} from '../state/rating'

/** A star and the score. */
export function Rating({score}: {score?: number | null}) {
  const text = formatRatingScore(score)
  // The check is on the formatted text and not on the score, so the formatter decides what counts
  // as no rating, and a star never stands alone without its number.
  if (!text) return null
  return (
    <View style={styles.row}>
      <Image style={styles.star} source={RATING_STAR} />
      <Text size="xsmall" weight="medium" color="grey" align="center" numberOfLines={1}>
        {text}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  star: {width: 11, height: 11, marginRight: 2},
})
