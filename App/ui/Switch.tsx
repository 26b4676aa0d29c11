import {Switch as PlatformSwitch, type SwitchProps} from 'react-native'
import {colors} from './theme/colors'

/** Browsers take this colour from a property of their own. */
const thumb = {thumbColor: colors.base.white, activeThumbColor: colors.base.white}

/** Turns something on and off. Its owner keeps how it stands. */
export const Switch = (props: SwitchProps) => (
  <PlatformSwitch trackColor={{false: colors.base.greyMedium, true: colors.core.primary}} {...thumb} {...props} />
)
