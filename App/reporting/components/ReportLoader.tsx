import {useSyncExternalStore} from 'react'
import {Loader} from '@/accounts/components/Loader'
import {awaited} from '../state/createReport'

/** Covers the app while a report is sent, so that its answer never comes between people and what they are writing. */
export function ReportLoader() {
  const report = useSyncExternalStore(awaited.subscribe, awaited.current)
  return <Loader visible={report !== undefined} />
}
