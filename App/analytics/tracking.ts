import {reader} from '@/core/store/records'

interface TrackingSlice {
  userId: number | null
  /** What the last campaign link said of itself. */
  dynamicLinkAttributes: Readonly<Record<string, unknown>>
}

export const readTracking = reader<TrackingSlice>()('tracking')
