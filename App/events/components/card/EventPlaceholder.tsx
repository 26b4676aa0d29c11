import {StyleSheet, View} from 'react-native'
import {Card, cardOutline} from '@/ui/Card'
import {Image} from '@/ui/Image'
import {PLACEHOLDER_ARTICLE_IMAGE} from '@/ui/illustrations'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {PICTURE_HEIGHT, WORDS_HEIGHT} from './EventCard'

/** A card without an event, while the first ones are on their way. */
export const EventPlaceholder = () => (
  <Card flush smallShadow>
    <View style={cardOutline}>
      <Image source={PLACEHOLDER_ARTICLE_IMAGE} style={styles.picture} />
      <View style={styles.words}>
        <View style={styles.line} />
        <View style={[styles.line, styles.title]} />
      </View>
    </View>
  </Card>
)

/**
 * The same spacing is the height of a bar and the gap between the two.
 */
const {threeQuarterSpacing, borderRadius} = metrics

/**
 * Title follows line in the style array, so its 80% replaces the 50% width and the rest stays.
 */
const styles = StyleSheet.create({
  picture: {width: '100%', height: PICTURE_HEIGHT},
  words: {justifyContent: 'center', gap: threeQuarterSpacing, height: WORDS_HEIGHT, paddingHorizontal: 10},
  line: {
    width: '50%',
    height: threeQuarterSpacing,
    borderRadius: borderRadius.small,
    backgroundColor: colors.tonal.paleLilac_50,
  },
  title: {width: '80%'},
})
