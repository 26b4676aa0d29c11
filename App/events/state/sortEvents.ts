import type {EventCardItem} from './eventCards'
import {OCCURRENCE_STATUS} from './records'

const isActive = ({status}: EventCardItem) => status === OCCURRENCE_STATUS.ACTIVE

/** Those that take place first, and of each kind the newest. */
export const sortEvents = (events: readonly EventCardItem[]) =>
  [...events].sort(
    (a, b) => Number(isActive(b)) - Number(isActive(a)) || Date.parse(b.createdAt) - Date.parse(a.createdAt),
  )
