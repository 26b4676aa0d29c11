/*
 * Draws a full row that can be pressed, with an icon in a circle beside a name and a description.
 * What concerns the icon and the words is used here, while the press handler and the analytics
 * event pass through to the pressable.
 */
import type {ComponentProps} from 'react'
import {type ImageSourcePropType, StyleSheet, View} from 'react-native'
import {AnalyticsPressable} from '@/analytics/AnalyticsPressable'
import {isWeb} from '@/platform/checks'
import {CircleIcon} from '@/ui/CircleIcon'
import {ringInside} from '@/ui/focusRing'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

export interface IconWithTextBlocksProps
  extends Pick<ComponentProps<typeof AnalyticsPressable>, 'event' | 'eventParams'> {
  name: string
  /**
   * Outside browsers it is joined to the name for screen readers: "Lend" and "For a week" become
   * "Lend. For a week".
   */
  description: string
  onPress: () => void
  icon: ImageSourcePropType
  iconSize: number
  iconBackgroundColor?: string
}

/** One of a few ways to go on, each with a picture. */
export function IconWithTextBlocks({name, description, icon, iconSize, ...props}: IconWithTextBlocksProps) {
  // Taken out before the spread, so that the pressable gets only `onPress`, `event` and
  // `eventParams`.
  const {iconBackgroundColor = colors.base.transparent, ...press} = props
  return (
    <AnalyticsPressable
      {...press}
      {...ringInside}
      accessibilityRole="button"
      // Browsers read out what they show.
      accessibilityLabel={isWeb() ? undefined : `${name}. ${description}`}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
    >
      <CircleIcon icon={icon} size={iconSize} backgroundColor={iconBackgroundColor} />
      <View style={styles.words}>
        <Text weight="medium">{name}</Text>
        <Text size="small" color="grey">
          {description}
        </Text>
      </View>
    </AnalyticsPressable>
  )
}

/**
 * `words` takes the width that the icon leaves, so a long description wraps inside the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.spacing,
    padding: metrics.spacing,
    borderBottomWidth: 1,
    borderBottomColor: metrics.colors.lighterGrey,
    backgroundColor: metrics.colors.white,
  },
  pressed: {backgroundColor: colors.tonal.paleLilac_50},
  words: {flex: 1},
})
