/*
 * Draws a strip of fixed height with one line of bold text centred in it. The variant is handed to
 * the container for the background and compared once more for the text colour, so both places must
 * agree on the word "error".
 */
import {StyleSheet, View, type ViewProps} from 'react-native'
import {Text} from './Text'
import {colors} from './theme/colors'
import {metrics} from './theme/metrics'

export interface ImageInfoBannerProps {
  text: string
  /** "error" has colours of its own; any other is white on black. */
  variant?: string
}

/**
 * Its own style is set after the spread props, so a `style` passed in has no effect.
 */
export const ImageTextOverlayContainer = ({variant, ...props}: ViewProps & Pick<ImageInfoBannerProps, 'variant'>) => (
  <View {...props} style={[styles.strip, variant === 'error' && styles.error]} />
)

/** A short notice above a picture. */
export const ImageInfoBanner = ({text, variant}: ImageInfoBannerProps) => (
  <ImageTextOverlayContainer variant={variant}>
    <Text weight="bold" color="white" hexColor={variant === 'error' ? metrics.colors.darkErrorRed : undefined}>
      {text}
    </Text>
  </ImageTextOverlayContainer>
)

const styles = StyleSheet.create({
  strip: {height: 52, alignItems: 'center', justifyContent: 'center', backgroundColor: metrics.colors.black},
  error: {backgroundColor: colors.system.errorForeground},
})
