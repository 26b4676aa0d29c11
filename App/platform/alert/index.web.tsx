import {useSyncExternalStore} from 'react'
import {AlertDialog} from './AlertDialog'
import {alerts} from './alerts'
import type {ShowAlert} from './types'

export type {AlertButton} from './types'

/** Tells or asks the user something, over whatever is on screen. Only the parts given are shown. */
export const alert: ShowAlert = (title, message, buttons = []) => alerts.add({title, message, buttons})

/** Shows the alerts one after another. Mounted once, beside the app. */
export function AlertHost() {
  const current = useSyncExternalStore(alerts.subscribe, alerts.current)
  return current ? <AlertDialog key={current.id} alert={current} onDone={alerts.next} /> : null
}
