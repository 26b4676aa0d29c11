/*
 * Draws a menu row as a single button: an optional icon, the label, then a pill and an arrow when
 * asked for. A press goes straight to the owner's callback, and the row keeps no state of its own.
 * The exported component also carries the select control as a property, and the icon table passes
 * through, so callers can name icons from the same import.
 */
import {Pressable, StyleSheet, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {ringInside} from './focusRing'
import {Image} from './Image'
import {ARROW} from './images'
import {type IconName, iconNames, icons} from './menuIcons'
import {Select} from './Select'
import {Text} from './Text'
import {colors} from './theme/colors'
import {metrics} from './theme/metrics'

export {iconNames, icons}

interface MenuItemProps {
  label: string
  icon?: IconName
  /** Points the row out as new. */
  newFeature?: boolean
  arrow?: boolean
  /** The first row of a menu has a rule above. */
  first?: boolean
  onPress?: () => void
  testID?: string
}

/** A row of an option menu. */
function MenuRow({label, icon, newFeature = false, arrow, first, onPress, testID}: MenuItemProps) {
  const {t} = useTranslator()
  // Without an icon name this is undefined, and the row then starts with the label instead of an
  // empty picture box.
  const picture = icon && icons[icon]
  return (
    <Pressable
      {...ringInside}
      accessibilityRole="button"
      testID={testID}
      onPress={onPress}
      style={({pressed}) => [styles.row, first && styles.first, pressed && styles.pressed]}
    >
      {picture ? <Image source={picture} resizeMode="contain" style={styles.icon} /> : null}
      <Text style={styles.label}>{label}</Text>
      {newFeature ? (
        <View style={styles.pill}>
          <Text size="small" weight="medium" color="dark">
            {t('components.menuItem.new')}
          </Text>
        </View>
      ) : null}
      {arrow ? <Image source={ARROW} style={styles.arrow} /> : null}
    </Pressable>
  )
}

/**
 * Object.assign puts the property on `MenuRow` itself and returns that same function, so
 * `MenuItem.Select` needs no import of its own.
 */
export const MenuItem = Object.assign(MenuRow, {Select})

/**
 * The label's `flex: 1` takes the free width and so pushes the pill and the arrow to the end.
 * `pressed` has to stay last in the row's style list, since its background replaces the white of
 * `row`.
 */
const styles = StyleSheet.create({
  row: {
    height: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.halfSpacing,
    paddingHorizontal: metrics.spacing,
    backgroundColor: metrics.colors.white,
  },
  first: {borderTopWidth: 1, borderTopColor: metrics.colors.lighterGrey},
  pressed: {backgroundColor: colors.tonal.paleLilac_50},
  icon: {width: 20, height: 20},
  label: {flex: 1},
  pill: {
    paddingHorizontal: metrics.halfSpacing,
    borderRadius: metrics.borderRadius.xsmall,
    backgroundColor: metrics.colors.green,
  },
  arrow: {width: 8, height: 12},
})
