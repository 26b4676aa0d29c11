import NetInfo from '@react-native-community/netinfo'
import type {WatchConnectivity} from './types'

export const watchConnectivity: WatchConnectivity = (listener) =>
  NetInfo.addEventListener(({type, isConnected}) => {
    // Until the system has looked there is no answer; passing that on would greet people with "no connection".
    if (isConnected !== null) listener({type, isConnected})
  })
