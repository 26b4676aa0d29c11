/*
 * Puts an archive button on top of whatever card it is given, with the same props as the swiping
 * row. The button comes after the children, so it is drawn above them and is their sibling:
 * pressing it does not press the card.
 */
import {StyleSheet, View} from 'react-native'
import {Image} from '@/ui/Image'
import {ARCHIVE_DARK} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {metrics} from '@/ui/theme/metrics'
import type {ArchiveRowProps} from './useArchive'

/** A mouse does not swipe, so here the button lies over the card. */
export const ArchiveRow = ({label, change, children}: ArchiveRowProps) => (
  <View>
    {children}
    <Pressable aria-label={label} onPress={change} style={styles.button}>
      <Image source={ARCHIVE_DARK} style={styles.icon} />
    </Pressable>
  </View>
)

/**
 * Width, height and corner radius alike, which makes the button round.
 */
const SIDE = 44

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: '40%',
    right: metrics.shadow.spacing,
    alignItems: 'center',
    justifyContent: 'center',
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE,
  },
  icon: {width: 24, height: 24},
})
