import {MILLISECONDS_IN_MINUTE} from '@/core/format/time'
import type {Moment} from '@/core/format/timeAgo'

/** The minutes until a listing goes live, a begun one counted whole; 0 once it has. */
export const getLiveInTime = (lastListed: Moment) =>
  Math.max(0, Math.ceil((new Date(lastListed).getTime() - Date.now()) / MILLISECONDS_IN_MINUTE))
