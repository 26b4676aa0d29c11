/*
 * Holds the values for a checkbox's side, spacing and label height; the union types are read off
 * these objects, so values and types cannot drift apart.
 */
import {frozen} from './theme/frozen'

export const checkboxPosition = frozen({LEFT: 'left', RIGHT: 'right'})
export const spacing = frozen({COMPACT: 'compact', SPACED: 'spaced'})
export const labelVerticalPosition = frozen({TOP: 'top', CENTER: 'center', BOTTOM: 'bottom'})

export type CheckboxPosition = (typeof checkboxPosition)[keyof typeof checkboxPosition]
export type CheckboxSpacing = (typeof spacing)[keyof typeof spacing]
export type LabelVerticalPosition = (typeof labelVerticalPosition)[keyof typeof labelVerticalPosition]
