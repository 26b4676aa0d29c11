import {type ImageSourcePropType, StyleSheet, View} from 'react-native'
import {ringInside} from '@/ui/focusRing'
import {Image} from '@/ui/Image'
import {Pressable, type PressableProps} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

interface ItemCreateRowProps extends Pick<PressableProps, 'event' | 'eventParams'> {
  header: string
  subheader: string
  icon: ImageSourcePropType
  redirect: () => void
}

/** One thing to add. */
export const ItemCreateRow = ({header, subheader, icon, redirect, ...event}: ItemCreateRowProps) => (
  <Pressable
    {...event}
    {...ringInside}
    accessibilityLabel={`${header}. ${subheader}`}
    onPress={redirect}
    style={styles.row}
  >
    <Image source={icon} resizeMode="contain" style={styles.icon} />
    <View style={styles.words}>
      <Text weight="medium">{header}</Text>
      <Text size="small" color="grey">
        {subheader}
      </Text>
    </View>
  </Pressable>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.spacing,
    padding: metrics.spacing,
    borderBottomWidth: 1,
    borderBottomColor: metrics.colors.lighterGrey,
  },
  icon: {width: 40, height: 40},
  words: {flex: 1},
})
