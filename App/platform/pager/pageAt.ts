import type {NativeScrollEvent} from 'react-native'

/** The page in front, or nothing while the pages do not yet have the width of their frame, as after a rotation. */
export function pageAt(
  {contentOffset, layoutMeasurement}: Pick<NativeScrollEvent, 'contentOffset' | 'layoutMeasurement'>,
  pageWidth: number,
  pageCount: number,
): number | undefined {
  if (pageWidth <= 0 || Math.abs(layoutMeasurement.width - pageWidth) > 1) return undefined
  const page = Math.round(contentOffset.x / pageWidth)
  return Math.min(Math.max(page, 0), pageCount - 1)
}
