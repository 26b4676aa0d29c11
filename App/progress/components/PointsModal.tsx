/*
 * Shows the explanation of points as a modal whose visibility lives in the store. Any component
 * can open it by dispatching, and closing dispatches too, so nothing is kept in local state. The
 * calculators are requested when the component mounts, and the modal appears only when it has been
 * asked for and they are there.
 */
import {useEffect} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {readPreferences} from '@/core/store/preferences'
import {Modal} from '@/ui/Modal'
import {SLIDE} from '@/ui/success/animationTypes'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {fetchPointsCalculators} from '../state/fetchPointsCalculators'
import {selectHasPointsCalculators, selectPointsCalculators} from '../state/pointsCalculators'
import {PointsBreakdown} from './PointsBreakdown'

const log = logger('app:components:levels:pointsModal')

/** Explains what karma points are and how to earn them. */
export function PointsModal() {
  const dispatch = useDispatch()
  const isAsked = useSelector((state) => readPreferences(state, 'pointsModal', 'visible'))
  const hasLoaded = useSelector(selectHasPointsCalculators)

  // Runs on mount and not on opening, so the calculators may already be there by the time the user
  // asks. A failure is only logged.
  useEffect(() => {
    dispatch(fetchPointsCalculators()).catch((failure) => log('Error fetching points calculators', failure))
  }, [dispatch])

  // If the modal is asked for too early, nothing shows at first, and it appears by itself once the
  // calculators arrive. This return has to stay below the hooks, which must run on every render.
  if (!isAsked || !hasLoaded) return null
  return <Explanation close={() => dispatch({type: ACTION_TYPES.POINTS_MODAL_CLOSE})} />
}

/**
 * Mounted only while the modal is shown, so the groups are not selected from the store before
 * that.
 */
function Explanation({close}: {close: () => void}) {
  const t = useTexts('components.levels.pointsModal')
  const groups = useSelector(selectPointsCalculators)
  return (
    <Modal visible showCloseButton backgroundColor="white" animationType={SLIDE} onRequestClose={close}>
      <ScrollView>
        <View style={styles.card}>
          <Text size="medium" weight="bold" paragraph>
            {t('whatTitle')}
          </Text>
          <Text paragraph>{t('whatDescriptionOne')}</Text>
          <Text paragraph>{t('whatDescriptionTwo')}</Text>
          <Text size="medium" weight="bold" paragraph>
            {t('howTitle')}
          </Text>
          <Text>{t('howDescription')}</Text>
          <PointsBreakdown groups={groups} />
        </View>
      </ScrollView>
    </Modal>
  )
}

/**
 * Fills a narrow screen and stops at a width of 600, centred, on wider ones.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    paddingTop: metrics.quadrupleSpacing,
    paddingHorizontal: metrics.oneAndAHalfSpacing,
    paddingBottom: metrics.doubleSpacing,
  },
})
