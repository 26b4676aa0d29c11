import {type ImageSourcePropType, StyleSheet, View} from 'react-native'
import {Image} from '@/ui/Image'
import {EXCLAMATION_CIRCLE_RED} from '@/ui/images'
import {Switch} from '@/ui/Switch'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

export const toggleVariant = {PRIMARY: 'primary', SECONDARY: 'secondary'} as const

interface ToggleProps {
  toggleDescription: string
  toggleSwitch: () => void
  isEnabled: boolean
  icon?: ImageSourcePropType
  /** Points out that nothing below can work. */
  warning?: boolean
  /** The primary one stands above all others of its section. */
  toggleType?: (typeof toggleVariant)[keyof typeof toggleVariant]
}

/** A labelled switch. It stays as it is until its owner has changed what it shows. */
export function Toggle({toggleDescription, toggleSwitch, isEnabled, icon, warning, toggleType}: ToggleProps) {
  const isPrimary = toggleType === toggleVariant.PRIMARY
  return (
    <View style={styles.row}>
      {icon && <Image source={icon} resizeMode="contain" style={styles.icon} />}
      <Text size={isPrimary ? 'xlarge' : 'normal'} weight="medium" style={styles.label}>
        {toggleDescription}
      </Text>
      {warning && <Image source={EXCLAMATION_CIRCLE_RED} resizeMode="contain" style={styles.icon} />}
      <View style={styles.switch}>
        <Switch accessibilityLabel={toggleDescription} value={isEnabled} onValueChange={toggleSwitch} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: metrics.halfSpacing, minHeight: metrics.button.mediumHeight},
  icon: {width: 24, height: 24},
  label: {flexShrink: 1},
  switch: {marginLeft: 'auto'},
})
