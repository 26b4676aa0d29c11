import {StyleSheet, View, type ViewProps} from 'react-native'

interface CardContentProps extends ViewProps {
  enabled?: boolean
  layout?: object
}

/**
 * The ground of each screen. The navigators' own may grow beyond the window, for pages that scroll as a whole: while
 * a screen opened, its list would then take itself to be as high as all its rows, and draw them.
 */
export const CardContent = ({enabled, layout, style, ...props}: CardContentProps) => (
  <View {...props} style={[styles.ground, {pointerEvents: 'box-none'}, style]} />
)

const styles = StyleSheet.create({ground: {flex: 1, overflow: 'hidden'}})
