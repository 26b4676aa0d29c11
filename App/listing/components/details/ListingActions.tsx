/*
 * Draws the bar above a listing's text, with the business on the left if its record allows that,
 * and sharing and liking on the right.
 */
import {StyleSheet, View} from 'react-native'
import {useSelector} from '@/core/store/hooks'
import {readCollections} from '@/creation/state/collections'
import {ActionBar} from '@/ui/ActionBar'
import {metrics} from '@/ui/theme/metrics'
import type {ArticleItem} from '../../state/article'
import {ArticleLike} from '../ArticleLike'
import {ArticleShare} from '../ArticleShare'
import {BusinessDetails} from '../BusinessDetails'

/** Sharing and liking; beside them the business that the listing was collected from, if that may be told. */
export function ListingActions({article: {id, business, collectionId}}: {article: ArticleItem}) {
  const businessId = business?.id
  // Three cases lead to no business: the listing has none, its record is not in the store yet, or
  // `show_details` is not set. As the selector reads the store, the bar updates once the record
  // arrives.
  const isTold = useSelector(
    (state) => businessId !== undefined && readCollections(state, 'businesses', businessId)?.show_details,
  )
  return (
    <ActionBar hasLeftContent={isTold}>
      {isTold && businessId !== undefined && (
        <BusinessDetails businessId={businessId} articleId={id} collectionId={collectionId} />
      )}
      <View style={styles.actions}>
        <ArticleShare id={id} type="link" />
        <ArticleLike id={id} />
      </View>
    </ActionBar>
  )
}

/**
 * The automatic margin keeps the buttons on the right even when nothing stands to their left.
 */
const styles = StyleSheet.create({
  actions: {flexDirection: 'row', alignItems: 'center', gap: metrics.oneAndAHalfSpacing, marginLeft: 'auto'},
})
