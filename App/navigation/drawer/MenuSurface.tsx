import {type DrawerContentComponentProps, useDrawerStatus} from '@react-navigation/drawer'
import type {ReactNode} from 'react'
import {View} from 'react-native'

type Navigation = DrawerContentComponentProps['navigation']

/** Whether the menu is open, and what closes it. */
export const useMenu = (navigation: Navigation) => ({
  isOpen: useDrawerStatus() === 'open',
  close: () => navigation.closeDrawer(),
})

interface MenuSurfaceProps {
  isOpen: boolean
  close: () => void
  children: ReactNode
}

const style = {flex: 1}

/** What the menu lies on: here that is the drawer itself. */
export const MenuSurface = ({children}: MenuSurfaceProps) => <View style={style}>{children}</View>
