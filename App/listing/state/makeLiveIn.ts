import {MILLISECONDS_IN_MINUTE} from '@/core/format/time'
import type {Moment} from '@/core/format/timeAgo'

/** The minutes until a listing goes live, a begun one counted whole; 0 once it has. */
export const getLiveInTime = (lastListed: Moment) =>
  Math.max(0, Math.ceil((new Date(lastListed).getTime() - Date.now()) / MILLISECONDS_IN_MINUTE))

const STEP = 5

/** The delay to show for a listing that goes live later: the minutes left in steps of 5, or else the chosen delay. */
export function getDelay(lastListed?: Moment | null, delay: number | string = 0) {
  const minutes = lastListed ? getLiveInTime(lastListed) : 0
  return minutes > 0 ? Math.ceil(minutes / STEP) * STEP : Math.ceil(Number(delay))
}

/** The moment so many minutes from now. */
export const getLastListedDateString = (minutes: number) =>
  new Date(Date.now() + minutes * MILLISECONDS_IN_MINUTE).toISOString()
