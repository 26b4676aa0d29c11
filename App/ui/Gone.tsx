/*
 * Draws a centred picture, a heading, an explanation and a single button. It keeps no state and
 * does not decide when a page is gone: whoever renders it supplies the words and what the button
 * does.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {Button} from './Button'
import {Image} from './Image'
import {ERROR_BOUNDARY_NOTIFICATION} from './illustrations'
import {Text} from './Text'
import {metrics} from './theme/metrics'

interface GoneProps {
  /**
   * Announced as a header, so screen readers can jump to it.
   */
  title: string
  /** What people may do instead. */
  children: ReactNode
  button: string
  onPress: () => void
}

/** Stands in place of a page that is no longer there, or never was. */
export const Gone = ({title, children, button, onPress}: GoneProps) => (
  <View style={styles.page}>
    <Image source={ERROR_BOUNDARY_NOTIFICATION} resizeMode="contain" style={styles.picture} />
    <Text accessibilityRole="header" size="large" weight="bold" align="center">
      {title}
    </Text>
    <Text color="darkGrey" align="center">
      {children}
    </Text>
    <Button alignSelf="center" onPress={onPress} style={styles.button}>
      {button}
    </Button>
  </View>
)

/**
 * The page grows to fill its parent, which needs a height of its own for the content to stand in
 * the middle.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: metrics.halfSpacing,
    padding: metrics.doubleSpacing,
  },
  picture: {width: 120, height: 120},
  button: {marginTop: metrics.spacing},
})
