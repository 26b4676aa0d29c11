/*
 * Composes the full page of a loaded listing: the photos and the next step go into slots of
 * ArticleFrame, and the rest scrolls as its children. The subcategory is derived once from the
 * article and handed down, so the parts agree on the kind. BuyingTips, like some parts of the
 * text, drops out by itself where the kind does not suit it, while the lending criteria are chosen
 * here.
 */
import {StyleSheet, View} from 'react-native'
import {ArticleAdBanner} from '@/adverts/components/BannerAdverts'
import {metrics} from '@/ui/theme/metrics'
import type {ArticleItem} from '../../state/article'
import {isBorrow, isSell} from '../../state/kinds'
import {subcategoryFromArticle} from '../../state/subcategory'
import {ArticleFrame} from './ArticleFrame'
import {BuyingTips} from './BuyingTips'
import {HeaderImage} from './HeaderImage'
import {LendingCriteria} from './LendingCriteria'
import {ListingActions} from './ListingActions'
import {ListingHeader} from './ListingHeader'
import {ListingText} from './ListingText'
import {OfferButtons} from './OfferButtons'
import {PickupPlace} from './PickupPlace'
import type {ListingPartProps} from './parts'
import {Request} from './Request'

/** Buyers make offers. Whether the user is one is only known once the listing says whose it is. */
function NextStep(props: ListingPartProps) {
  const {article, subcategory} = props
  // An owner of a thing for sale gets the same bar as people get for the other kinds.
  if (!isSell(subcategory) || article.isOwner) return <Request {...props} />
  // The strict comparison keeps an unknown owner apart from a stranger: while `isOwner` is
  // undefined nothing is drawn, so sellers never see offer buttons flash up on their own listing.
  return article.isOwner === false && <OfferButtons article={article} />
}

/** A listing in full. */
export function ArticlePage({article}: {article: ArticleItem}) {
  const subcategory = subcategoryFromArticle(article)
  const props = {article, subcategory}
  return (
    <ArticleFrame photos={<HeaderImage id={article.id} />} nextStep={<NextStep {...props} />}>
      <ListingActions article={article} />
      <View style={styles.text}>
        <ListingHeader {...props} />
        {isBorrow(subcategory) && <LendingCriteria userId={article.userId} tags={article.tags} />}
        <ListingText {...props} />
        <PickupPlace {...props} />
        <BuyingTips subcategory={subcategory} />
      </View>
      <ArticleAdBanner />
    </ArticleFrame>
  )
}

const styles = StyleSheet.create({
  text: {gap: metrics.oneAndAHalfSpacing, padding: metrics.spacing, paddingBottom: metrics.doubleSpacing},
})
