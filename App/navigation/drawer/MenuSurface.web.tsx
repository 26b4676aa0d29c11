import {type CSSProperties, type ReactNode, useRef, useState} from 'react'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {readPreferences} from '@/core/store/preferences'
import {PlatformModal} from '@/platform/modal'
import {prefersReducedMotion} from '@/platform/reducedMotion'
import {DOUBLE_PRESS_MILLISECONDS} from '@/ui/doublePress'
import {metrics} from '@/ui/theme/metrics'
import {setDrawerState} from './actions'

/**
 * The drawer lies beneath every page that has opened above the tabs. So in browsers it stays closed, and what it holds
 * shows in a dialog above whatever is in front.
 */
export function useMenu() {
  const dispatch = useDispatch()
  return {
    isOpen: useSelector((state) => readPreferences(state, 'drawer', 'isOpen')) === 'open',
    close: () => void dispatch(setDrawerState('closed')),
  }
}

interface MenuSurfaceProps {
  isOpen: boolean
  close: () => void
  children: ReactNode
}

/** Slides in below the bar. A press on anything else closes it. */
export function MenuSurface({isOpen, close, children}: MenuSurfaceProps) {
  const {t} = useTranslator()
  const [isShown, setIsShown] = useState(false)
  const shownAt = useRef(0)
  const show = () => {
    shownAt.current = Date.now()
    setIsShown(true)
  }
  return (
    <PlatformModal
      visible={isOpen}
      transparent
      animationType="fade"
      accessibilityLabel={t('navigation.drawer.label')}
      onShow={show}
      onRequestClose={close}
    >
      {/* biome-ignore lint/a11y: Escape and the close button serve the keyboard. */}
      <div
        style={backdrop}
        onClick={() => {
          if (Date.now() - shownAt.current > DOUBLE_PRESS_MILLISECONDS) close()
        }}
      />
      <div style={{...panel, transform: isOpen && isShown ? undefined : 'translateX(100%)'}}>{children}</div>
    </PlatformModal>
  )
}

const {colors, borderRadius, web} = metrics

const backdrop: CSSProperties = {
  position: 'absolute',
  inset: 0,
  // The bar stays in sight.
  borderTop: `${web.navigationBarHeight}px solid transparent`,
  background: colors.backdrop.light,
  backgroundClip: 'padding-box',
}

const panel: CSSProperties = {
  position: 'absolute',
  inset: `${web.navigationBarHeight}px 0 0 auto`,
  width: 300,
  display: 'flex',
  flexDirection: 'column',
  borderTopLeftRadius: borderRadius.large,
  overflow: 'hidden',
  background: colors.white,
  transition: prefersReducedMotion() ? undefined : 'transform 0.25s ease-out',
}
