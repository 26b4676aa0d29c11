import {type ImageSourcePropType, StyleSheet} from 'react-native'
import {Image} from './Image'
import {pressOnSpace} from './keyboard'
import {Pressable} from './Pressable'
import {Text} from './Text'
import {colors} from './theme/colors'
import {metrics} from './theme/metrics'
import {accessibilityRoles} from './theme/names'

interface ChoicePillProps {
  label: string
  icon: ImageSourcePropType
  /** Draws the icon in the colour of the label. */
  isTinted?: boolean
  isSelected: boolean
  /** The keyboard enters the group here; arrows lead on. That is the selected one, if there is one. */
  isStop?: boolean
  onPress: () => void
}

/** One of two choices that share a row. The row around them is a "radiogroup". */
export function ChoicePill({label, icon, isTinted, isSelected, isStop = isSelected, onPress}: ChoicePillProps) {
  const color = isSelected ? colors.base.white : colors.core.primary
  return (
    <Pressable
      accessibilityRole={accessibilityRoles.RADIO}
      accessibilityLabel={label}
      aria-checked={isSelected}
      tabIndex={isStop ? 0 : -1}
      onPress={onPress}
      {...pressOnSpace(onPress)}
      style={[styles.pill, isSelected && styles.selected]}
    >
      <Image source={icon} tintColor={isTinted ? color : undefined} resizeMode="contain" style={styles.icon} />
      <Text size="small" weight="medium" hexColor={color}>
        {label}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  pill: {
    flex: 0.48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: metrics.halfSpacing,
    minHeight: 44,
    paddingHorizontal: metrics.halfSpacing,
    borderWidth: 1,
    borderColor: colors.core.primary,
    borderRadius: 50,
  },
  selected: {backgroundColor: colors.core.primary},
  icon: {width: 15, height: 15},
})
