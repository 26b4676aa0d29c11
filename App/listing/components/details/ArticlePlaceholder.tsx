/*
 * Draws plain bars where the text will come, inside the same ArticleFrame as the finished page, so
 * photos and columns already have their places when the listing arrives. It reads no state and
 * passes no next step.
 */
import {StyleSheet, View} from 'react-native'
import {Photo} from '@/platform/photo'
import {PLACEHOLDER_ARTICLE_IMAGE} from '@/ui/illustrations'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {ArticleFrame} from './ArticleFrame'

/** The outline of a listing's page, while the listing is on its way. */
export const ArticlePlaceholder = () => (
  <ArticleFrame photos={<Photo placeholder={PLACEHOLDER_ARTICLE_IMAGE} />}>
    <View aria-hidden style={styles.text}>
      <View style={[styles.line, styles.title]} />
      <View style={[styles.line, styles.short]} />
      <View style={styles.line} />
      <View style={styles.line} />
      <View style={[styles.line, styles.short]} />
    </View>
  </ArticleFrame>
)

const {spacing, threeQuarterSpacing, oneAndAHalfSpacing, borderRadius} = metrics

/**
 * Later entries of a style array win: `title` overrides the height from `line`, whereas `short`
 * changes just the width.
 */
const styles = StyleSheet.create({
  text: {gap: spacing, padding: spacing, paddingTop: oneAndAHalfSpacing},
  line: {height: threeQuarterSpacing, borderRadius: borderRadius.small, backgroundColor: colors.tonal.paleLilac_50},
  title: {width: '70%', height: oneAndAHalfSpacing},
  short: {width: '40%'},
})
