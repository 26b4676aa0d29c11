import {useEffect, useRef} from 'react'
import {StyleSheet} from 'react-native'
import Swipeable, {type SwipeableMethods} from 'react-native-gesture-handler/ReanimatedSwipeable'
import {Image} from '@/ui/Image'
import {ARCHIVE} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import type {ArchiveRowProps} from './useArchive'

/** Swiping a conversation to the left uncovers the button that archives or restores it. */
export function ArchiveRow({label, change, children}: ArchiveRowProps) {
  const row = useRef<SwipeableMethods>(null)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the label changes once the conversation has.
  useEffect(() => row.current?.close(), [label])
  const button = () => (
    <Pressable triggerOpacity={false} accessibilityLabel={label} onPress={change} style={styles.button}>
      <Image source={ARCHIVE} style={styles.icon} />
      <Text size="small" weight="medium" color="white">
        {label}
      </Text>
    </Pressable>
  )
  return (
    <Swipeable ref={row} overshootRight={false} renderRightActions={button}>
      {children}
    </Swipeable>
  )
}

const styles = StyleSheet.create({
  // As high as a card, and as far from the one above.
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: metrics.quarterSpacing,
    width: 105,
    height: 120,
    marginTop: metrics.spacing,
    marginRight: metrics.shadow.spacing,
    borderRadius: metrics.borderRadius.normal,
    backgroundColor: colors.core.primary,
  },
  icon: {width: 24, height: 24},
})
