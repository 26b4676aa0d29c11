/*
 * Shows the listing behind a conversation or an offer as a pressable strip, with a detail line
 * under the title. The listing is read from the store by id, and ownership and subcategory decide
 * the rest: owners see a status or a pencil, others may see an offer button. For sales in a
 * conversation, the state of the offer stands at the end. While the listing is not loaded, the
 * strip still renders, without details or button.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {Price} from '@/listing/components/Price'
import type {ArticleItem} from '@/listing/state/article'
import {isBorrow, isMade, isSell, isWanted} from '@/listing/state/kinds'
import {isActive, subcategoryFromArticle} from '@/listing/state/subcategory'
import {useArticle} from '@/listing/state/useArticle'
import {redirectToArticle, redirectToUserArticle} from '@/navigation/redirects/articles'
import {Image} from '@/ui/Image'
import {PENCIL} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {HeaderStrip, ListingLine} from './ListingLine'
import {OfferButton} from './OfferButton'
import {OfferStatus} from './OfferStatus'

/**
 * Without an id nothing is rendered. The conversation matters to the offer button and the offer
 * status alone.
 */
interface ArticleHeaderCardProps {
  id?: number
  conversationId?: number
  showPrice?: boolean
  /** Buyers are naming their price right below. */
  isOfferScreen?: boolean
}

const Line = ({children, isGreen}: {children: ReactNode; isGreen?: boolean}) => (
  <Text
    size="small"
    weight="medium"
    numberOfLines={1}
    color={isGreen ? undefined : 'darkGrey'}
    hexColor={isGreen ? colors.base.green : undefined}
  >
    {children}
  </Text>
)

/** What matters most about a listing to whoever looks at it. */
function Details({listing, showPrice}: {listing: ArticleItem; showPrice: boolean}) {
  // The checks below run from the narrowest case to the widest, and the first that fits decides
  // the line.
  const t = useTexts('components.messages.articleHeaderCard')
  const subcategory = subcategoryFromArticle(listing)
  const {id, isOwner, status, collectionNotes} = listing
  if (isOwner && !showPrice) {
    // An owner sees whether the listing is available, in green if so. With showPrice set, owners
    // skip this and get the price like everybody else.
    const isListed = isActive(status)
    return <Line isGreen={isListed}>{t(`status.${isListed ? 'available' : 'unavailable'}`)}</Line>
  }
  if (showPrice || isMade(subcategory))
    return <Price articleId={id} color="darkGrey" weight="medium" noBackgroundStyles />
  // Wanted listings show a fixed text, so this stands before the check for empty notes, which
  // would leave them blank.
  if (isWanted(subcategory)) return <Line>{t('collectionNotes.wanted')}</Line>
  if (!collectionNotes) return null
  // What is left is lent or given away, and the notes are filled into the matching text.
  return <Line>{t(`collectionNotes.${isBorrow(subcategory) ? 'borrow' : 'free'}`, {collectionNotes})}</Line>
}

/** The listing that a conversation or an offer is about, in one line. A press opens it. */
export function ArticleHeaderCard({id, conversationId, showPrice = false, isOfferScreen}: ArticleHeaderCardProps) {
  // The hook runs before the early return, because hooks have to be called in the same order on
  // every render.
  const listing = useArticle(id)
  if (!id) return null
  // Stays undefined until the listing is loaded. That is why the offer button below compares with
  // false: a plain negation would show it to owners for a moment.
  const isOwner = listing?.isOwner
  const isForSale = listing !== undefined && isSell(subcategoryFromArticle(listing))
  return (
    <HeaderStrip>
      <Pressable onPress={() => (isOwner ? redirectToUserArticle(id) : redirectToArticle(id))} style={styles.listing}>
        <ListingLine id={id} right={isOwner && !isForSale && <Image source={PENCIL} style={styles.pencil} />}>
          {listing && <Details listing={listing} showPrice={showPrice} />}
        </ListingLine>
      </Pressable>
      {isForSale && isOwner === false && !isOfferScreen && (
        <OfferButton isHeader articleId={id} conversationId={conversationId} />
      )}
      {isForSale && conversationId && <OfferStatus conversationId={conversationId} isSeller={isOwner === true} />}
    </HeaderStrip>
  )
}

const styles = StyleSheet.create({listing: {flex: 1}, pencil: {width: 21, height: 21}})
