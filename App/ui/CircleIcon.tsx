import {type ImageSourcePropType, View} from 'react-native'
import {Image} from './Image'
import {metrics} from './theme/metrics'

interface CircleIconProps {
  icon: ImageSourcePropType
  /** A circle at 40; larger badges are rounded squares. */
  size: number
  backgroundColor: string
}

/** A picture on a coloured badge. */
export function CircleIcon({icon, size, backgroundColor}: CircleIconProps) {
  const {xlarge} = metrics.borderRadius
  return (
    <View
      style={{
        width: size,
        height: size,
        borderRadius: xlarge,
        backgroundColor,
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      <Image source={icon} />
    </View>
  )
}
