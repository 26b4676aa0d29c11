import {useEffect, useState} from 'react'
import {Loader} from '@/accounts/components/Loader'
import {Launch} from '@/accounts/screens/Launch'
import {useTranslator} from '@/core/i18n/t'
import {keepTrying} from '@/core/startup/keepTrying'
import {loadSignedInPart} from '@/core/startup/loadSignedInPart'
import {ACCESS_TOKEN_KEY, storage} from '@/core/storage/storage'
import {useSelector} from '@/core/store/hooks'
import {isWeb} from '@/platform/checks'
import {getAccountId} from '@/profiles/state/account'
import {AuthenticationGroup} from './authenticationGroup'
import {orangeHeaderNavigationOptions} from './headerOptions'
import {onwardRouter} from './onwardRouter'
import {Patient} from './Patient'
import {Stack} from './rootStack'
import {ROUTE_NAMES} from './routeNames'
import {ScreenLayout} from './ScreenLayout'
import {fetchHome, fetchWayIn, GROUP_SCREENS} from './scenes'
import {useAwaitedCode} from './useAwaitedCode'

type SignedInTree = typeof import('./signedInScreens')

const IDLE = 1000
const ACCOUNT_PATIENCE = 3000

let loaded: SignedInTree | undefined

/** The screens read the features' slices as soon as they draw. */
async function fetchTree() {
  const [tree] = await Promise.all([keepTrying(() => import('./signedInScreens')), loadSignedInPart()])
  return tree
}

// A browser that has kept a session needs them in any case, so they load while what it has kept is being read.
if (isWeb() && storage.getString(ACCESS_TOKEN_KEY)) {
  fetchHome()
  fetchTree()
}

/**
 * What only signed-in people see is loaded apart, so that the first page opens fast. It is fetched ahead while they
 * still read that page, so log-in mostly finds it there.
 */
function useSignedInTree(needed: boolean) {
  const [tree, setTree] = useState(loaded)
  useEffect(() => {
    if (tree) return
    const load = async () => {
      if (needed) fetchHome()
      loaded = await fetchTree()
      setTree(loaded)
      if (!needed && isWeb()) fetchWayIn()
    }
    const timer = setTimeout(load, needed ? 0 : IDLE)
    return () => clearTimeout(timer)
  }, [needed, tree])
  return tree
}

/**
 * Whoever still owes a step is sent there once their account is known, so nothing else shows before. Where it does not
 * come, the app opens without it.
 */
function useAccountArrival(signedIn: boolean) {
  const isKnown = useSelector((state) => !!getAccountId(state))
  const [isOver, setIsOver] = useState(signedIn && isKnown)
  useEffect(() => {
    if (!signedIn) return setIsOver(false)
    // Drawing all the screens takes long: a moment later the request for the first listings is on its way meanwhile.
    const timer = setTimeout(setIsOver, isKnown ? 0 : ACCOUNT_PATIENCE, true)
    return () => clearTimeout(timer)
  }, [signedIn, isKnown])
  return isOver
}

/** The root of the screen tree, and its gate: it holds the signed-in screens exactly while there is an access token. */
export function SwitchNavigator() {
  const {t} = useTranslator()
  const signedIn = useSelector((state) => !!state.authentication.accessToken)
  const [startedSignedIn] = useState(signedIn)
  const loadedTree = useSignedInTree(signedIn)
  const accountIsOver = useAccountArrival(signedIn)
  const tree = signedIn && accountIsOver ? loadedTree : undefined

  useAwaitedCode(signedIn && !loadedTree)

  // After log-in the last signed-out screen stays until the tree is there; a start while signed in has none to show.
  if (signedIn && !tree && startedSignedIn) {
    return (
      <Patient>
        <Launch />
      </Patient>
    )
  }
  return (
    <>
      <Stack.Navigator
        screenLayout={ScreenLayout}
        layout={tree?.Frame}
        UNSTABLE_router={isWeb() ? onwardRouter : undefined}
        // Screen readers would otherwise name the screen behind by its route.
        screenOptions={{headerBackAccessibilityLabel: t('navigation.back')}}
      >
        {tree ? tree.SignedInScreens(t) : AuthenticationGroup(t)}
        <Stack.Screen
          // The key keeps it from outliving the tree it was opened from.
          navigationKey={tree ? 'signed in' : 'signed out'}
          name={ROUTE_NAMES.ENGINEERING_ZONE}
          component={GROUP_SCREENS.EngineeringZone}
          options={{...orangeHeaderNavigationOptions, title: 'Engineering Zone'}}
        />
      </Stack.Navigator>
      <Loader visible={signedIn && !tree} />
    </>
  )
}
