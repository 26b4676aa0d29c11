import {useSyncExternalStore} from 'react'
import {createQueue} from '../queue'
import {ActionSheet} from './ActionSheet'
import type {ActionSheetRequest, ShowActionSheet} from './types'

export type {ActionSheetOption, ActionSheetRequest} from './types'

const sheets = createQueue<ActionSheetRequest>()

/** Lets the user choose one of several things to do. */
export const showActionSheet: ShowActionSheet = sheets.add

/** Shows the sheets asked for. Mounted once, beside the app. */
export function ActionSheetHost() {
  const current = useSyncExternalStore(sheets.subscribe, sheets.current)
  return current ? <ActionSheet key={current.id} request={current.value} onDone={sheets.next} /> : null
}
