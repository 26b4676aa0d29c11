import type {ImageStyle, TextStyle, ViewStyle} from 'react-native'

type Styles<T> = {[name in keyof T]: ViewStyle | TextStyle | ImageStyle}

/** Marks a table as one of styles, so that its entries are checked where they are written. */
export const createStyles = <const T extends Styles<T>>(styles: T): T => styles
