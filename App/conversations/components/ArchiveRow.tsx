import {useEffect, useRef} from 'react'
import type {SwipeableMethods} from 'react-native-gesture-handler/ReanimatedSwipeable'
import {ARCHIVE} from '@/ui/images'
import {SwipeRow} from '@/ui/SwipeRow'
import {colors} from '@/ui/theme/colors'
import type {ArchiveRowProps} from './useArchive'

/** Swiping a conversation to the left uncovers the button that archives or restores it. */
export function ArchiveRow({label, change, children}: ArchiveRowProps) {
  const row = useRef<SwipeableMethods>(null)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the label changes once the conversation has.
  useEffect(() => row.current?.close(), [label])
  return (
    <SwipeRow ref={row} label={label} icon={ARCHIVE} color={colors.core.primary} onPress={change}>
      {children}
    </SwipeRow>
  )
}
