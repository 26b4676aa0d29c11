/*
 * Shows the user's own goals on two tabs, one list for each state, with the number of goals on the
 * tab. Loading and showing are split: useTotal asks for the first page of both lists as soon as
 * Lists mounts, while List draws what the store holds and asks for later pages or a retry. Both go
 * through useLoad, and the result comes back through the selectors, not through the promise. The
 * chosen tab is not kept here: it comes in as section and goes out through onSelect.
 */
import {useCallback, useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {useRecovery} from '@/core/api/recovery'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {hasFailedToStart} from '@/core/store/pagedList'
import {isWeb} from '@/platform/checks'
import {readAccount} from '@/profiles/state/account'
import {FlatList} from '@/ui/List'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {Tab, TabBar} from '@/ui/TabBar'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {getOwnChallenges, getTotal, type ListedStatus} from '../../state/challenge'
import {
  cardTypes,
  challengeListSections,
  challengeStatus,
  DEFAULT_MAXIMUM_INCOMPLETE_CHALLENGES,
} from '../../state/constants'
import {fetchMoreParticipation, refreshParticipation} from '../../state/participation'
import {ChallengeCard} from '../card/ChallengeCard'
import {Empty} from './Empty'
import {ParticipationLevels} from './ParticipationLevels'
import {useBackToDeck} from './useBackToDeck'

const log = logger('app:components:challenges:lists')

const {INCOMPLETE, COMPLETED} = challengeStatus

/**
 * Kept outside the component, so that the list is given the same functions on every render. The
 * data are bare ids: 7 gets the key "challenge-7".
 */
const drawCard = ({item}: {item: number}) => <ChallengeCard id={item} type={cardTypes.MINI} />
const keyOf = (id: number) => `challenge-${id}`

/** How many goals the list may hold. */
function Maximum() {
  const t = useTexts('components.challenges.lists')
  // The fallback applies when the preference is null or undefined, so a limit of 0 would be shown
  // as 0.
  const limit =
    useSelector((state) => readAccount(state, 'preferences')?.['challenges-maximum-allowed-incomplete']) ??
    DEFAULT_MAXIMUM_INCOMPLETE_CHALLENGES
  return (
    <Text size="small" color="darkGrey" align="center" style={styles.maximum}>
      {t(isWeb() ? 'maximumInBrowsers' : 'maximum', {limit})}
    </Text>
  )
}

function useLoad(status: ListedStatus) {
  const dispatch = useDispatch()
  // The callback stays the same while the status does. useTotal relies on this: its effect hangs
  // on the callback, and a new one on each render would load again each time. The catch keeps a
  // refused promise from going unhandled; what the user sees of a failure comes from hasFailed in
  // the store.
  return useCallback(
    (fetch: typeof refreshParticipation) =>
      void dispatch(fetch(status)).catch(() => log(`Failed to load ${status} goals`)),
    [dispatch, status],
  )
}

/** The user's goals in one state. */
function List({status}: {status: ListedStatus}) {
  const load = useLoad(status)
  const list = useSelector((state) => getOwnChallenges(state, status))
  const {order, hasLoaded, isLoading, hasFailed, reason, asked} = list

  const isEmpty = order.length === 0
  // Shown alone when there is nothing to list, or in the footer below goals that did load. A retry
  // starts over if the list never got going, and otherwise goes on with the next page.
  const failure = (
    <LoadFailure
      reason={reason}
      onRetry={() => load(hasFailedToStart(list) ? refreshParticipation : fetchMoreParticipation)}
    />
  )
  // Failure is checked before the spinner, because a first load that failed may leave hasLoaded
  // unset and would then spin for good. A list that loaded and is empty passes both checks and
  // reaches Empty.
  if (isEmpty && hasFailed) return failure
  if (isEmpty && !hasLoaded) return <LoadingSpinner />
  return (
    <FlatList
      padded
      web
      data={order}
      renderItem={drawCard}
      keyExtractor={keyOf}
      // After a failure the user says when to go on.
      onEndReached={() => !hasFailed && load(fetchMoreParticipation)}
      ListEmptyComponent={<Empty status={status} />}
      ListHeaderComponent={status === COMPLETED ? <ParticipationLevels state={status} /> : undefined}
      ListFooterComponent={
        <>
          {hasFailed && failure}
          {isLoading && !isEmpty && asked?.page !== 1 && <LoadingSpinner />}
          {status === INCOMPLETE && !isEmpty && <Maximum />}
        </>
      }
    />
  )
}

/** Loads a list for the number on its tab, whether it shows or not. */
function useTotal(status: ListedStatus, isShown: boolean) {
  const load = useLoad(status)
  const refresh = useCallback(() => load(refreshParticipation), [load])
  // The effect may take refresh as it is, since load returns nothing that React could mistake for
  // a cleanup.
  useEffect(refresh, [refresh])
  const hasFailed = useSelector((state) => getOwnChallenges(state, status).hasFailed === true)
  // The list that shows tells its failure, and tries again by itself.
  useRecovery(hasFailed && !isShown, refresh)
  return useSelector((state) => getTotal(state, status))
}

const {CHALLENGE_INCOMPLETE_LIST, CHALLENGE_COMPLETED_LIST} = challengeListSections

interface ListsProps {
  section?: string
  onSelect: (section: string) => void
}

/** What the user has taken on, and what they have done. */
export function Lists({section, onSelect}: ListsProps) {
  const t = useTexts('components.challenges.lists.tabs')
  // Any other section, a missing one included, opens the list of goals still to do.
  const isCompleted = section === CHALLENGE_COMPLETED_LIST
  useBackToDeck()
  // Both totals are asked for whichever tab is open. Until a count arrives, getTotal gives 0.
  const totalIncomplete = useTotal(INCOMPLETE, !isCompleted)
  const totalCompleted = useTotal(COMPLETED, isCompleted)
  return (
    <View style={styles.lists}>
      <TabBar
        small
        tab={isCompleted ? 1 : 0}
        setActiveTab={(tab) => onSelect(tab === 1 ? CHALLENGE_COMPLETED_LIST : CHALLENGE_INCOMPLETE_LIST)}
      >
        <Tab small content={<List key={INCOMPLETE} status={INCOMPLETE} />}>
          {t('incomplete.pluralise', {count: totalIncomplete})}
        </Tab>
        <Tab small content={<List key={COMPLETED} status={COMPLETED} />}>
          {t('completed.pluralise', {count: totalCompleted})}
        </Tab>
      </TabBar>
    </View>
  )
}

const {spacing, halfSpacing, doubleSpacing} = metrics

const styles = StyleSheet.create({
  lists: {flex: 1, paddingTop: spacing, overflow: 'hidden'},
  maximum: {paddingTop: halfSpacing, marginVertical: doubleSpacing},
})
