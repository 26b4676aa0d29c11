/*
 * Draws grey shapes laid out like conversation cards, so that the list keeps its form while it
 * loads. The shapes hold no words and are hidden from screen readers.
 */
import {StyleSheet, View} from 'react-native'
import {Card, cardOutline} from '@/ui/Card'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

/**
 * The names serve only as keys; their number decides how many cards appear.
 */
const CARDS = ['first', 'second', 'third', 'fourth', 'fifth', 'sixth']

/** Cards without conversations, while the first ones are on their way. */
export const ConversationPlaceholders = () => (
  <View aria-hidden>
    {CARDS.map((card) => (
      <View key={card} style={styles.card}>
        <Card flush>
          <View style={styles.row}>
            <View style={styles.picture} />
            <View style={styles.content}>
              <View style={styles.person}>
                <View style={styles.face} />
                <View style={[styles.line, styles.name]} />
              </View>
              <View style={styles.line} />
              <View style={[styles.line, styles.time]} />
            </View>
          </View>
        </Card>
      </View>
    ))}
  </View>
)

const {spacing, halfSpacing, threeQuarterSpacing, borderRadius} = metrics
const backgroundColor = colors.tonal.paleLilac_50

/**
 * The picture's width of 96 and the row's height of 120 match the column and the minimum height of
 * the real card. They should change together, or the list jumps when the conversations arrive. The
 * negative margin draws neighbouring cards closer by half a spacing.
 */
const styles = StyleSheet.create({
  card: {marginBottom: -halfSpacing},
  row: {flexDirection: 'row', height: 120, ...cardOutline},
  picture: {width: 96, backgroundColor},
  content: {flex: 1, justifyContent: 'center', gap: threeQuarterSpacing, paddingHorizontal: threeQuarterSpacing},
  person: {flexDirection: 'row', alignItems: 'center', gap: halfSpacing},
  face: {width: 38, height: 38, borderRadius: 38, backgroundColor},
  line: {width: '80%', height: threeQuarterSpacing, borderRadius: borderRadius.small, backgroundColor},
  name: {width: '30%', height: spacing},
  time: {width: '20%', height: halfSpacing},
})
