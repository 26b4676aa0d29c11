/*
 * Holds the values for a button's look, size and alignment as frozen objects, and reads each union
 * type off its object, so an entry added to one is accepted by the type at once.
 */
import {frozen} from './theme/frozen'

export const variant = frozen({
  PRIMARY: 'primary',
  PRIMARY_SPECIAL: 'primarySpecial',
  SECONDARY: 'secondary',
  TERTIARY: 'tertiary',
})
export type ButtonVariant = (typeof variant)[keyof typeof variant]

export const size = frozen({SMALL: 'small', LARGE: 'large'})
export type ButtonSize = (typeof size)[keyof typeof size]

/** Where the button stands across its parent's main direction. */
export const alignSelf = frozen({
  AUTO: 'auto',
  FLEX_START: 'flex-start',
  FLEX_END: 'flex-end',
  CENTER: 'center',
  STRETCH: 'stretch',
  BASELINE: 'baseline',
})
export type ButtonAlignment = (typeof alignSelf)[keyof typeof alignSelf]
