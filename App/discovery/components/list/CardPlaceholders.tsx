import {StyleSheet, View} from 'react-native'
import {Card} from '@/ui/Card'
import {Image} from '@/ui/Image'
import {PLACEHOLDER_ARTICLE_IMAGE} from '@/ui/illustrations'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

const CARDS = ['first', 'second', 'third', 'fourth', 'fifth']

/** Cards without listings, while the first ones are on their way. */
export const CardPlaceholders = () => (
  <View aria-hidden>
    {CARDS.map((card) => (
      <Card key={card} flush>
        <View style={styles.row}>
          <Image source={PLACEHOLDER_ARTICLE_IMAGE} style={styles.picture} />
          <View style={styles.content}>
            <View style={[styles.line, styles.title]} />
            <View style={styles.line} />
          </View>
        </View>
      </Card>
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: {flexDirection: 'row', height: 108},
  picture: {width: 110, height: 108},
  content: {flex: 1, justifyContent: 'center', gap: metrics.spacing, paddingHorizontal: metrics.spacing},
  line: {
    width: '40%',
    height: metrics.threeQuarterSpacing,
    borderRadius: metrics.borderRadius.small,
    backgroundColor: colors.tonal.paleLilac_50,
  },
  title: {width: '70%', height: metrics.spacing},
})
