import {memo, useEffect} from 'react'
import {Pressable, View} from 'react-native'
import {useDispatch, useSelector} from 'react-redux'
import type {CardSize} from '@/core/store/listingConstants'
import type {Dispatch, RootState} from '@/core/store/types'
import {getArticle} from '@/discovery/state/articles'
import {redirectToArticle} from '@/navigation/redirects/articles'
import {AvatarNameRating} from '@/profiles/components/AvatarNameRating'
import {Card} from '@/ui/Card'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {fetchArticle} from '../state/fetchArticlesById'
import {ArticleCardImage} from './ArticleCardImage'

export interface ArticleCardProps {
  id: number
  type?: CardSize
  /** The lister's row, which a person's own profile leaves out. */
  showAvatar?: boolean
  /** On the map, where cards stand side by side and take the width of the window. */
  inCarousel?: boolean
  sideMargin?: boolean
}

/** A listing as a row of a list. Asks for it when the store lacks it. */
export const ArticleCard = memo(function ArticleCard({id, showAvatar = true, sideMargin}: ArticleCardProps) {
  const dispatch = useDispatch<Dispatch>()
  const article = useSelector((state: RootState) => getArticle(state, id))
  useEffect(() => {
    if (!article) dispatch(fetchArticle(id))
  })
  return (
    <Pressable accessibilityRole="button" onPress={() => redirectToArticle(id)}>
      <Card flush sideMargin={sideMargin}>
        <View style={{flexDirection: 'row', height: 108}}>
          <ArticleCardImage id={id} />
          <View style={{flex: 1, justifyContent: 'center', padding: metrics.threeQuarterSpacing}}>
            <Text size="medium" weight="medium" numberOfLines={1}>
              {article?.title}
            </Text>
            {showAvatar && <AvatarNameRating userId={article?.userId ?? undefined} />}
          </View>
        </View>
      </Card>
    </Pressable>
  )
})
