import {useSelector} from '@/core/store/hooks'
import type {RootState} from '@/core/store/types'
import {readAccount} from '@/profiles/state/account'

const DEFAULT_LIMIT = 200

function getHardCapLimit(state: RootState) {
  const limit = readAccount(state, 'usage_limits', 'articles', 'pickups')?.supporter_request_limit
  return Number.isInteger(limit) ? Number(limit) : DEFAULT_LIMIT
}

/** How many free listings somebody may pick up in four weeks. */
export const usePickupQuotaCaps = () => ({hardCapLimit: useSelector(getHardCapLimit)})
