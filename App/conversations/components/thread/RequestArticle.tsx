/*
 * Draws the screen from which a user writes about a listing when no conversation exists yet. The
 * listing is read from the store by its id, and its subcategory decides whether a price is shown
 * and whether the notice for borrowing appears. The message field gets the listing's id in place
 * of a conversation's, together with the callback that takes the new id.
 */
import {useState} from 'react'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {AboutArticle} from '@/listing/components/details/AboutArticle'
import {getArticle} from '@/listing/state/article'
import {isBorrow, isSell} from '@/listing/state/kinds'
import {subcategoryFromArticle} from '@/listing/state/subcategory'
import {ArticleHeaderCard} from '@/pickups/components/header/ArticleHeaderCard'
import {BuyersOffer} from '@/pickups/components/header/OfferButton'
import {BORROW_OVERLAY} from '@/ui/illustrations'
import {Layout} from '@/ui/Layout'
import {NoticeOverlay} from '@/ui/NoticeOverlay'
import {NewMessage} from '../composer/NewMessage'
import {MessagesArticleInformation} from '../information/MessagesArticleInformation'

/** What borrowers should have read before they ask. */
function BorrowNotice() {
  const t = useTexts('components.messages.borrowNoticeOverlay')
  // Open from the first draw, and toggle only ever closes it. The state lives in this component,
  // so the notice is back when the screen is mounted anew.
  const [isVisible, setVisible] = useState(true)
  return (
    <NoticeOverlay
      visible={isVisible}
      toggle={() => setVisible(false)}
      title={t('title')}
      body={t('body')}
      buttonText={t('button')}
      overlay={BORROW_OVERLAY}
    />
  )
}

interface RequestArticleProps {
  articleId: number
  /**
   * Not called here but handed on to NewMessage, so that the owner of this screen can learn which
   * conversation to go on with.
   */
  setConversationId: (id: number) => void
}

/** Before there is a conversation: the listing, and the message that asks for it. */
export function RequestArticle({articleId, setConversationId}: RequestArticleProps) {
  const listing = useSelector((state) => getArticle(state, articleId))
  // Undefined while the listing is not in the store. The notice is mounted only once the
  // subcategory is known to be for borrowing.
  const subcategory = listing && subcategoryFromArticle(listing)
  return (
    <AboutArticle id={articleId}>
      <ArticleHeaderCard id={articleId} showPrice={isSell(subcategory)} />
      <Layout.Scroll style={{flex: 1}} keyboardShouldPersistTaps="handled">
        <MessagesArticleInformation id={articleId} />
        <BuyersOffer articleId={articleId} />
      </Layout.Scroll>
      <NewMessage articleId={articleId} setConversationId={setConversationId} />
      {isBorrow(subcategory) ? <BorrowNotice /> : null}
    </AboutArticle>
  )
}
