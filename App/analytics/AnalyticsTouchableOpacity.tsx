/*
 * Applies withAnalytics to TouchableOpacity on import, giving one shared component.
 */
import {TouchableOpacity} from 'react-native'
import {withAnalytics} from './withAnalytics'

export const AnalyticsTouchableOpacity = withAnalytics(TouchableOpacity)
