import {hasIOSNotch, isAndroid, isIOS} from '@/platform/checks'
import {frozen} from './frozen'
import {namedColors as colors} from './namedColors'

const TYPEFACE = 'Figtree'

/** Android knows a font by its full name, iOS and the web by its PostScript name. */
const cut = (name: string) => `${TYPEFACE}${isAndroid() ? ' ' : '-'}${name}`

const byNotch = <T>(withNotch: T, withoutNotch: T, elsewhere: T) => {
  if (!isIOS()) return elsewhere
  return hasIOSNotch() ? withNotch : withoutNotch
}

type Shadow = {
  elevation?: number
  shadowColor?: string
  shadowOffset?: {width: number; height: number}
  shadowOpacity?: number
  shadowRadius?: number
}

function shadow(blur: number, opacity: number, elevation: number): Shadow {
  if (isAndroid()) return {elevation}
  if (!isIOS()) return {}
  return {shadowColor: '#000000', shadowOffset: {width: 0, height: 2}, shadowOpacity: opacity, shadowRadius: blur}
}

/** Every size and named colour that the app draws with, in layout points. */
export const metrics = frozen({
  bannerHeight: 102,
  headerHeight: byNotch(98, 73, 54),
  footerHeight: 50,
  browseHeaderHeight: 45,
  articleHeaderHeight: 140,
  iosSearchBarOffset: 100,

  eighthSpacing: 2,
  quarterSpacing: 4,
  halfSpacing: 8,
  threeQuarterSpacing: 12,
  spacing: 16,
  oneAndAHalfSpacing: 24,
  doubleSpacing: 32,
  tripleSpacing: 48,
  quadrupleSpacing: 64,

  button: {smallHeight: 38, mediumHeight: 44, height: 51},
  /** On phones their own bar comes below. */
  bottomNavBar: {height: 76, webHeight: 82, webPaddingBottom: 30},
  checkbox: {height: 18, radius: 2},
  messageComposer: {height: 55},
  input: {height: 36, maxHeight: 122},
  icon: {width: 16},
  loader: {backgroundColor: 'rgba(255,255,255,0.6)', color: '#999999', height: 150},
  widescreen: {maxWidth: 1200, minWidth: 600, height: 800},
  web: {navigationBarHeight: 56},
  letterSpacing: {small: 0.2},

  borderRadius: {xsmall: 3, small: 6, medium: 8, normal: 10, large: 16, xlarge: 20, xxlarge: 23, xxxlarge: 30},
  fontSizes: {
    tiny: 11,
    xsmall: 12,
    small: 14,
    normal: 16,
    medium: 18,
    large: 20,
    xlarge: 24,
    xxlarge: 30,
    xxxlarge: 48,
    gigantic: 80,
  },
  fonts: {family: cut('Regular'), medium: cut('SemiBold'), bold: cut('Bold')},

  colors,
  shadow: {
    default: shadow(7.5, 0.15, 5),
    small: shadow(2, 0.15, 3),
    dark: shadow(2, 0.5, 3),
    /** The margin that cards keep around them for their shadow. */
    spacing: 7,
  },
  filters: {
    active: {background: colors.teal, text: colors.white},
    inactive: {background: colors.paleGrey, text: colors.dark},
  },
})

/** The colours that a text or an area takes by name. */
export type ColorName = {
  [name in keyof typeof colors]: (typeof colors)[name] extends string ? name : never
}[keyof typeof colors]

/** The colour of a name in `metrics.colors`; a name that is not there is transparent. */
export function namedColor(name: string | undefined): string {
  const color = name === undefined ? undefined : (colors as Record<string, unknown>)[name]
  return typeof color === 'string' ? color : colors.transparent
}

export const FLAG_OFFSET = 20
