import {View, type ViewProps} from 'react-native'
import {metrics} from './theme/metrics'

/** An empty space between two things in a row or, with `vertical`, in a column. */
export const Divider = ({vertical, style, ...props}: ViewProps & {vertical?: boolean}) => (
  <View {...props} style={[{width: metrics.spacing, height: vertical ? metrics.spacing : undefined}, style]} />
)
