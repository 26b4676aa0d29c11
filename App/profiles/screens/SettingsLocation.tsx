import {useIsFocused} from '@react-navigation/native'
import {useRef, useState} from 'react'
import {View} from 'react-native'
import {Loader} from '@/accounts/components/Loader'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {readPreferences} from '@/core/store/preferences'
import type {Thunk} from '@/core/store/types'
import {tellFailure} from '@/core/tellFailure'
import {readForm} from '@/creation/state/form'
import {setArticlePickupLocation} from '@/creation/state/pickupLocation'
import {SetLocation} from '@/discovery/map/SetLocation'
import {fetchArticles} from '@/discovery/state/fetchArticles'
import {firstLocation} from '@/discovery/state/firstLocation'
import type {Coordinate} from '@/platform/map/types'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {useReturnToBrowse} from '../components/settings/useReturnToBrowse'
import {getHome} from '../state/account'
import {setNotificationLocation} from '../state/setNotificationLocation'

const log = logger('app:scenes:settings-location')

/** Listings around the new home, the nearby ones first. Their list tells by itself when they cannot be loaded. */
const loadListings = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const sceneView = readPreferences(getState(), 'browse', 'activeSceneView')
  try {
    await dispatch(fetchArticles({sceneView}))
    await dispatch(fetchArticles({sceneView, further: true}))
  } catch (failure) {
    log('Failed to load the listings', failure)
  }
}

const moveHome =
  ({latitude, longitude}: Coordinate, onMoved: () => void): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(setNotificationLocation(latitude, longitude, true, true))
    await dispatch(loadListings())
    onMoved()
    // A stored listing stays where it is.
    if (!readForm(getState(), 'id')) await dispatch(setArticlePickupLocation(latitude, longitude))
  }

/** Where the user lives, which is what the lists are sorted around. */
export function SettingsLocation() {
  const dispatch = useDispatch()
  const returnToBrowse = useReturnToBrowse()
  const home = firstLocation(useSelector(getHome))
  const [isSaving, setIsSaving] = useState(false)
  // The map must not start again as soon as the new home is saved: the user is about to leave it.
  const start = useRef(home)
  if (!isSaving) start.current = home
  const setLocation = useOneAtATime(async (point: Coordinate) => {
    setIsSaving(true)
    await dispatch(moveHome(point, returnToBrowse)).catch(tellFailure)
    setIsSaving(false)
  })
  // Whoever turned back finds the pin at home the next time, not where they last tried it.
  if (!useIsFocused()) return null
  return (
    <View style={{flex: 1}}>
      <SetLocation
        key={`${start.current.latitude} ${start.current.longitude}`}
        initialRegion={start.current}
        onSetLocation={setLocation}
      />
      <Loader visible={isSaving} />
    </View>
  )
}
