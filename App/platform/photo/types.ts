import type {ImageSourcePropType} from 'react-native'

export interface PhotoProps {
  uri?: string
  /** A smaller file of the same photo, likely to be there already: it stands in until the photo has arrived. */
  preview?: string
  /** Shows until the photo has arrived, and in place of one that there is not. */
  placeholder?: ImageSourcePropType & number
  onError?: () => void
}
