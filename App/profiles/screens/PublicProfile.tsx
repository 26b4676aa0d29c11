/*
 * Shows somebody's public profile, with their listings or the conversations with them as rows of
 * one list. PublicProfile takes the id from the route, and useProfile decides between the page,
 * the notice that it is gone, a failure and a spinner. Profile holds the open tab and the
 * refreshing, and picks the rows from two lists that exist side by side. The header is set from
 * inside the page, since the name is known only once the user is in the store.
 */
import {useNavigation} from '@react-navigation/native'
import {useLayoutEffect, useState} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {ConversationCard} from '@/conversations/components/ConversationCard'
import {fetchConversations} from '@/conversations/state/fetchConversations'
import {setUser} from '@/conversations/state/filters'
import {addTexts} from '@/core/i18n/i18n'
import {useTexts, useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {ArticleCard} from '@/listing/components/ArticleCard'
import {SceneView} from '@/listing/state/kinds'
import {redirectToBrowse} from '@/navigation/redirects/articles'
import {redirectToConversations} from '@/navigation/redirects/conversations'
import {useParams} from '@/navigation/routeParams'
import {fetchUserImpact} from '@/progress/state/fetchUserImpact'
import {resourceReporter} from '@/reporting/resourceReporter'
import {ReportRoute} from '@/reporting/state/reportTypes'
import {Button} from '@/ui/Button'
import {Divider} from '@/ui/Divider'
import {Gone} from '@/ui/Gone'
import {HeaderButton} from '@/ui/HeaderButton'
import {REPORT_LIGHT} from '@/ui/images'
import {Layout} from '@/ui/Layout'
import {FlatList, styles as listStyles} from '@/ui/List'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {Tab, TabBar} from '@/ui/TabBar'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {PublicProfileArticleFilter} from '../components/profile/PublicProfileArticleFilter'
import {PublicProfileContent} from '../components/profile/PublicProfileContent'
import {type ProfileList, useConversationsWith, useUserArticles} from '../components/profile/useProfileLists'
import publicProfileTexts from '../publicProfileTexts'
import {useProfile} from '../state/useProfile'
import {readUsers} from '../state/users'

// Runs when the module is loaded, and so before a component here asks for one of these texts.
addTexts(publicProfileTexts)

const log = logger('app:scenes:public-profile')

function ReportButton({onPress}: {onPress: () => void}) {
  const t = useTexts('scenes.publicProfile')
  return <HeaderButton icon={REPORT_LIGHT} accessibilityLabel={t('report')} onPress={onPress} />
}

/**
 * The title is worked out at once, while the button is drawn by the header itself and so has to
 * bring its own texts.
 */
export const PublicProfileOptions = (getHeader: () => string, onPress: () => void) => ({
  title: getHeader(),
  headerRight: () => <ReportButton onPress={onPress} />,
})

/** Names the page after its person, as soon as the name is known. */
function useHeader(id: number) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const name = useSelector((state) => readUsers(state, 'items', id, 'firstName'))
  // Runs again when the name arrives or changes, so both the title and the report carry the latest
  // one. Until then the title is the default and the report has only the id. As a layout effect it
  // sets the header before the screen is painted.
  useLayoutEffect(() => {
    const getHeader = () => (name ? t('scenes.publicProfile.header', {name}) : t('scenes.publicProfile.headerDefault'))
    const reportUser = () => dispatch(resourceReporter(ReportRoute.USER, {id, name}, t))
    navigation.setOptions(PublicProfileOptions(getHeader, reportUser))
  }, [id, name, dispatch, navigation, t])
}

/**
 * Stands outside the component, so the list gets the same function on each render.
 */
const drawArticle = ({item}: {item: number}) => (
  <View style={styles.row}>
    <ArticleCard id={item} showAvatar={false} />
  </View>
)
const drawConversation = ({item}: {item: number}) => (
  <View style={styles.row}>
    <ConversationCard id={item} />
  </View>
)

/** Which rows stand below the profile. */
const TABS = [
  {drawRow: drawArticle, keyOf: (id: number) => `user-article-${id}`},
  {drawRow: drawConversation, keyOf: (id: number) => `conversation-${id}`},
] as const

/** Stands in place of rows that have not arrived, could not, or are not there. */
function NoRows({list, text}: {list: ProfileList; text: string}) {
  const {height} = useWindowDimensions()
  // The failure is asked for first, so it wins over missing ids and over an empty list. Missing
  // ids mean that the rows are still to come, and only an empty array leads to the text below.
  if (list.failure) return <LoadFailure reason={list.failure} onRetry={list.reload} />
  // The page stays as long as it was, or it would jump up and down again between two filters.
  if (!list.ids)
    return (
      <View style={[styles.nothing, {minHeight: height}]}>
        <LoadingSpinner />
      </View>
    )
  return (
    <Text align="center" color="grey" style={styles.nothing}>
      {text}
    </Text>
  )
}

