import {useEffect} from 'react'
import {onBackPress} from '@/platform/backHandler'

/** Android's back button does nothing while this screen is there: it cannot be skipped. */
export function useLockedBackButton() {
  useEffect(() => onBackPress(() => true), [])
}
