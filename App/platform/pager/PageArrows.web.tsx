import {type ComponentRef, type Ref, useEffect, useRef} from 'react'
import {type ImageSourcePropType, Pressable, StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {Image} from '@/ui/Image'
import {CHEVRON_LEFT, CHEVRON_RIGHT_BLACK} from '@/ui/images'
import {metrics} from '@/ui/theme/metrics'
import type {PageArrowsProps} from './types'

type Element = ComponentRef<typeof View>

const steps: Record<string, number> = {ArrowLeft: -1, ArrowRight: 1}

/** A mouse cannot swipe, so browsers get a button at either side, and the arrow keys turn the pages too. */
export function PageArrows({page, pageCount, onMove}: PageArrowsProps) {
  const t = useTexts('components.pager')
  const marker = useRef<Element>(null)
  const previous = useRef<Element>(null)
  const next = useRef<Element>(null)
  const move = (step: number) => {
    if (page + step >= 0 && page + step < pageCount) onMove(page + step)
  }
  const latestMove = useRef(move)
  latestMove.current = move

  useEffect(() => {
    // Pages that fill a dialog turn wherever the keyboard is in it.
    const pager = (marker.current as unknown as HTMLElement | null)?.parentElement
    const frame = pager?.closest('dialog') ?? pager
    const turn = (event: KeyboardEvent) => {
      const step = steps[event.key]
      if (!step) return
      event.preventDefault()
      latestMove.current(step)
    }
    frame?.addEventListener('keydown', turn)
    return () => frame?.removeEventListener('keydown', turn)
  }, [])

  // The arrow that leads no further hands the keyboard to the other.
  useEffect(() => {
    const isHeld = (arrow: Element | null) => (arrow as unknown) === document.activeElement
    if (page === 0 && isHeld(previous.current)) next.current?.focus()
    if (page === pageCount - 1 && isHeld(next.current)) previous.current?.focus()
  }, [page, pageCount])

  return (
    <>
      <View ref={marker} />
      <Arrow
        ref={previous}
        label={t('previous')}
        icon={CHEVRON_LEFT}
        side="left"
        isHidden={page === 0}
        onPress={() => move(-1)}
      />
      <Arrow
        ref={next}
        label={t('next')}
        icon={CHEVRON_RIGHT_BLACK}
        side="right"
        isHidden={page >= pageCount - 1}
        onPress={() => move(1)}
      />
    </>
  )
}

interface ArrowProps {
  ref: Ref<Element>
  label: string
  icon: ImageSourcePropType
  side: 'left' | 'right'
  isHidden: boolean
  onPress: () => void
}

/** Stays in the page while hidden: it may hold the keyboard, which would otherwise lose its place. */
const Arrow = ({ref, label, icon, side, isHidden, onPress}: ArrowProps) => (
  <Pressable
    ref={ref}
    accessibilityRole="button"
    accessibilityLabel={label}
    aria-hidden={isHidden}
    tabIndex={isHidden ? -1 : 0}
    onPress={onPress}
    style={[styles.arrow, {[side]: metrics.spacing}, isHidden && styles.hidden]}
  >
    <Image source={icon} resizeMode="contain" style={styles.icon} />
  </Pressable>
)

const SIZE = 40

const styles = StyleSheet.create({
  arrow: {
    position: 'absolute',
    top: '50%',
    marginTop: -SIZE / 2,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.9)',
  },
  hidden: {opacity: 0, pointerEvents: 'none'},
  icon: {width: 16, height: 16},
})
