import {useCallback, useEffect, useMemo, useState} from 'react'
import {useArticleBanners} from '@/adverts/state/useArticleBanners'
import {TRACKING_KEYS} from '@/analytics/vocabulary'
import {errorType} from '@/core/api/errors'
import {articleBannerSpacing} from '@/core/config/featureFlags'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {fetchNextPage, hasFailedToStart, isOutdated, retry} from '@/core/store/pagedList'
import {selectPreferences} from '@/core/store/preferences'
import {getAccountId, getHome} from '@/profiles/state/account'
import {fetchAccount} from '@/profiles/state/fetchAccount'
import {useFromOpening} from '@/ui/useFromOpening'
import {browseSceneView} from '../../state/activeView'
import {fetchFurther, getFurther, getNearby, openSection, openUnasked, reload} from '../../state/articleLists'
import {browseRows} from '../../state/browseRows'
import {fetchArticles} from '../../state/fetchArticles'
import {refreshingContent} from '../../state/refreshingContent'

const log = logger('components:articles:list')
/** Nobody knows where home is, and so what is near, before the account has come. */
function useAccountFailure() {
  const dispatch = useDispatch()
  const isMissing = useSelector((state) => !getAccountId(state))
  const [reason, setReason] = useState<string>()
  const load = useCallback(async () => {
    setReason(undefined)
    await dispatch(fetchAccount()).catch((failure: unknown) => setReason(errorType(failure)))
  }, [dispatch])
  useEffect(() => {
    if (isMissing) load()
  }, [isMissing, load])
  return isMissing && reason ? {reason, load} : undefined
}

const logFailure = (failure: unknown) => log('Failed loading listings', failure)

/** The rows of the browse list and all that a user can do to them. */
export function useArticleData() {
  const dispatch = useDispatch()
  const sceneView = useSelector(browseSceneView)
  const home = useSelector(getHome)
  const accountFailure = useAccountFailure()
  const nearby = useSelector(getNearby)
  const further = useSelector(getFurther)
  const viewType = useSelector(selectPreferences).browse.offered.cardSize

  // Belongs to one near list: with the next one the user starts near home again.
  const [extended, setExtended] = useState<number>()
  const viewFurther = extended !== undefined && extended === nearby.request

  const isOpening = !nearby.hasLoaded && !nearby.order?.length
  const hasBanners = useArticleBanners()
  const hadBanners = useFromOpening(hasBanners, isOpening)
  const bannerSpacing = hasBanners && hadBanners && !isOpening ? articleBannerSpacing() : undefined
  const articleData = useMemo(
    () => browseRows({near: nearby.order, further: viewFurther ? further.order : undefined, bannerSpacing}),
    [nearby.order, further.order, viewFurther, bannerSpacing],
  )

  const viewFurtherArticles = () => {
    setExtended(nearby.request)
    // A refresh or another filter has already brought them along.
    if (!further.request || further.hasFailed) dispatch(fetchFurther(sceneView)).catch(logFailure)
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another section or home asks for another list.
  useEffect(() => {
    if (home) dispatch(openSection(sceneView)).catch(logFailure)
  }, [sceneView, home?.latitude, home?.longitude])

  // A clean-up can empty the list while it stays open.
  const isUnasked = nearby.request === undefined
  useEffect(() => {
    if (home && isUnasked) dispatch(openUnasked(sceneView)).catch(logFailure)
  }, [dispatch, home, isUnasked, sceneView])

  const nearArticleIds = nearby.order ?? []
  const isNothingNear = nearby.hasLoaded === true && !nearby.hasFailed && nearArticleIds.length === 0
  // biome-ignore lint/correctness/useExhaustiveDependencies: happens once for each list that came back empty.
  useEffect(() => {
    if (isNothingNear && !viewFurther) viewFurtherArticles()
  }, [isNothingNear, viewFurther])

  return {
    articleData,
    /** Another one for each section, order, distance and home, but the same after a refresh. */
    listKey: nearby.url,
    nearArticleIds,
    hasLoaded: nearby.hasLoaded,
    /** Whether there are no listings yet that something new above them would move. */
    isOpening,
    /** Only for a first page: phones push the list down to show it, which must not happen to somebody who scrolls. */
    isRefreshing: isOutdated(nearby),
    isLoadingMore: (viewFurther ? further : nearby).isLoading === true,
    hasMore: nearby.hasMore,
    moreFurther: further.hasMore,
    sceneView,
    viewFurther,
    viewType,
    isNothingNear,
    isAccountMissing: !!accountFailure,
    /** The list may be older than the user thinks, or missing. */
    hasFailedToStart: !!accountFailure || hasFailedToStart(nearby),
    hasFailed: nearby.hasFailed || (viewFurther && further.hasFailed),
    reason: accountFailure?.reason ?? (nearby.hasFailed ? nearby : further).reason,
    viewFurtherArticles,
    nextFurtherPage: () => void dispatch(fetchNextPage(getFurther, fetchArticles)).catch(logFailure),
    onEndReached: () => {
      // After a failure the user says when to go on, or a service in trouble would be asked without end.
      if (viewFurther || nearby.hasFailed) return
      dispatch(fetchNextPage(getNearby, fetchArticles)).catch(logFailure)
    },
    onRefresh: () => {
      if (accountFailure) return accountFailure.load()
      dispatch(refreshingContent(TRACKING_KEYS.ARTICLE_BROWSE))
      return dispatch(reload(sceneView)).catch(logFailure)
    },
    onRetry: () => {
      if (accountFailure) return void accountFailure.load()
      dispatch(retry(nearby.hasFailed ? getNearby : getFurther, fetchArticles)).catch(logFailure)
    },
  }
}
