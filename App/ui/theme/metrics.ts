import {hasIOSNotch, isAndroid, isIOS} from '@/platform/checks'
import {colors as palette} from './colors'
import {frozen} from './frozen'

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

const colors = frozen({
  black: '#000000',
  white: '#FFFFFF',
  transparent: 'rgba(0,0,0,0)',
  offWhite: '#F9F9F9',
  paleGrey: '#F4F4F4',
  grey: '#6F6F6F',
  green: '#4CD964',
  paleGreen: '#D8E7D6',
  darkGrey: '#474747',
  lightGrey: '#B7B7B7',
  lighterGrey: '#E3E3E3',
  blue: '#3c50c1',
  dark: '#252525',
  golden: '#C79B00',
  coinGold: '#f5a623',
  orange: '#FEECE5',
  teal: '#00A69C',
  tealHighlight: '#8AD6D1',
  pink: '#BB4291',
  palePink: '#FFD0EC',
  lightPink: '#FF96DA',
  lighterPink: '#BB429133',
  pinkHighlight: '#FFBBE7',
  palePurple: '#F8ECF4',
  magenta: '#E281EC',
  lightPurple: '#92A4FC',
  purple: '#722758',
  yellow: '#EBC12F',
  red: '#FF524E',
  paleGolden: '#fbf3d5',
  paleOrange: '#FFF4ED',
  errorRed: palette.system.errorBackground,
  backdrop: {
    darker: 'rgba(0,0,0,0.85)',
    dark: 'rgba(0,0,0,0.8)',
    normal: 'rgba(0,0,0,0.7)',
    light: 'rgba(0,0,0,0.65)',
  },
  levelFonts: {
    red: '#d80000',
    orange: '#a34e00',
    yellow: '#7a6900',
    green: '#026430',
    blue: '#0054af',
    indigo: '#070563',
    violet: '#8c00a0',
    pink: '#a6005a',
    rainbow: '#000000',
  },
  levelBackgrounds: {
    red: '#ffe6e6',
    orange: '#ffdec0',
    yellow: '#fbf1b3',
    green: '#b3d8c4',
    blue: '#b3d1f1',
    indigo: '#b5b4d0',
    violet: '#e8b3ef',
    pink: '#feb3db',
    rainbow: '#F9F9F9',
  },
})

/** Every size and named colour that the app draws with, in layout points. */
export const metrics = frozen({
  bannerHeight: 102,
  headerHeight: byNotch(98, 73, 54),
  tabBarHeight: byNotch(83, 49, 49),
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
  bottomNavBar: {
    marginBottom: -30,
    iOSHeight: 110,
    androidHeight: 82,
    iOSPaddingBottom: 30,
    androidPaddingBottom: 10,
  },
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

/** What an iOS device with a notch needs above the top banner and the keyboard. */
export const IPHONE_X_OFFSET = 20

export const FLAG_OFFSET = 20
