import type {ReactNode} from 'react'
import {ScrollView, StyleSheet, useWindowDimensions, View, type ViewStyle} from 'react-native'
import {isWeb} from '@/platform/checks'
import {SafeArea} from '@/ui/SafeArea'
import {metrics} from '@/ui/theme/metrics'

const WIDE = 800

interface ArticleFrameProps {
  photos: ReactNode
  children: ReactNode
  /** What can be done about the listing, which stays in sight. */
  nextStep?: ReactNode
}

/**
 * Lays out a listing's page: photos above the text, or beside it where there is room, as on a large window or a phone
 * on its side. There the photos stay while the text scrolls.
 */
export function ArticleFrame({photos, children, nextStep}: ArticleFrameProps) {
  const {width, height} = useWindowDimensions()
  const isWide = width >= WIDE
  // Beside the photos, only browsers can keep the next step in sight within its column.
  const isInColumn = isWide && isWeb()
  return (
    <SafeArea style={styles.page}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={isWide ? styles.columns : undefined}
      >
        <View
          style={
            isWide ? [styles.photosBeside, {height: height - SURROUNDINGS}] : {height: Math.min(width, 0.6 * height)}
          }
        >
          {photos}
        </View>
        <View style={isWide && styles.textBeside}>
          {children}
          {isInColumn && <View style={styles.step}>{nextStep}</View>}
        </View>
      </ScrollView>
      {!isInColumn && nextStep}
    </SafeArea>
  )
}

const {doubleSpacing, oneAndAHalfSpacing, borderRadius, widescreen, web} = metrics

const SURROUNDINGS = web.navigationBarHeight + 2 * oneAndAHalfSpacing

const stuck = (edge: 'top' | 'bottom', distance: number) =>
  (isWeb() ? {position: 'sticky', [edge]: distance} : {}) as ViewStyle

const styles = StyleSheet.create({
  page: {backgroundColor: metrics.colors.white},
  columns: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    alignSelf: 'center',
    width: '100%',
    maxWidth: widescreen.maxWidth,
    gap: doubleSpacing,
    padding: oneAndAHalfSpacing,
  },
  photosBeside: {
    flex: 6,
    maxHeight: 640,
    borderRadius: borderRadius.large,
    overflow: 'hidden',
    ...stuck('top', oneAndAHalfSpacing),
  },
  textBeside: {flex: 5},
  step: stuck('bottom', 0),
})
