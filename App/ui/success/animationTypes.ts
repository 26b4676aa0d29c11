import {frozen} from '../theme/frozen'

/** How a modal comes into view. */
export const animationTypes = frozen({NONE: 'none', SLIDE: 'slide', FADE: 'fade'})
export const {NONE, SLIDE, FADE} = animationTypes
