/*
 * Renders nothing in a browser, whatever props it is given.
 */
import type {BannerProps} from './types'

export const Banner = (_: BannerProps) => null
