/*
 * Shows a sheet whose visibility lives in the store and not in the component. The action type does
 * two jobs: it picks the flag to read, and it is sent with visible false when the user closes the
 * sheet. The sheet goes away once the flag has changed.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {toggleInformationOverlay} from '@/listing/state/toggleInformationOverlay'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {readLists} from '../state/articlesState'
import {BottomSheet} from './BottomSheet'

/**
 * Pairs each action type with its flag. Another sheet of this sort needs an entry here first,
 * because the type prop accepts no other keys.
 */
const FLAGS = {
  [ACTION_TYPES.SHOW_EXPIRING_SOON_INFO]: 'showExpiringSoonInformationOverlay',
  [ACTION_TYPES.SHOW_LUCKY_DIP_INFO]: 'showLuckyDipInformationOverlay',
} as const

interface InformationSheetProps {
  type: keyof typeof FLAGS
  label: ReactNode
  helpText: string
  children?: ReactNode
}

/** Explains a label of the listing cards, once that label has been pressed. */
export function InformationSheet({type, label, helpText, children}: InformationSheetProps) {
  const dispatch = useDispatch()
  const visible = useSelector((state) => readLists(state, FLAGS[type]))
  return (
    <BottomSheet visible={visible} toggle={() => dispatch(toggleInformationOverlay({type, visible: false}))}>
      <View style={styles.container}>
        {label}
        <Text weight="medium" first paragraph>
          {helpText}
        </Text>
        {children}
      </View>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  container: {
    width: '100%',
    maxWidth: metrics.widescreen.maxWidth,
    alignItems: 'flex-start',
    marginBottom: metrics.doubleSpacing,
  },
})
