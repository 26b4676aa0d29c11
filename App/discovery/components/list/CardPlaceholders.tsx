/*
 * Draws eight grey cards in the arrangement of the real list until the first listings arrive. The
 * number of columns and the overlap of rows come from the list's own module, so both change
 * together. Screen readers skip the whole block.
 */
import {StyleSheet, View} from 'react-native'
import {Card, cardOutline} from '@/ui/Card'
import {Image} from '@/ui/Image'
import {PLACEHOLDER_ARTICLE_IMAGE} from '@/ui/illustrations'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {ROW_OVERLAP, useColumns} from './RecyclerListView'

/**
 * The names only serve as keys. Their number decides how many cards there are: eight rows in one
 * column, four in two.
 */
const CARDS = ['first', 'second', 'third', 'fourth', 'fifth', 'sixth', 'seventh', 'eighth']

const Placeholder = () => (
  <Card flush>
    <View style={styles.row}>
      <Image source={PLACEHOLDER_ARTICLE_IMAGE} style={styles.picture} />
      <View style={styles.content}>
        <View style={[styles.line, styles.title]} />
        <View style={styles.line} />
      </View>
    </View>
  </Card>
)

/** Cards without listings, while the first ones are on their way. */
export function CardPlaceholders() {
  // One column gives cards a width of 100%, two give 50%, so the row wraps after every second
  // card.
  const columns = useColumns()
  return (
    <View aria-hidden style={styles.cards}>
      {CARDS.map((card) => (
        <View key={card} style={{width: `${100 / columns}%`, marginBottom: -ROW_OVERLAP}}>
          <Placeholder />
        </View>
      ))}
    </View>
  )
}

/**
 * Row and picture share the height of 108 and should change together.
 */
const styles = StyleSheet.create({
  cards: {flexDirection: 'row', flexWrap: 'wrap'},
  row: {flexDirection: 'row', height: 108, ...cardOutline},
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
