/*
 * Loads one listing by the id in the route and shows the page, a placeholder, a note that it is
 * gone, or a failure with a retry. `useFullArticle` supplies the state that the other hooks react
 * to: the header, the way out of an outdated push, the business name and the switch to the event
 * page. The hooks run on each render, before the first return, and mostly act once the listing or
 * its status arrives.
 */
import {type NavigationProp, type ParamListBase, StackActions, useNavigation} from '@react-navigation/native'
import {useEffect, useLayoutEffect, useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import {useTexts, useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch} from '@/core/store/hooks'
import {redirectToBrowse} from '@/navigation/redirects/articles'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {useParams} from '@/navigation/routeParams'
import {alert} from '@/platform/alert'
import {articleRoute} from '@/reporting/menus/articleMenus'
import {resourceReporter} from '@/reporting/resourceReporter'
import {HeaderButton} from '@/ui/HeaderButton'
import {REPORT_LIGHT} from '@/ui/images'
import {LoadFailure} from '@/ui/LoadFailure'
import {ArticlePage} from '../components/details/ArticlePage'
import {ArticlePlaceholder} from '../components/details/ArticlePlaceholder'
import {GoneArticle} from '../components/details/GoneArticle'
import type {ArticleItem} from '../state/article'
import {fetchBusiness} from '../state/fetchBusiness'
import {ARTICLE_STATUS} from '../state/status'
import {subcategoryFromArticle} from '../state/subcategory'
import {useFullArticle} from '../state/useFullArticle'

const log = logger('app:scenes:article-details')

const {INACTIVE, DELETED, EXPIRED} = ARTICLE_STATUS
/**
 * Typed wider than the statuses so that `includes` also takes an undefined status, which does not
 * count as outdated. A listing with an arranged pickup is not in here, so a push about it stays on
 * the page.
 */
const OUTDATED: readonly (string | undefined)[] = [INACTIVE, DELETED, EXPIRED]

function ReportButton({onPress}: {onPress: () => void}) {
  const t = useTexts('scenes.articleDetail')
  return <HeaderButton icon={REPORT_LIGHT} accessibilityLabel={t('report')} onPress={onPress} />
}

export const ArticleDetailsOptions = (onPress: () => void) => ({headerRight: () => <ReportButton onPress={onPress} />})

function useHeader(id: number, article?: ArticleItem, isGone?: boolean) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  // A layout effect sets the header before the screen is painted, so an old title does not flash
  // up. It runs again when the article changes; otherwise a report would carry the empty title
  // from before the listing arrived.
  useLayoutEffect(() => {
    // Takes the report button away again, since there is no listing left to report.
    if (isGone) return navigation.setOptions({headerRight: undefined})
    const title = article?.title ?? ''
    const report = () => dispatch(resourceReporter(articleRoute(subcategoryFromArticle(article)), {id, title}, t))
    navigation.setOptions({title, ...ArticleDetailsOptions(report)})
  }, [id, article, isGone, dispatch, navigation, t])
}

/** A push about a new listing may be pressed long after it came: then the list has better things to offer. */
function useWayOut(fromNotification?: boolean, status?: string) {
  const t = useTexts('scenes.articleDetail')
  const dispatch = useDispatch()
  // Starts with the status known at the first render, so a listing that was already held as
  // expired causes no alert. Only a change counts, such as undefined to "expired". Noting the new
  // status also keeps a rerun for another reason, like a new `t`, from alerting twice.
  const known = useRef(status)
  useEffect(() => {
    if (known.current === status) return
    known.current = status
    if (fromNotification !== true || !OUTDATED.includes(status)) return
    alert(t('notificationOutdated'))
    dispatch(redirectToBrowse())
  }, [dispatch, t, fromNotification, status])
}

/** The links that people share lead here for events too, which have a page of their own. */
function useEventPage({id: articleId, occurrenceId}: Partial<ArticleItem> = {}) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  useEffect(() => {
    // Replacing this page instead of pushing onto it keeps the back button from returning here,
    // which would only lead forward to the event again.
    if (occurrenceId) navigation.dispatch(StackActions.replace(ROUTE_NAMES.EVENT_DETAILS, {articleId, occurrenceId}))
  }, [navigation, articleId, occurrenceId])
  return !!occurrenceId
}

function useBusiness(id?: number) {
  const dispatch = useDispatch()
  useEffect(() => {
    // Waits until the listing has brought a business id. A failure is only logged, as the page can
    // do without the name.
    if (id !== undefined) dispatch(fetchBusiness(id)).catch(() => log('The business stays unnamed'))
  }, [dispatch, id])
}

/** A listing's own page, on the road from looking around to asking for it. */
export function ArticleDetails() {
  const {id, fromNotification} = useParams('ArticleDetails')
  const {article, isGone, failure, load} = useFullArticle(id)
  useHeader(id, article, isGone)
  useWayOut(fromNotification, article?.status)
  useBusiness(article?.business?.id)
  const isEvent = useEventPage(article)

  // A held listing comes first, so a failed load does not hide it. An event skips this line and
  // normally shows the placeholder until its own page takes over.
  if (article && !isEvent) return <ArticlePage article={article} />
  if (isGone) return <GoneArticle />
  if (!failure) return <ArticlePlaceholder />
  return (
    <View style={styles.failure}>
      <LoadFailure reason={failure} onRetry={load} />
    </View>
  )
}

const styles = StyleSheet.create({failure: {flex: 1, justifyContent: 'center'}})
