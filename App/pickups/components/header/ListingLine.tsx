/*
 * Lays out a listing as image, title and an optional element on the right, and supplies the
 * bordered strip that such a line can sit in. The line looks up the title by id, so callers pass
 * no listing, while whatever depends on the situation comes in as children or right.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {ArticleImage} from '@/listing/components/ArticleImage'
import {useArticle} from '@/listing/state/useArticle'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

interface ListingLineProps {
  id: number
  /** Stands under the title. */
  children?: ReactNode
  /**
   * May be false or undefined, as callers pass the result of a condition, and React renders
   * nothing for either.
   */
  right?: ReactNode
}

/** A listing in one line. */
export function ListingLine({id, children, right}: ListingLineProps) {
  // Undefined until the listing is in the store. The layout is kept meanwhile, with an empty
  // title.
  const title = useArticle(id)?.title
  return (
    <View style={styles.line}>
      <ArticleImage id={id} />
      <View style={styles.text}>
        <Text weight="medium" numberOfLines={1}>
          {title}
        </Text>
        {children}
      </View>
      {right}
    </View>
  )
}

/** The strip above a page that is about a listing. */
export const HeaderStrip = ({children}: {children: ReactNode}) => <View style={styles.strip}>{children}</View>

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: metrics.threeQuarterSpacing},
  text: {flex: 1},
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.threeQuarterSpacing,
    zIndex: 1,
    paddingVertical: metrics.halfSpacing,
    paddingHorizontal: metrics.spacing,
    borderBottomWidth: 1,
    borderBottomColor: metrics.colors.lighterGrey,
    backgroundColor: metrics.colors.white,
  },
})
