import {View} from 'react-native'
import type {RefreshControl as Control} from './types'

export const RefreshControl: Control = ({children, style}) => <View style={style}>{children}</View>
