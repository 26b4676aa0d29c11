/*
 * Draws a menu item's picture, choosing the active or inactive set by whether the item is
 * selected.
 */
import {isWeb} from '@/platform/checks'
import {Image} from '@/ui/Image'
import {metrics} from '@/ui/theme/metrics'
import {type DrawerIconName, drawerIcons} from './drawerIcons'

interface DrawerIconProps {
  icon: DrawerIconName
  active: boolean
  accessibilityLabel?: string
}

const SIZE = metrics.oneAndAHalfSpacing
/**
 * Only browsers get a fixed width and height; elsewhere isWeb() yields false, and spreading false
 * adds nothing.
 */
const style = {minWidth: SIZE - metrics.eighthSpacing, ...(isWeb() && {width: SIZE, height: SIZE})}

export const DrawerIcon = ({icon, active, accessibilityLabel = ''}: DrawerIconProps) => (
  <Image
    accessible
    accessibilityLabel={accessibilityLabel}
    source={drawerIcons[active ? 'active' : 'inactive'][icon]}
    resizeMode="contain"
    style={style}
  />
)
