import type {PageArrowsProps} from './types'

/** Phones have fingers. */
export const PageArrows = (_props: PageArrowsProps) => null
