import type {FrameProps} from './frontRoute'

/** Phones have headers for what browsers find in the bar above the screens. */
export const Frame = ({children}: FrameProps) => <>{children}</>
