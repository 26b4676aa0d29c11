import {type ImageSourcePropType, Pressable, StyleSheet, View} from 'react-native'
import {CircleIcon} from '@/ui/CircleIcon'
import {ringInside} from '@/ui/focusRing'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

interface IconWithTextBlocksProps {
  name: string
  description: string
  onPress: () => void
  icon: ImageSourcePropType
  iconSize: number
  iconBackgroundColor?: string
}

/** One of a few ways to go on, each with a picture. */
export function IconWithTextBlocks({name, description, onPress, icon, iconSize, ...props}: IconWithTextBlocksProps) {
  return (
    <Pressable
      {...ringInside}
      accessibilityRole="button"
      accessibilityLabel={`${name}. ${description}`}
      onPress={onPress}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
    >
      <CircleIcon icon={icon} size={iconSize} backgroundColor={props.iconBackgroundColor ?? colors.base.transparent} />
      <View style={styles.words}>
        <Text weight="medium">{name}</Text>
        <Text size="small" color="grey">
          {description}
        </Text>
      </View>
    </Pressable>
  )
}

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
