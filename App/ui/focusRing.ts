import {isWeb} from '@/platform/checks'

/**
 * Browsers draw the focus ring around a control, where a neighbour or the edge of a list may hide it.
 * Spread into such a control, this draws the ring inside it.
 */
export const ringInside = isWeb() ? {dataSet: {ring: 'inside'}} : undefined

/** For a field that shows the focus in its rule, and for a row that draws this rule in its place. */
export const ringOnRule = isWeb() ? {dataSet: {ring: 'rule'}} : undefined
export const ringOnRowRule = isWeb() ? {dataSet: {ring: 'row'}} : undefined

/** For what leaves its ring to the view around it. */
export const ringElsewhere = isWeb() ? {dataSet: {ring: 'elsewhere'}} : undefined
