import type {ImageSourcePropType} from 'react-native'

export interface PhotoProps {
  uri?: string
  /** Shows until the photo has arrived, and in place of one that there is not. */
  placeholder: ImageSourcePropType & number
  onError?: () => void
}
