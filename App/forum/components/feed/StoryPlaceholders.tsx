/*
 * Draws four grey outlines of story cards, each with a round face, a short name and two lines of
 * text. They are plain views without state or animation, hidden from screen readers.
 */
import {StyleSheet, View} from 'react-native'
import {Card, cardOutline} from '@/ui/Card'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

/**
 * Used as keys only; one more entry gives one more card.
 */
const CARDS = ['first', 'second', 'third', 'fourth']

/** Cards without stories, while the first ones are on their way. */
export const StoryPlaceholders = () => (
  <View aria-hidden>
    {CARDS.map((card) => (
      <Card key={card} flush>
        <View style={styles.card}>
          <View style={styles.person}>
            <View style={styles.face} />
            <View style={[styles.line, styles.name]} />
          </View>
          <View style={styles.line} />
          <View style={[styles.line, styles.last]} />
        </View>
      </Card>
    ))}
  </View>
)

const {spacing, threeQuarterSpacing, borderRadius} = metrics
/**
 * Named after the style property, so the face and the lines below can take it in shorthand and
 * keep one colour.
 */
const backgroundColor = colors.tonal.paleLilac_50

/**
 * The order in the style arrays matters: name and last come after line and add the width that line
 * leaves open.
 */
const styles = StyleSheet.create({
  card: {height: 190, gap: spacing, padding: spacing, ...cardOutline},
  person: {flexDirection: 'row', alignItems: 'center', gap: threeQuarterSpacing},
  face: {width: 38, height: 38, borderRadius: 38, backgroundColor},
  line: {height: threeQuarterSpacing, borderRadius: borderRadius.small, backgroundColor},
  name: {width: '40%'},
  last: {width: '70%'},
})
