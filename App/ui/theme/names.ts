import {frozen} from './frozen'

/** The names through which components take a place, a text style or an accessibility role. */

export const placements = frozen({
  TOP: 'top',
  LEFT: 'left',
  BOTTOM: 'bottom',
  RIGHT: 'right',
  CENTER: 'center',
  TOP_LEFT: 'topLeft',
  BOTTOM_RIGHT: 'bottomRight',
  BOTTOM_LEFT: 'bottomLeft',
})
export const {TOP, LEFT, BOTTOM, RIGHT, CENTER, TOP_LEFT, BOTTOM_RIGHT, BOTTOM_LEFT} = placements
export type Placement = (typeof placements)[keyof typeof placements]

/** Each value is a key of `metrics.colors`. */
export const fontColors = frozen({
  DARK: 'dark',
  BLACK: 'black',
  DARK_GREY: 'darkGrey',
  PINK: 'pink',
  PURPLE: 'purple',
  TEAL: 'teal',
  WHITE: 'white',
  GREY: 'grey',
  RED: 'red',
  GOLDEN: 'golden',
  DARK_GOLDEN: 'darkGolden',
  COIN_GOLD: 'coinGold',
  LIGHT_GREY: 'lightGrey',
  GREEN: 'green',
  LIGHT_PURPLE: 'lightPurple',
  MAGENTA: 'magenta',
  ORANGE: 'orange',
  ERROR_RED: 'errorRed',
})
export const {TEAL, LIGHT_GREY} = fontColors
export type FontColor = (typeof fontColors)[keyof typeof fontColors]

/** Each value is a key of `metrics.fonts`: a weight is a cut of the typeface, never a number. */
export const fontWeights = frozen({
  FAMILY: 'family',
  MEDIUM: 'medium',
  BOLD: 'bold',
})
export type FontWeight = (typeof fontWeights)[keyof typeof fontWeights]

/** Each value is a key of `metrics.fontSizes`. */
export const textSizes = frozen({
  TINY: 'tiny',
  XSMALL: 'xsmall',
  SMALL: 'small',
  NORMAL: 'normal',
  MEDIUM: 'medium',
  LARGE: 'large',
  XLARGE: 'xlarge',
  XXLARGE: 'xxlarge',
  XXXLARGE: 'xxxlarge',
  GIGANTIC: 'gigantic',
})
export type TextSize = (typeof textSizes)[keyof typeof textSizes]

/** Also spoken after a field's label ("E-mail textbox"), so some of these are no role of the platform. */
export const accessibilityRoles = frozen({
  BUTTON: 'button',
  CHECKBOX: 'checkbox',
  LINK: 'link',
  TEXT: 'text',
  TEXTBOX: 'textbox',
  IMAGE: 'image',
  IMAGEBUTTON: 'imagebutton',
  RADIO: 'radio',
  SEARCH: 'search',
  SWITCH: 'switch',
})
