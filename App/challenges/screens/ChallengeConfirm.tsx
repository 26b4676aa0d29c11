/*
 * Has the user confirm with a swipe that a goal is done. The standing from useStanding decides
 * what shows: a goal on the to-do list gets ConfirmView, any other settled standing leads to the
 * detail screen, and until then there is a spinner or a failure with a retry. In ConfirmView a
 * successful swipe plays the animation, and it is the end of the animation, not the swipe, that
 * calls claim. From there the goal's id is handed on to the claim modal, the completed list and
 * the success modal.
 */
import {StackActions, useNavigation} from '@react-navigation/native'
import {useEffect, useRef, useState} from 'react'
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {addTexts} from '@/core/i18n/i18n'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {redirectToChallengesLists} from '@/navigation/redirects/challenges'
import {redirectToSuccessModal} from '@/navigation/redirects/modals'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {useParams} from '@/navigation/routeParams'
import {Animation, type AnimationHandle} from '@/platform/animation'
import {WORLD} from '@/ui/animations'
import {Layout} from '@/ui/Layout'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {successModalType} from '@/ui/success/successModalType'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {useIsLow} from '@/ui/useIsLow'
import {useLightStatusBar} from '@/ui/useLightStatusBar'
import {SwipeButton} from '../components/claim/SwipeButton'
import detailTexts from '../detailTexts'
import {showChallengeClaimModal} from '../state/choices'
import {challengeListSections, challengeStatus} from '../state/constants'
import {useStanding} from '../state/useStanding'

// Added on import, so the texts are there before the first render. ChallengeDetail adds the same
// ones, so neither screen needs the other to be loaded first.
addTexts(detailTexts)

/** Leads to what the user has done, and celebrates there. */
function useClaim(id: number) {
  const dispatch = useDispatch()
  return () => {
    // The order counts: the list is opened before the success modal, so that the modal comes up
    // over the completed goals and closing it leaves the user there.
    dispatch(showChallengeClaimModal(id))
    dispatch(redirectToChallengesLists(challengeListSections.CHALLENGE_COMPLETED_LIST))
    dispatch(redirectToSuccessModal({type: successModalType.CHALLENGE_COMPLETE, meta: {id}}))
  }
}

function ConfirmView({claim}: {claim: () => void}) {
  const t = useTexts('scenes.challengeConfirm')
  const navigation = useNavigation()
  const {height} = useWindowDimensions()
  const {bottom} = useSafeAreaInsets()
  const isLow = useIsLow()
  const world = useRef<AnimationHandle>(null)
  // Serves as the key of the swipe button. Going from 1 to 2 makes React drop the old button and
  // mount a fresh one, which can be swiped again.
  const [attempt, setAttempt] = useState(1)
  // The animation is square and sized by the window's height: 700 gives 315, while 900 would give
  // 405 and is held to 360. On a low screen the words stand beside it, so it may take more of the
  // height: 400 gives 280.
  const side = Math.min(height * (isLow ? 0.7 : 0.45), LARGEST_WORLD)

  const finish = (isCancelled: boolean) => {
    // Whoever has gone elsewhere meanwhile is not called back, and may swipe again.
    if (isCancelled || !navigation.isFocused()) setAttempt(attempt + 1)
    else claim()
  }
  return (
    <ScrollView style={styles.screen} contentContainerStyle={[styles.content, isLow && styles.beside]}>
      <Animation
        ref={world}
        source={WORLD}
        autoPlay={false}
        loop={false}
        onAnimationFinish={finish}
        style={[styles.world, {width: side, height: side}]}
      />
      <View style={[styles.words, {paddingBottom: metrics.spacing + bottom}, isLow && styles.wordsBeside]}>
        <Text accessibilityRole="header" size="medium" weight="bold" color="white" align="center" style={styles.text}>
          {t('header')}
        </Text>
        <Text color="white" align="center" style={[styles.text, styles.proverb]}>
          {t('body')}
        </Text>
        <View style={[styles.swipe, isLow && styles.closeSwipe]}>
          <SwipeButton
            key={attempt}
            title={t('button')}
            onSwipeSuccess={() => world.current?.play()}
            onSwipeFail={() => world.current?.reset()}
          />
        </View>
        <Text size="small" color="white" align="center" style={styles.text}>
          {t('footer')}
        </Text>
      </View>
    </ScrollView>
  )
}

/** Asks whether the user has really done a goal. Only one on their to-do list can be claimed. */
export function ChallengeConfirm() {
  const {id} = useParams('ChallengeConfirm')
  const navigation = useNavigation()
  const {status, isAsking, failure, load} = useStanding(id)
  const claim = useClaim(id)
  useLightStatusBar()
  // A known to-do standing wins over a request under way or a failure, so a renewed check does not
  // take the swipe button away.
  const isToDo = status === challengeStatus.INCOMPLETE
  // True once the answer is in and the goal is either completed or not taken on. Without the other
  // two conditions, the user would be sent away while the standing is still unknown.
  const isElsewhere = !isToDo && !isAsking && !failure
  useEffect(() => {
    // Replaces this screen instead of adding to the stack. Otherwise going back would land here
    // and lead straight on again. It runs in an effect because navigating during a render is not
    // allowed.
    if (isElsewhere) navigation.dispatch(StackActions.replace(ROUTE_NAMES.CHALLENGE_DETAIL, {id}))
  }, [isElsewhere, navigation, id])

  if (isToDo) return <ConfirmView claim={claim} />
  return <Layout.Center>{failure ? <LoadFailure reason={failure} onRetry={load} /> : <LoadingSpinner />}</Layout.Center>
}

const LARGEST_WORLD = 360
const {spacing, doubleSpacing, quadrupleSpacing, halfSpacing, widescreen, colors} = metrics

/**
 * The gap in words already puts halfSpacing above the button, so the margin of swipe leaves that
 * much out and the distance comes to quadrupleSpacing.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.blue},
  content: {flexGrow: 1, alignItems: 'center', justifyContent: 'space-between'},
  beside: {flexDirection: 'row', justifyContent: 'center', gap: doubleSpacing},
  world: {marginTop: -spacing},
  words: {
    width: '100%',
    maxWidth: widescreen.minWidth,
    alignItems: 'center',
    gap: halfSpacing,
    padding: spacing,
  },
  wordsBeside: {flex: 1, maxWidth: 420},
  text: {opacity: 0.87},
  proverb: {fontStyle: 'italic'},
  swipe: {width: '100%', maxWidth: 420, marginTop: quadrupleSpacing - halfSpacing},
  closeSwipe: {marginTop: spacing},
})
