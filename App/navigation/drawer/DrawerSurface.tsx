import {Fragment, type ReactNode} from 'react'
import {View} from 'react-native'

interface DrawerSurfaceProps {
  isOpen: boolean
  children: ReactNode
}

const style = {flex: 1}

/** Phones keep what the open menu covers out of reach by themselves. */
export const BelowDrawer = Fragment

export const DrawerSurface = ({children}: DrawerSurfaceProps) => <View style={style}>{children}</View>
