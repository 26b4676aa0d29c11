import {frozen} from './theme/frozen'

/** The side on which a radio button's picture stands. */
export const alignment = frozen({LEFT: 'left', RIGHT: 'right'})
export type RadioAlignment = (typeof alignment)[keyof typeof alignment]

export const direction = frozen({ROW: 'row', COLUMN: 'column'})
export type RadioDirection = (typeof direction)[keyof typeof direction]
