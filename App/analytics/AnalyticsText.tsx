/*
 * Wraps the app's own Text, not React Native's, in withAnalytics.
 */
import {Text} from '@/ui/Text'
import {withAnalytics} from './withAnalytics'

export const AnalyticsText = withAnalytics(Text)
