import {useSyncExternalStore} from 'react'
import {createQueue} from '../queue'
import {AlertDialog, type OpenAlert} from './AlertDialog'
import type {ShowAlert} from './types'

export type {AlertButton} from './types'

const alerts = createQueue<OpenAlert>()

/** Tells or asks the user something, over whatever is on screen. Only the parts given are shown. */
export const alert: ShowAlert = (title, message, buttons = []) => alerts.add({title, message, buttons})

/** Shows the alerts one after another. Mounted once, beside the app. */
export function AlertHost() {
  const current = useSyncExternalStore(alerts.subscribe, alerts.current)
  return current ? <AlertDialog key={current.id} alert={current.value} onDone={alerts.next} /> : null
}
