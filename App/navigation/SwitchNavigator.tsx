import {useEffect, useState} from 'react'
import {Loader} from '@/accounts/components/Loader'
import {Launch} from '@/accounts/screens/Launch'
import {useTranslator} from '@/core/i18n/t'
import {keepTrying} from '@/core/startup/keepTrying'
import {useSelector} from '@/core/store/hooks'
import type {RootState} from '@/core/store/types'
import {isWeb} from '@/platform/checks'
import {AuthenticationGroup} from './authenticationGroup'
import {orangeHeaderNavigationOptions} from './headerOptions'
import {Patient} from './Patient'
import {Stack} from './rootStack'
import {ROUTE_NAMES} from './routeNames'
import {ScreenLayout} from './ScreenLayout'
import {fetchWayIn, GROUP_SCREENS} from './scenes'

type SignedInTree = typeof import('./signedInScreens')

const IDLE = 1000

let loaded: SignedInTree | undefined

/**
 * What only signed-in people see is loaded apart, so that the first page opens fast. It is fetched ahead while they
 * still read that page, so log-in mostly finds it there.
 */
function useSignedInTree(needed: boolean) {
  const [tree, setTree] = useState(loaded)
  useEffect(() => {
    if (tree) return
    const load = async () => {
      loaded = await keepTrying(() => import('./signedInScreens'))
      setTree(loaded)
      if (!needed && isWeb()) fetchWayIn()
    }
    const timer = setTimeout(load, needed ? 0 : IDLE)
    return () => clearTimeout(timer)
  }, [needed, tree])
  return tree
}

/** The root of the screen tree, and its gate: it holds the signed-in screens exactly while there is an access token. */
export function SwitchNavigator() {
  const {t} = useTranslator()
  const signedIn = useSelector((state: RootState) => !!state.authentication.accessToken)
  const [startedSignedIn] = useState(signedIn)
  const tree = useSignedInTree(signedIn)

  // After log-in the last signed-out screen stays until the tree is there; a start while signed in has none to show.
  if (signedIn && !tree && startedSignedIn) {
    return (
      <Patient>
        <Launch />
      </Patient>
    )
  }
  const open = signedIn && tree
  return (
    <>
      <Stack.Navigator screenLayout={ScreenLayout} layout={open ? tree.Frame : undefined}>
        {open ? tree.SignedInScreens(t) : AuthenticationGroup(t)}
        <Stack.Screen
          // The key keeps it from outliving the tree it was opened from.
          navigationKey={open ? 'signed in' : 'signed out'}
          name={ROUTE_NAMES.ENGINEERING_ZONE}
          component={GROUP_SCREENS.EngineeringZone}
          options={{...orangeHeaderNavigationOptions, title: 'Engineering Zone'}}
        />
      </Stack.Navigator>
      <Loader visible={signedIn && !tree} />
    </>
  )
}
