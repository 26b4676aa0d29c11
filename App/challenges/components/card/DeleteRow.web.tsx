/*
 * Gives browsers a delete button in place of the swipe, and keeps the keyboard's place in the list
 * when a row is deleted. The row wrapper passes its children through, so the button alone starts a
 * deletion.
 */
import {type ComponentRef, type ReactNode, useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import {Image} from '@/ui/Image'
import {REMOVE} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {metrics} from '@/ui/theme/metrics'
import type {DeletionProps} from './DeleteRow'

export const DeleteRow = ({children}: DeletionProps & {children: ReactNode}) => children

/** The keyboard goes on from the next row when its own has gone. */
async function removeRow(button: HTMLElement | null, remove: () => Promise<void>) {
  const row = button?.closest('li')
  const rows = [...(row?.parentElement?.querySelectorAll('li') ?? [])]
  const place = rows.indexOf(row as HTMLLIElement)
  // Found before the deletion, while the row is still in the list. Of three rows, deleting the
  // second picks the third; deleting the third finds nothing after it and picks the second.
  const neighbour = rows[place + 1] ?? rows[place - 1]
  await remove()
  // Waits a frame for the row to leave the page.
  await new Promise(requestAnimationFrame)
  // Focus falls to the body when the focused element vanishes; focus that is elsewhere stays
  // there.
  if (document.activeElement === document.body) neighbour?.querySelector<HTMLElement>('[role=button]')?.focus()
}

/** A mouse does not swipe, so here the button stands in the card. */
export function DeleteButton({label, onPress}: DeletionProps) {
  const button = useRef<ComponentRef<typeof View>>(null)
  return (
    <View ref={button}>
      <Pressable
        aria-label={label}
        onPress={() => void removeRow(button.current as unknown as HTMLElement, onPress)}
        style={styles.button}
      >
        <Image source={REMOVE} style={styles.icon} />
      </Pressable>
    </View>
  )
}

const SIDE = 44

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE,
    backgroundColor: metrics.colors.errorRed,
  },
  icon: {width: 24, height: 24},
})
