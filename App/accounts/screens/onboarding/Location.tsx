/*
 * Lets somebody pick their home on a map and carries the choice through to the next step. The hook
 * takes the starting point of the map from the home in the store and returns a save handler that
 * runs inside the account form's submit. The form's loading and banner then drive the loader over
 * the map and the failure text above it.
 */
import {StatusBar, StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {SetLocation} from '@/discovery/map/SetLocation'
import {fetchArticles} from '@/discovery/state/fetchArticles'
import {firstLocation} from '@/discovery/state/firstLocation'
import {SceneView} from '@/listing/state/kinds'
import type {Coordinate} from '@/platform/map/types'
import {getHome} from '@/profiles/state/account'
import {setNotificationLocation} from '@/profiles/state/setNotificationLocation'
import {Layout} from '@/ui/Layout'
import {SafeArea} from '@/ui/SafeArea'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {FailureText} from '../../components/FailureText'
import {Loader} from '../../components/Loader'
import {Header} from '../../components/onboardingText'
import {leaveLocationStep} from '../../state/leaveLocationStep'
import {useAccountForm} from '../../state/useAccountForm'

const log = logger('app:scenes:onboarding:user-location')

function useHomeLocation() {
  const dispatch = useDispatch()
  const home = useSelector((state) => getHome(state))
  const {loading, banner, submit} = useAccountForm({})

  const setLocation = ({latitude, longitude}: Coordinate) =>
    submit(async () => {
      // Awaited, so a rejection here skips both the request for articles and the leaving of the
      // step.
      await dispatch(setNotificationLocation(latitude, longitude))
      // Not awaited, so a slow list of articles does not hold anybody on this step. It needs a
      // catch of its own: submit waits only for the outer function, and a rejection here would
      // otherwise go unhandled.
      dispatch(fetchArticles({sceneView: SceneView.BROWSE_FREE_FOOD})).catch(() => log('Failed to load free food'))
      await leaveLocationStep()
    })
  return {start: firstLocation(home), loading, banner, setLocation}
}

/** Asks new people where they live. */
export function Location() {
  const t = useTexts('scenes.onboarding.location')
  const {start, loading, banner, setLocation} = useHomeLocation()
  return (
    <SafeArea>
      <StatusBar hidden />
      <Layout.MaxWidth mobile padded>
        <Header size="xlarge" weight="medium">
          {t('header')}
        </Header>
        <Text>{t('body')}</Text>
        <FailureText text={banner} />
      </Layout.MaxWidth>
      <View style={styles.map}>
        <SetLocation initialRegion={start} onSetLocation={setLocation} />
        <Loader visible={loading} />
      </View>
    </SafeArea>
  )
}

const styles = StyleSheet.create({map: {flex: 1, marginTop: metrics.halfSpacing}})
