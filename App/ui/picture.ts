import type {ImageSourcePropType} from 'react-native'

/** A picture shipped with the app, as `Image` takes it for its source. */
export type Picture = ImageSourcePropType & number
