/*
 * Wraps React Native's Pressable in withAnalytics once, when the module loads.
 */
import {Pressable} from 'react-native'
import {withAnalytics} from './withAnalytics'

export const AnalyticsPressable = withAnalytics(Pressable)
