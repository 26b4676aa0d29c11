import {reader} from '@/core/store/records'

export interface Badge {
  id: number
  earned?: {
    /** What its owner may tell friends. */
    socialShareContent?: string
  }
}

export const readBadges = reader<{items: Record<string, Badge>}>()('badges')
