/*
 * Shows one goal with its helps, shops, further reading and similar goals, and below them the
 * button for the next step. ChallengeDetail takes the id from the route and picks between the
 * page, a notice that the goal is gone, a failure and a spinner. ChallengePage then draws what is
 * there at once, while useWhole fetches the rest if the record is partial. NextStep follows the
 * user's standing on its own, so the button changes when the standing in the store does, without
 * the page being loaded again.
 */
import {useNavigation} from '@react-navigation/native'
import type {StackNavigationOptions} from '@react-navigation/stack'
import {useEffect, useLayoutEffect} from 'react'
import {StyleSheet} from 'react-native'
import {addTexts} from '@/core/i18n/i18n'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {RequestBar} from '@/listing/components/details/RequestBar'
import {hideShadowNavigationOptions} from '@/navigation/headerOptions'
import {redirectToChallengeConfirm, redirectToChallengesStack} from '@/navigation/redirects/challenges'
import {useParams} from '@/navigation/routeParams'
import {Button} from '@/ui/Button'
import {Gone} from '@/ui/Gone'
import {Layout} from '@/ui/Layout'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {SafeArea} from '@/ui/SafeArea'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {DetailChallengeCard} from '../components/card/DetailChallengeCard'
import {LimitModal} from '../components/deck/LimitModal'
import {AffiliateLinks} from '../components/detail/AffiliateLinks'
import {ChallengeHelps} from '../components/detail/ChallengeHelps'
import {DetailHeader} from '../components/detail/DetailHeader'
import {FindOutMore} from '../components/detail/FindOutMore'
import {SimilarChallenges} from '../components/detail/SimilarChallenges'
import detailTexts from '../detailTexts'
import type {Challenge} from '../state/challenge'
import {challengeStatus} from '../state/constants'
import {fetchChallenge} from '../state/fetchChallenges'
import {useChallenge} from '../state/useChallenge'
import {useChallengeActions} from '../state/useChallengeActions'
import {useStanding} from '../state/useStanding'

addTexts(detailTexts)

/** The header runs on into the coloured band below it. */
export const ChallengeDetailOptions = (backgroundColor: string): StackNavigationOptions => ({
  headerStyle: [hideShadowNavigationOptions.headerStyle, {backgroundColor}],
})

/** The way on: from the offer to the to-do list, and from there to the points. */
function NextStep({id}: {id: number}) {
  const t = useTexts('scenes.challengeDetail')
  // Absent when the user has not taken the goal on, in which case the button to take it on is
  // shown. Taking it on turns the standing to incomplete and swaps the button; a completed goal
  // has no next step and no bar. The two buttons have different keys, so React mounts a new one
  // instead of reusing the first with its state.
  const {status} = useStanding(id)
  const {handleParticipate, isJoining} = useChallengeActions({id})
  if (status === challengeStatus.COMPLETED) return null
  return (
    <RequestBar>
      <Layout.MaxWidth mobile>
        {status === challengeStatus.INCOMPLETE ? (
          <Button key="complete" onPress={() => redirectToChallengeConfirm(id)}>
            {t('complete')}
          </Button>
        ) : (
          <Button key="participate" disabled={isJoining} onPress={handleParticipate}>
            {t('participate')}
          </Button>
        )}
      </Layout.MaxWidth>
    </RequestBar>
  )
}

/** Challenges that came along with others may lack what belongs to them. */
function useWhole({id, helps}: Challenge) {
  const dispatch = useDispatch()
  // Undefined means that helps were never sent. An empty array means that the goal has none, and
  // counts as whole; testing the length instead would fetch such a goal without need.
  const isPartial = helps === undefined
  // Runs again when the id or isPartial changes, so a fetch that fails is not repeated while the
  // page stays open on the same goal.
  useEffect(() => {
    // What is there can be read all the same.
    if (isPartial) dispatch(fetchChallenge(id)).catch(() => undefined)
  }, [dispatch, id, isPartial])
}

function ChallengePage({challenge}: {challenge: Challenge}) {
  useWhole(challenge)
  return (
    <SafeArea>
      <Layout.Scroll style={styles.page}>
        <DetailHeader challenge={challenge} />
        <Layout.MaxWidth mobile style={styles.column}>
          <DetailChallengeCard challenge={challenge} />
          <ChallengeHelps challenge={challenge} />
          <AffiliateLinks challenge={challenge} />
          <FindOutMore challenge={challenge} />
          <SimilarChallenges challenge={challenge} />
        </Layout.MaxWidth>
      </Layout.Scroll>
      <NextStep id={challenge.id} />
      <LimitModal />
    </SafeArea>
  )
}

/** One goal in full. */
export function ChallengeDetail() {
  const {id} = useParams('ChallengeDetail')
  const t = useTexts('scenes.challengeDetail.gone')
  const navigation = useNavigation()
  const {challenge, isGone, failure, load} = useChallenge(id)
  // White stands in until the goal's own colour is known. The effect below hangs on the colour and
  // sets the header again when it changes.
  const colour = challenge?.display?.colour ?? colors.base.white
  // A layout effect runs before the screen is painted, which keeps the header from showing a
  // moment in the old colour.
  useLayoutEffect(() => navigation.setOptions(ChallengeDetailOptions(colour)), [navigation, colour])

  // A goal that is at hand comes first, even if loading it has failed since. The notice and the
  // failure are for when there is nothing to show.
  if (challenge) return <ChallengePage challenge={challenge} />
  if (isGone)
    return (
      <Gone title={t('title')} button={t('button')} onPress={() => redirectToChallengesStack()}>
        {t('body')}
      </Gone>
    )
  return <Layout.Center>{failure ? <LoadFailure reason={failure} onRetry={load} /> : <LoadingSpinner />}</Layout.Center>
}

const styles = StyleSheet.create({
  page: {flex: 1},
  column: {padding: metrics.spacing, paddingBottom: metrics.doubleSpacing},
})
