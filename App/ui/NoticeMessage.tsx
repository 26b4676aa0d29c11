/*
 * Shows an icon and a small text in a coloured box, or nothing at all when hidden. The polite live
 * region lets a screen reader speak a changed text without breaking into what it is saying. The
 * platform is checked for the styles once, when the module loads.
 */
import {type ImageSourcePropType, StyleSheet, View} from 'react-native'
import {isWeb} from '@/platform/checks'
import {Image} from './Image'
import {Text} from './Text'
import {metrics} from './theme/metrics'

interface NoticeMessageProps {
  icon: ImageSourcePropType
  text: string
  color?: string
  backgroundColor?: string
  isVisible?: boolean
  /** On wide windows it stands in the middle, not at the start. */
  centred?: boolean
}

/** A notice line, such as what keeps a form from being sent. */
export function NoticeMessage({
  icon,
  text,
  color = metrics.colors.black,
  backgroundColor = metrics.colors.white,
  isVisible = true,
  centred = false,
}: NoticeMessageProps) {
  // Returning null removes the box together with its margins, so a hidden notice leaves no gap.
  if (!isVisible) return null
  return (
    <View accessibilityLiveRegion="polite" style={[styles.box, centred && styles.centred, {backgroundColor}]}>
      <Image source={icon} resizeMode="contain" style={styles.icon} />
      <Text size="small" hexColor={color} style={styles.text}>
        {text}
      </Text>
    </View>
  )
}

const iconSize = isWeb() ? 18 : 25
/**
 * Outside browsers both alignments are 'auto', so `centred` changes nothing there. In browsers it
 * replaces 'flex-start' because it comes later in the style list.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: isWeb() ? 'flex-start' : 'auto',
    marginVertical: metrics.halfSpacing,
    padding: metrics.threeQuarterSpacing,
    borderRadius: metrics.borderRadius.normal,
  },
  centred: {alignSelf: isWeb() ? 'center' : 'auto'},
  icon: {width: iconSize, height: iconSize, marginRight: metrics.halfSpacing},
  text: {flex: 1},
})
