import type {ReactNode} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {isWeb} from '@/platform/checks'
import {Image} from './Image'
import {images} from './images'
import {type IconName, icons} from './menuIcons'
import {Text} from './Text'
import {colors} from './theme/colors'
import {metrics} from './theme/metrics'
import {CENTER, type FontWeight, LEFT, type TextSize} from './theme/names'

export interface SelectLook {
  label?: string
  /** For a label that says too little by itself. */
  accessibilityLabel?: string
  size?: TextSize
  weight?: FontWeight
  icon?: IconName
  /** The first row of a menu has a rule above. */
  first?: boolean
  /** No room at the ends of the row. */
  fullWidth?: boolean
  /** The choice starts right after the label. */
  alignLeft?: boolean
  bottomPadding?: boolean
  inPreferences?: boolean
  inOnboarding?: boolean
}

/** The room at the two ends of the row and of what belongs to it. */
export const rowEnds = (look: SelectLook) => [
  styles.ends,
  look.fullWidth && styles.fullWidth,
  look.alignLeft && styles.alignLeft,
]

const rowStyle = (look: SelectLook) => [
  styles.row,
  look.first && styles.first,
  rowEnds(look),
  look.bottomPadding && styles.bottomPadding,
  look.inOnboarding && styles.onboarding,
]

interface SelectRowProps extends SelectLook {
  onPress?: () => void
  children: ReactNode
}

/** The label and, at the end, what shows the choice. */
export function SelectRow({onPress, children, ...look}: SelectRowProps) {
  const picture = look.icon && icons[look.icon]
  const content = (
    <>
      {picture ? <Image source={picture} resizeMode="contain" style={styles.icon} /> : null}
      {look.label ? (
        <Text testID="label" size={look.size} weight={look.weight}>
          {look.label}
        </Text>
      ) : null}
      <View style={[styles.control, look.alignLeft && styles.filling, look.inOnboarding && styles.centred]}>
        {children}
      </View>
    </>
  )
  // In browsers the drop-down in the row is the control; the row around it must not pass for another.
  if (isWeb()) return <View style={rowStyle(look)}>{content}</View>
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={look.accessibilityLabel}
      onPress={onPress}
      style={({pressed}) => [rowStyle(look), pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  )
}

/** The chosen option, as phones show it. */
export function Choice({label, inPreferences, inOnboarding}: SelectLook & {label: string}) {
  const text = inOnboarding
    ? ({size: 'medium', weight: 'medium', align: CENTER, hexColor: colors.core.primary} as const)
    : ({size: inPreferences ? 'small' : 'normal', align: LEFT} as const)
  return (
    <>
      <Text testID="selectedLabel" {...text}>
        {label}
      </Text>
      <Image source={inOnboarding ? images.DOWN_ARROW_PINK : images.DOWN_ARROW} style={styles.arrow} />
    </>
  )
}

const styles = StyleSheet.create({
  row: {
    height: 46,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: metrics.colors.white,
  },
  ends: {paddingHorizontal: metrics.spacing},
  first: {borderTopWidth: 1, borderTopColor: metrics.colors.lighterGrey},
  fullWidth: {paddingHorizontal: 0},
  alignLeft: {paddingLeft: 0, paddingRight: metrics.halfSpacing},
  bottomPadding: {height: 'auto', paddingBottom: metrics.halfSpacing},
  onboarding: {
    height: 'auto',
    paddingVertical: metrics.quarterSpacing,
    paddingHorizontal: metrics.halfSpacing,
    borderWidth: 2,
    borderColor: metrics.colors.pink,
    borderRadius: metrics.borderRadius.normal,
  },
  pressed: {opacity: 0.2},
  icon: {width: 20, height: 20, marginRight: metrics.halfSpacing},
  control: {flexDirection: 'row', alignItems: 'center', flexShrink: 1, marginLeft: 'auto'},
  filling: {flex: 1, justifyContent: 'space-between', marginLeft: metrics.halfSpacing},
  centred: {flex: 1, justifyContent: 'center', marginLeft: 0},
  arrow: {width: 10, height: 6, marginLeft: metrics.halfSpacing},
})
