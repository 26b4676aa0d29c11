import {memo, type ReactNode, useEffect, useRef, useState} from 'react'
import {Animated, Dimensions, KeyboardAvoidingView, Pressable, ScrollView, StyleSheet} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {isIOS, isWeb} from '@/platform/checks'
import {prefersReducedMotion} from '@/platform/reducedMotion'
import {DOUBLE_PRESS_MILLISECONDS} from './doublePress'
import {Layout} from './Layout'
import {Modal} from './Modal'
import {Clearance} from './SafeArea'
import {TrayFooter, type TrayFooterProps, TrayHeader} from './TrayParts'
import {metrics} from './theme/metrics'
import {BOTTOM, TOP} from './theme/names'

const SLIDE_MILLISECONDS = 500
const BACKDROP_OPACITY = 0.8

const {height} = Dimensions.get('window')
/** Where the tray starts: just off the screen. */
export const OUTPUT_RANGE = {top: -height, bottom: height} as const

export interface TrayOverlayProps extends Omit<TrayFooterProps, 'onPress'> {
  visible?: boolean
  /** The tray has closed; its owner now sets `visible` to false. Without it the user cannot close the tray. */
  toggle?: () => void
  /** The edge from which the tray comes. */
  anchor?: typeof TOP | typeof BOTTOM
  header?: string
  /** A close button without a title; with a title there always is one. */
  showClose?: boolean
  submit?: () => void
  /** False keeps the tray open when its button is pressed. */
  hideOnSubmit?: boolean
  children?: ReactNode
}

type Callbacks = Pick<TrayOverlayProps, 'toggle' | 'submit'>

/** A sheet that slides in over the dimmed screen. */
export function TrayOverlay({toggle, submit, ...props}: TrayOverlayProps) {
  const callbacks = useRef<Callbacks>({})
  callbacks.current = {toggle, submit}
  return props.visible ? <Tray {...props} callbacks={callbacks} /> : null
}

type TrayProps = Omit<TrayOverlayProps, keyof Callbacks> & {callbacks: {current: Callbacks}}

const isUnchanged = (before: TrayProps, after: TrayProps) =>
  before.children === after.children && before.showWarning === after.showWarning

const Tray = memo(function Tray({callbacks, anchor = BOTTOM, hideOnSubmit = true, ...props}: TrayProps) {
  const {header, showClose, hideBorders, children, ...footer} = props
  const {t} = useTranslator()
  const {trayVisible, progress, show, hide, finish} = useSlide(callbacks)
  const shownAt = useRef(0)

  const close = () => {
    if (callbacks.current.toggle) hide('toggle')
  }
  /** A double press on what opens the tray ends on the dimmed screen. */
  const closeFromOutside = () => {
    if (Date.now() - shownAt.current > DOUBLE_PRESS_MILLISECONDS) close()
  }
  const submit = () => {
    if (!callbacks.current.submit) return
    if (hideOnSubmit) hide('submit')
    else callbacks.current.submit()
  }
  const isTop = anchor === TOP
  const opacity = progress.interpolate({inputRange: [0, 1], outputRange: [0, BACKDROP_OPACITY]})
  const translateY = progress.interpolate({inputRange: [0, 1], outputRange: [OUTPUT_RANGE[anchor], 0]})
  return (
    <Modal
      visible
      onShow={() => {
        shownAt.current = Date.now()
        show()
      }}
      onRequestClose={() => {
        close()
        // The system has taken the tray away already, so whoever opens it again at once must find it closed.
        finish()
      }}
      accessibilityLabel={header}
    >
      {trayVisible ? (
        <KeyboardAvoidingView
          behavior={isIOS() ? 'padding' : undefined}
          style={[styles.column, isTop ? styles.atTop : styles.atBottom]}
        >
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('components.modal.close.accessibilityLabel')}
            // Escape and the close button serve the keyboard.
            tabIndex={isWeb() ? -1 : undefined}
            onPress={closeFromOutside}
            style={styles.cover}
          >
            <Animated.View style={[styles.backdrop, {opacity}]} />
          </Pressable>
          {isTop ? null : <Clearance edge={TOP} />}
          <Animated.View style={[styles.tray, isTop ? styles.fromTop : styles.fromBottom, {transform: [{translateY}]}]}>
            {isTop ? <Clearance edge={TOP} /> : null}
            <TrayHeader title={header} showClose={showClose} hideBorders={hideBorders} onClose={close} />
            <ScrollView style={styles.scroll}>
              <Layout.MaxWidth>{children}</Layout.MaxWidth>
            </ScrollView>
            <TrayFooter {...footer} hideBorders={hideBorders} onPress={submit} />
            {isTop ? null : <Clearance edge={BOTTOM} />}
          </Animated.View>
        </KeyboardAvoidingView>
      ) : null}
    </Modal>
  )
}, isUnchanged)

function useSlide(callbacks: TrayProps['callbacks']) {
  const [trayVisible, setTrayVisible] = useState(true)
  const progress = useRef(new Animated.Value(0)).current
  const leaving = useRef<{timer: ReturnType<typeof setTimeout>; followUp: keyof Callbacks}>(undefined)
  useEffect(() => () => clearTimeout(leaving.current?.timer), [])

  const slide = (toValue: number) => {
    const duration = prefersReducedMotion() ? 0 : SLIDE_MILLISECONDS
    Animated.timing(progress, {toValue, duration, useNativeDriver: !isWeb()}).start()
    return duration
  }
  const show = () => {
    setTrayVisible(true)
    slide(1)
  }
  const finish = () => {
    if (!leaving.current) return
    const {timer, followUp} = leaving.current
    clearTimeout(timer)
    leaving.current = undefined
    setTrayVisible(false)
    callbacks.current[followUp]?.()
  }
  /** What the user chose first stands: later presses fall on a tray that is already leaving. */
  const hide = (followUp: keyof Callbacks) => {
    leaving.current ??= {timer: setTimeout(finish, slide(0)), followUp}
  }
  return {trayVisible, progress, show, hide, finish}
}

const radius = metrics.borderRadius.large
const styles = StyleSheet.create({
  column: {flex: 1, paddingTop: isWeb() ? metrics.web.navigationBarHeight : metrics.doubleSpacing},
  atTop: {justifyContent: 'flex-start'},
  atBottom: {justifyContent: 'flex-end'},
  cover: {position: 'absolute', top: 0, bottom: 0, left: 0, right: 0},
  backdrop: {flex: 1, backgroundColor: isWeb() ? metrics.colors.backdrop.light : metrics.colors.black},
  tray: {
    flexShrink: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: isWeb() ? metrics.widescreen.minWidth : undefined,
    overflow: 'hidden',
    backgroundColor: metrics.colors.white,
  },
  fromTop: {borderBottomLeftRadius: radius, borderBottomRightRadius: radius},
  fromBottom: {borderTopLeftRadius: radius, borderTopRightRadius: radius},
  scroll: {flexGrow: 0, flexShrink: 1},
})