/** Leads to the inbox, narrowed down to this person. */
function AllConversations({userId}: {userId: number}) {
  const t = useTexts('components.userConversationList')
  const dispatch = useDispatch()
  // The filter has to be set before the fetch, which is not told whose conversations are wanted.
  // The fetch is not awaited, so the inbox opens at once, and it needs its own catch because the
  // surrounding one would miss a later rejection. If setting the filter fails, the inbox stays
  // closed.
  const open = async () => {
    try {
      await dispatch(setUser(userId))
      dispatch(fetchConversations()).catch((failure) => log('Failed to load the conversations', failure))
      redirectToConversations()
    } catch (failure) {
      log('Failed to open the conversations', failure)
    }
  }
  return (
    <>
      <Divider vertical />
      <Button variant="secondary" alignSelf="center" onPress={open}>
        {t('viewMore')}
      </Button>
    </>
  )
}

interface ProfileProps {
  id: number
  name: string
  reload: () => Promise<void>
}

function Profile({id, name, reload}: ProfileProps) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const [tab, setTab] = useState(0)
  const [isRefreshing, setIsRefreshing] = useState(false)
  // Both hooks run whichever tab is open, as hooks may not depend on a condition. Changing the tab
  // only chooses between their results.
  const articles = useUserArticles(id)
  const conversations = useConversationsWith(id)
  // The keys differ by tab: the id 5 becomes user-article-5 in the first and conversation-5 in the
  // second, so rows of the two kinds are not taken for each other.
  const {drawRow, keyOf} = TABS[tab === 0 ? 0 : 1]
  const list = tab === 0 ? articles : conversations
  // Ids that have not arrived become an empty list, which makes the list draw NoRows. That one
  // looks at the original value to tell waiting from empty.
  const ids = list.ids ?? []

  // Tapping the tab that is already open leaves the filter as it was.
  const choose = (next: number) => {
    // The listings begin with all of them each time.
    if (next !== tab) articles.setSceneView(SceneView.ARTICLE_FILTER_ALL)
    setTab(next)
  }
  const refresh = async () => {
    setIsRefreshing(true)
    // All four requests start together. Waiting until they are settled, rather than for the first
    // failure, keeps the spinner until the last one is done and then takes it away, even if some
    // were rejected.
    const requests = [reload(), articles.reload(), conversations.reload(), dispatch(fetchUserImpact(id))]
    await Promise.allSettled(requests)
    setIsRefreshing(false)
  }

  const empty =
    tab === 0 ? t('components.userArticleList.noResults', {name}) : t('components.userConversationList.noResults')
  return (
    <Layout.Full>
      <FlatList
        contentContainerStyle={[listStyles.web, styles.page]}
        data={ids}
        renderItem={drawRow}
        keyExtractor={keyOf}
        refreshing={isRefreshing}
        onRefresh={refresh}
        ListHeaderComponent={
          <View>
            <PublicProfileContent id={id} name={name} />
            <TabBar setActiveTab={choose}>
              <Tab
                icon="free"
                content={<PublicProfileArticleFilter sceneView={articles.sceneView} onChange={articles.setSceneView} />}
              >
                {t('scenes.publicProfile.tab.all')}
              </Tab>
              <Tab icon="conversations">{t('scenes.publicProfile.tab.conversations')}</Tab>
            </TabBar>
          </View>
        }
        ListEmptyComponent={<NoRows list={list} text={empty} />}
        ListFooterComponent={tab === 1 && ids.length > 0 ? <AllConversations userId={id} /> : undefined}
      />
    </Layout.Full>
  )
}

function GoneProfile() {
  const t = useTexts('scenes.publicProfile.gone')
  const dispatch = useDispatch()
  const navigation = useNavigation()
  // New options are merged with the earlier ones, so this touches headerRight and leaves the
  // title.
  useLayoutEffect(() => navigation.setOptions({headerRight: undefined}), [navigation])
  return (
    <Gone title={t('title')} button={t('button')} onPress={() => dispatch(redirectToBrowse())}>
      {t('body')}
    </Gone>
  )
}

/** The page on which people decide whether to trust somebody. */
export function PublicProfile() {
  const {id} = useParams('PublicProfile')
  const {user, isGone, failure, load} = useProfile(id)
  // Has to stand above the returns below, since hooks must run in the same order on each render.
  useHeader(id)

  // Gone comes first, even if the user is still in the store. A known user comes before a failure,
  // so a reload that fails does not take the page away.
  if (isGone) return <GoneProfile />
  if (user) return <Profile id={id} name={user.firstName ?? ''} reload={load} />
  return <Layout.Center>{failure ? <LoadFailure reason={failure} onRetry={load} /> : <LoadingSpinner />}</Layout.Center>
}

const {spacing, halfSpacing, doubleSpacing, shadow} = metrics

/**
 * The negative margin below a row draws the next one up by half a spacing.
 */
const styles = StyleSheet.create({
  // Cards have a margin for their shadow, and keep more room above them than beside them.
  row: {marginHorizontal: spacing - shadow.spacing, marginBottom: -halfSpacing},
  page: {paddingBottom: doubleSpacing},
  nothing: {paddingVertical: doubleSpacing, paddingHorizontal: spacing},
})
