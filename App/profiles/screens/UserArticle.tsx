/*
 * Shows an owner one of their listings as a card, with the menu of what can be done with it. The
 * listing is read from the store and fetched again when the page opens, so a known one shows at
 * once and is then brought up to date. useHeader reacts to the same record, setting the title and
 * sending anyone who is not the owner to the ordinary details page.
 */
import {type NavigationProp, type ParamListBase, StackActions, useNavigation} from '@react-navigation/native'
import {useCallback, useEffect, useLayoutEffect, useState} from 'react'
import {Loader} from '@/accounts/components/Loader'
import {errorType} from '@/core/api/errors'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {NOT_FOUND} from '@/core/store/loadStatus'
import {GoneArticle} from '@/listing/components/details/GoneArticle'
import {Touchable} from '@/listing/components/Touchable'
import {type ArticleItem, getArticle} from '@/listing/state/article'
import {fetchListOfArticles} from '@/listing/state/fetchArticlesById'
import {redirectToArticle} from '@/navigation/redirects/articles'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {useParams} from '@/navigation/routeParams'
import {Layout} from '@/ui/Layout'
import {LoadFailure} from '@/ui/LoadFailure'
import {metrics} from '@/ui/theme/metrics'
import {OwnListingMenu} from '../components/ownListing/OwnListingMenu'
import {UserArticleCard} from '../components/ownListing/UserArticleCard'
import {useOneTask} from '../components/useOneTask'

/** The listing as it stands now, which others may have changed since the app last heard of it. */
function useOwnArticle(id: number) {
  const dispatch = useDispatch()
  const article = useSelector((state) => getArticle(state, id))
  const [failure, setFailure] = useState<string>()
  const load = useCallback(() => {
    setFailure(undefined)
    // Success needs no handling here: the listing arrives through the selector above. Only a
    // failure is kept locally.
    dispatch(fetchListOfArticles([id])).catch((reason: unknown) => setFailure(errorType(reason)))
  }, [dispatch, id])
  useEffect(load, [load])
  return {article, failure, load}
}

/** Names the page after the listing. Whoever follows a link to somebody else's is shown the listing itself. */
function useHeader(id: number, {title, isOwner}: Partial<ArticleItem> = {}) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  // A layout effect sets the title before the screen is painted, so the header does not flash
  // without it.
  useLayoutEffect(() => navigation.setParams({title}), [navigation, title])
  useEffect(() => {
    // The strict comparison leaves the page alone while the owner is still unknown, when `isOwner`
    // is undefined. Replacing the route keeps this page out of the history, so going back does not
    // land here and redirect again.
    if (isOwner === false) navigation.dispatch(StackActions.replace(ROUTE_NAMES.ARTICLE_DETAILS, {id}))
  }, [navigation, id, isOwner])
}

/** Where an owner looks after one of their listings. */
export function UserArticle() {
  const {id} = useParams('UserArticle')
  const {article, failure, load} = useOwnArticle(id)
  const {isRunning, run} = useOneTask()
  // Has to stay above the early returns, since hooks must run in the same order on every render.
  // The article may still be undefined, hence the default in useHeader.
  useHeader(id, article)

  if (article?.loadStatus === NOT_FOUND) return <GoneArticle />
  // A failed refresh is shown only when there is no listing to fall back on.
  if (!article && failure) return <LoadFailure reason={failure} onRetry={load} />
  return (
    <Layout.Full>
      <Layout.Scroll contentContainerStyle={{paddingBottom: metrics.doubleSpacing}}>
        <Layout.MaxWidth>
          <Touchable onPress={() => redirectToArticle(id)} style={{margin: metrics.halfSpacing, marginTop: 0}}>
            <UserArticleCard id={id} />
          </Touchable>
          <OwnListingMenu id={id} run={run} />
        </Layout.MaxWidth>
      </Layout.Scroll>
      <Loader visible={isRunning} />
    </Layout.Full>
  )
}
