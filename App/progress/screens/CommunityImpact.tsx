/*
 * Loads and shows the neighbourhood's figures above a list of its active users. One load function
 * serves the first visit, pull to refresh and the retry button, and it rejects on failure so that
 * each caller decides what the user sees. Figures and list live in the store, and only the failure
 * reason is local. A failure takes over the page only while one of the two is missing.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {errorType} from '@/core/api/errors'
import {PAGINATION} from '@/core/api/pagination'
import {addTexts} from '@/core/i18n/i18n'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {CARD_SIZES} from '@/core/store/cardSizes'
import {useDispatch, useSelector} from '@/core/store/hooks'
import type {Thunk} from '@/core/store/types'
import {tellFailure} from '@/core/tellFailure'
import {readLists} from '@/discovery/state/articlesState'
import {ArticleCard} from '@/listing/components/ArticleCard'
import {getAccountId} from '@/profiles/state/account'
import {fetchAccount} from '@/profiles/state/fetchAccount'
import {Layout} from '@/ui/Layout'
import {FlatList} from '@/ui/List'
import {LoadFailure} from '@/ui/LoadFailure'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {useEffectOnce} from '@/ui/useEffectOnce'
import {useRefresh} from '@/ui/useRefresh'
import communityImpactTexts from '../communityImpactTexts'
import {Empty} from '../components/community/Empty'
import {Impact} from '../components/community/Impact'
import {getCommunityImpact} from '../state/communityImpact'
import {fetchCommunity} from '../state/fetchCommunity'
import {fetchCommunityImpact} from '../state/fetchCommunityImpact'

// Runs when the module is loaded, so the texts are registered before the component first asks for
// them.
addTexts(communityImpactTexts)

const log = logger('app:components:community-impact:active-users')

/** The figures are kept with the account, which may still be on its way. */
const fetchTotals = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  // The two steps must run in this order, since the figures need the account. If the account
  // cannot be fetched, the second request is not sent and the whole thunk rejects.
  if (getAccountId(getState()) === undefined) await dispatch(fetchAccount())
  await dispatch(fetchCommunityImpact())
}

const keyOf = (id: number) => `active-user-${id}`
const drawNeighbour = ({item}: {item: number}) => (
  <Layout.MaxWidth style={styles.row}>
    <ArticleCard id={item} type={CARD_SIZES.ACTIVE_USER} />
  </Layout.MaxWidth>
)

/** What the neighbourhood has achieved, and who in it has been sharing lately. */
export function CommunityImpact() {
  const t = useTexts('components.communityImpact.activeUsers')
  const dispatch = useDispatch()
  const articles = useSelector((state) => readLists(state, 'community'))
  // True until both the figures and the list are there. Having one of them is not enough.
  const isIncomplete = useSelector((state) => !getCommunityImpact(state)) || !articles
  const [failure, setFailure] = useState<string>()

  const load = async () => {
    // Clears the old reason first, so that a retry takes the failure off the page while it runs.
    setFailure(undefined)
    const requests = [dispatch(fetchTotals()), dispatch(fetchCommunity(1, PAGINATION.RESULTS_PER_PAGE_MAX))]
    // Waits for both requests, so a failure of one does not cut off the other. If both fail, the
    // one for the totals is reported, as it comes first in the array.
    const failed = (await Promise.allSettled(requests)).find(({status}) => status === 'rejected')
    if (failed?.status !== 'rejected') return
    log('Failed to load the neighbourhood', failed.reason)
    setFailure(errorType(failed.reason))
    // Thrown again for the callers: the first load ignores it, a refresh may tell the user.
    throw failed.reason
  }
  useEffectOnce(() => void load().catch(() => {}))
  // While something is missing the page itself shows the failure, so a message as well would say
  // it twice. With old content still in view, tellFailure is the only sign that the refresh
  // failed.
  const {isRefreshing, refresh} = useRefresh(() => load().catch(isIncomplete ? () => {} : tellFailure))

  if (failure && isIncomplete)
    return (
      <Layout.Center>
        <LoadFailure reason={failure} onRetry={refresh} />
      </Layout.Center>
    )
  return (
    <FlatList
      data={articles}
      renderItem={drawNeighbour}
      keyExtractor={keyOf}
      refreshing={isRefreshing}
      onRefresh={refresh}
      contentContainerStyle={styles.page}
      ListHeaderComponent={
        <View>
          <Impact />
          {articles && articles.length > 0 && (
            <Text accessibilityRole="header" size="medium" weight="medium" style={styles.title}>
              {t('header')}
            </Text>
          )}
        </View>
      }
      ListEmptyComponent={<Empty loaded={Boolean(articles)} />}
    />
  )
}

const styles = StyleSheet.create({
  page: {paddingBottom: metrics.doubleSpacing},
  title: {paddingHorizontal: metrics.spacing},
  row: {paddingHorizontal: metrics.spacing},
})
