/*
 * Draws an accordion whose headers carry numbered circles joined by a vertical line. The line is
 * not one view: each header draws a piece, and each open content but the last draws another, so it
 * stays whole whichever steps are open. The component keeps no state of its own; the accordion
 * reports an opened step to the caller.
 */
import {StyleSheet, View} from 'react-native'
import {Accordion, type AccordionSection} from '@/ui/Accordion'
import {Card, cardOutline} from '@/ui/Card'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {answer} from './answer'
import {ExpandIcon} from './ExpandIcon'

interface NumberedStepsProps {
  header: string
  steps: readonly AccordionSection[]
  /** Hears of each step that somebody opens. */
  onExpand?: (id: string) => void
}

/** Steps that open in place, numbered along a line. */
export function NumberedSteps({header, steps, onExpand}: NumberedStepsProps) {
  // Marks where the line ends. A single step is both first and last, so its piece is shortened at
  // both ends.
  const last = steps.length - 1
  // In each header the line comes before the circle, so that the circle is painted over it. The
  // last content has no line, since no circle follows below.
  return (
    <View>
      <Text accessibilityRole="header" size="large" weight="medium">
        {header}
      </Text>
      <View style={styles.card}>
        <Card flush noSideMargins>
          <View style={cardOutline}>
            <Accordion
              sections={steps}
              expandSection={onExpand}
              header={({title}, index, isExpanded) => (
                <View style={styles.header}>
                  <View style={[styles.line, index === 0 && styles.lineStart, index === last && styles.lineEnd]} />
                  <View style={styles.circle}>
                    <Text weight="medium" align="center" color="white">
                      {index + 1}
                    </Text>
                  </View>
                  <Text weight="medium" color="darkGrey" style={styles.title}>
                    {title}
                  </Text>
                  <ExpandIcon isExpanded={isExpanded} />
                </View>
              )}
              content={({content}, index) => (
                <View style={styles.content}>
                  {index === last ? null : <View style={styles.line} />}
                  <Text color="darkGrey">{answer(content)}</Text>
                </View>
              )}
            />
          </View>
        </Card>
      </View>
    </View>
  )
}

const CIRCLE = 26
/** The pieces of the line reach into each other, so that no gap shows. */
const OVERLAP = -4
/** Inside the first and the last circle. */
const LINE_ENDS = metrics.oneAndAHalfSpacing
// White numbers cannot be read on the light purple itself.
const PURPLE = '#5B6BD6'

const styles = StyleSheet.create({
  card: {marginTop: -metrics.halfSpacing, marginBottom: metrics.halfSpacing},
  header: {flexDirection: 'row', alignItems: 'center', gap: metrics.spacing, padding: metrics.spacing},
  line: {position: 'absolute', left: 28, top: OVERLAP, bottom: OVERLAP, width: 2, backgroundColor: PURPLE},
  lineStart: {top: LINE_ENDS},
  lineEnd: {bottom: LINE_ENDS},
  circle: {width: CIRCLE, height: CIRCLE, borderRadius: CIRCLE / 2, justifyContent: 'center', backgroundColor: PURPLE},
  title: {flex: 1},
  content: {paddingLeft: 58, paddingRight: metrics.spacing, paddingBottom: metrics.spacing},
})
