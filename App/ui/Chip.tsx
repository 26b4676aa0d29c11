import {type ComponentProps, type ReactNode, use} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {AnalyticsPressable} from '@/analytics/AnalyticsPressable'
import {ActiveChipLayout} from './ChipGroup'
import {Text} from './Text'
import {metrics} from './theme/metrics'
import {accessibilityRoles, fontWeights} from './theme/names'
import {theme} from './theme/theme'

export type ChipProps = Omit<ComponentProps<typeof AnalyticsPressable>, 'children' | 'style'> & {
  children?: ReactNode
  isActive?: boolean
  /** Stands before the label. */
  icon?: ReactNode
  /** Takes the icon's place while the chip is active. */
  activeIcon?: ReactNode
  /** Keeps its own width, at the start of a column. */
  alignLeft?: boolean
  style?: StyleProp<ViewStyle>
}

/** A label that switches a filter or a section. Its owner keeps which one is active. */
export function Chip({children, isActive = false, icon, activeIcon, alignLeft, style, ...props}: ChipProps) {
  const onActiveLayout = use(ActiveChipLayout)
  const look: ViewStyle = {
    backgroundColor: isActive ? theme.chipActiveBackground : theme.chipBackground,
    alignSelf: alignLeft ? 'flex-start' : 'auto',
  }
  return (
    <AnalyticsPressable
      accessibilityRole={accessibilityRoles.BUTTON}
      // Browsers read the first, phones the second.
      aria-pressed={isActive}
      accessibilityState={{selected: isActive}}
      onLayout={isActive ? onActiveLayout : undefined}
      {...props}
      style={[styles.chip, look, style]}
    >
      <View style={styles.content}>
        {icon && isActive ? activeIcon : icon}
        {children ? (
          <Text weight={fontWeights.MEDIUM} hexColor={isActive ? theme.chipActiveText : theme.chipText}>
            {children}
          </Text>
        ) : null}
      </View>
    </AnalyticsPressable>
  )
}

const styles = StyleSheet.create({
  chip: {paddingHorizontal: metrics.spacing, borderRadius: 50, marginHorizontal: metrics.quarterSpacing},
  content: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 35, minWidth: 25},
})
