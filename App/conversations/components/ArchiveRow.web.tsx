import {StyleSheet, View} from 'react-native'
import {Image} from '@/ui/Image'
import {ARCHIVE_DARK} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {metrics} from '@/ui/theme/metrics'
import {type ArchiveRowProps, useArchive} from './useArchive'

/** A mouse does not swipe, so here the button lies over the card. */
export function ArchiveRow({children, ...conversation}: ArchiveRowProps) {
  const {label, change} = useArchive(conversation)
  return (
    <View>
      {children}
      <Pressable aria-label={label} {...{title: label}} onPress={change} style={styles.button}>
        <Image source={ARCHIVE_DARK} style={styles.icon} />
      </Pressable>
    </View>
  )
}

/** Where a card's text ends, so that it does not run below the button. */
export const ARCHIVE_BUTTON_WIDTH = 44

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: '40%',
    right: metrics.shadow.spacing,
    alignItems: 'center',
    justifyContent: 'center',
    width: ARCHIVE_BUTTON_WIDTH,
    height: ARCHIVE_BUTTON_WIDTH,
    borderRadius: ARCHIVE_BUTTON_WIDTH,
  },
  icon: {width: 24, height: 24},
})
