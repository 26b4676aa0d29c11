/*
 * Wraps the platform's modal in a full-screen view with a named background and an optional close
 * button. The owner opens and closes it with a flag, while a local copy of that flag lets it
 * vanish at once on a close request. Such a request, from the platform or from the close button,
 * runs through one function that hides the modal and then tells the owner.
 */
import {type ReactNode, useEffect, useRef, useState} from 'react'
import {StyleSheet, TouchableOpacity, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {PlatformModal} from '@/platform/modal'
import type {ModalAnimation} from '@/platform/modal/types'
import {CLOSE, CLOSE_BLACK} from './frameImages'
import {Image} from './Image'
import {metrics} from './theme/metrics'

const {teal, yellow, white, lighterGrey, grey, palePink, transparent} = metrics.colors
const backgrounds: Record<string, string> = {
  primary: teal,
  secondary: yellow,
  white,
  grey: lighterGrey,
  darkgrey: grey,
  pink: palePink,
}

export interface ModalProps {
  visible?: boolean
  /** The modal has closed itself; its owner now sets `visible` to false, or it opens again. */
  onRequestClose?: () => void
  /** A name of the table above; without one the modal is transparent. */
  backgroundColor?: string
  centerContent?: boolean
  animationType?: ModalAnimation
  onShow?: () => void
  showCloseButton?: boolean
  accessibilityLabel?: string
  passive?: boolean
  children?: ReactNode
}

/** Follows the owner's flag, but can also close by itself. */
function useShown(visible: boolean) {
  const [shown, setShown] = useState(visible)
  const before = useRef(visible)
  // Runs after each render, as it has no dependency list. `before` holds the `shown` of the
  // previous render. When the modal closes itself while `visible` stays true, `before` is still
  // true, so nothing is set; it then becomes false, and the next render finds it different from
  // `visible` and opens the modal again. An owner that answers with false keeps it closed.
  useEffect(() => {
    if (before.current !== visible) setShown(visible)
    before.current = shown
  })
  return [shown, setShown] as const
}

/** A full-screen modal. */
export function Modal({visible = false, onRequestClose, backgroundColor, showCloseButton, ...props}: ModalProps) {
  // What stays in `rest`, such as `animationType` and `onShow`, goes on to the platform's modal
  // unchanged.
  const {centerContent, children, ...rest} = props
  const [shown, setShown] = useShown(visible)
  const close = () => {
    setShown(false)
    onRequestClose?.()
  }
  const background = backgrounds[backgroundColor ?? ''] ?? transparent
  return (
    <PlatformModal {...rest} visible={shown} transparent={!backgroundColor} onRequestClose={close}>
      <View style={[styles.content, centerContent && styles.centred, {backgroundColor: background}]}>
        {showCloseButton ? <CloseControl isDark={backgroundColor === 'white'} onPress={close} /> : null}
        {children}
      </View>
    </PlatformModal>
  )
}

function CloseControl({isDark, onPress}: {isDark: boolean; onPress: () => void}) {
  const {t} = useTranslator()
  return (
    <View style={styles.corner}>
      <TouchableOpacity
        accessible
        accessibilityRole="button"
        accessibilityLabel={t('components.modal.close.accessibilityLabel')}
        onPress={onPress}
      >
        <Image source={isDark ? CLOSE_BLACK : CLOSE} style={[styles.cross, isDark ? styles.dark : styles.light]} />
      </TouchableOpacity>
    </View>
  )
}

/**
 * The close button is drawn before the children, so `corner` needs its zIndex to stay above them
 * and be pressable.
 */
const styles = StyleSheet.create({
  content: {flex: 1},
  centred: {alignItems: 'center', justifyContent: 'center'},
  corner: {position: 'absolute', top: 0, right: metrics.halfSpacing, zIndex: 1, paddingTop: 46, paddingRight: 22},
  cross: {margin: metrics.halfSpacing},
  dark: {width: 24, height: 24},
  light: {width: 18, height: 18},
})
