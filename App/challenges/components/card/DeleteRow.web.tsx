import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'
import {Image} from '@/ui/Image'
import {REMOVE} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {metrics} from '@/ui/theme/metrics'
import type {DeletionProps} from './DeleteRow'

export const DeleteRow = ({children}: DeletionProps & {children: ReactNode}) => children

/** A mouse does not swipe, so here the button stands in the card. */
export const DeleteButton = ({label, onPress}: DeletionProps) => (
  <Pressable aria-label={label} onPress={onPress} style={styles.button}>
    <Image source={REMOVE} style={styles.icon} />
  </Pressable>
)

const SIDE = 44

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE,
    backgroundColor: metrics.colors.red,
  },
  icon: {width: 24, height: 24},
})
