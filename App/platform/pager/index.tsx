/*
 * Lays pages out in a horizontal scroller and tells its owner which one is in front. Swipes, the
 * arrows and the handle's moveTo only scroll; onScroll then works out the page, updates the state
 * and calls onPageChange. The width measured by onLayout, or the window's until then, turns pages
 * into offsets and offsets into pages.
 */
import {type ComponentRef, useImperativeHandle, useLayoutEffect, useRef, useState} from 'react'
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native'
import {ringElsewhere, ringInside} from '@/ui/focusRing'
import {prefersReducedMotion} from '../reducedMotion'
import {PageArrows} from './PageArrows'
import {pageAt} from './pageAt'
import type {PagerProps} from './types'

export type {PagerHandle, PagerPage, PagerProps} from './types'

/** Pages side by side, one at a time, moved by swiping. */
export function Pager({pages, initialPage = 0, onPageChange, scrollEnabled, isStop, footer, style, ref}: PagerProps) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null)
  const [page, setPage] = useState(Math.min(initialPage, pages.length - 1))
  // Changes at once, before the next render, so the many scroll events of one swipe report a new
  // page only once.
  const latestPage = useRef(page)
  const window = useWindowDimensions()
  const [measured, setMeasured] = useState<number>()
  const width = measured ?? window.width

  const moveTo = (target: number, animated = !prefersReducedMotion()) =>
    scroller.current?.scrollTo({x: target * width, y: 0, animated})
  useImperativeHandle(ref, () => ({moveTo}))

  // Keeps the page in front when the frame takes another width.
  useLayoutEffect(() => {
    // On page 2, a width that shrinks from 400 to 300 would leave the offset at 800, while that
    // page now starts at 600.
    scroller.current?.scrollTo({x: latestPage.current * width, y: 0, animated: false})
  }, [width])

  // A width of 0 counts as not measured, so the pages take the window's width instead of
  // collapsing.
  const onLayout = ({nativeEvent}: LayoutChangeEvent) => setMeasured(nativeEvent.layout.width || undefined)
  const onScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    const shown = pageAt(nativeEvent, width, pages.length)
    if (shown === undefined || shown === latestPage.current) return
    latestPage.current = shown
    setPage(shown)
    onPageChange?.(shown)
  }

  return (
    <View {...ringInside} style={[styles.frame, style]} onLayout={onLayout}>
      <ScrollView
        {...ringElsewhere}
        tabIndex={isStop ? 0 : undefined}
        ref={scroller}
        horizontal
        pagingEnabled
        scrollEnabled={scrollEnabled}
        showsHorizontalScrollIndicator={false}
        contentOffset={{x: initialPage * width, y: 0}}
        onScroll={onScroll}
        scrollEventThrottle={16}
        style={styles.frame}
      >
        {pages.map(({key, content}) => (
          <View key={key} style={{width, flexGrow: 1}}>
            {content}
          </View>
        ))}
      </ScrollView>
      <PageArrows page={page} pageCount={pages.length} onMove={moveTo} />
      {footer}
    </View>
  )
}

const styles = StyleSheet.create({frame: {flex: 1}})
