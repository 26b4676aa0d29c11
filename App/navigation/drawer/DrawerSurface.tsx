import type {ReactNode} from 'react'
import {View} from 'react-native'

interface DrawerSurfaceProps {
  isOpen: boolean
  children: ReactNode
}

const style = {flex: 1}

export const DrawerSurface = ({children}: DrawerSurfaceProps) => <View style={style}>{children}</View>
