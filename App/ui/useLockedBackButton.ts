import {useFocusEffect} from '@react-navigation/native'
import {useCallback} from 'react'
import {onBackPress} from '@/platform/backHandler'

/** The back button does nothing while this screen is in front: it cannot be skipped. */
export const useLockedBackButton = () => useFocusEffect(useCallback(() => onBackPress(() => true), []))
