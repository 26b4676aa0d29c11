import {memo} from 'react'
import {shallowEqual} from 'react-redux'
import {CARD_SIZES, type CardSize} from '@/core/store/cardSizes'
import {useSelector} from '@/core/store/hooks'
import {redirectToArticle} from '@/navigation/redirects/articles'
import {getArticleCard} from '../state/articleCard'
import {useFetchArticle} from '../state/useArticle'
import {ActiveUser} from './ActiveUser'
import {Mini} from './Mini'
import {Touchable} from './Touchable'

export interface ArticleCardProps {
  id: number
  type?: CardSize
  /** The lister's row, which a person's own profile leaves out. */
  showAvatar?: boolean
  /** On the map, where cards stand side by side and are a little narrower than the window. */
  inCarousel?: boolean
  sideMargin?: boolean
}

/** A listing as a row of a list. Asks for it when the store lacks it. */
export const ArticleCard = memo(function ArticleCard({id, type, showAvatar = true, ...layout}: ArticleCardProps) {
  const card = useSelector((state) => getArticleCard(state, id), shallowEqual)

  useFetchArticle(id, !card.isStored)

  const isActiveUser = type === CARD_SIZES.ACTIVE_USER
  return (
    <Touchable onPress={() => redirectToArticle(id)}>
      {isActiveUser ? (
        <ActiveUser id={id} title={card.title} userId={card.userId} />
      ) : (
        <Mini id={id} card={card} showAvatar={showAvatar} {...layout} />
      )}
    </Touchable>
  )
})
