import {useEffect, useRef} from 'react'
import type {MarkerHandle} from '@/platform/map/types'
import {MARKER_REDRAW_TIMEOUT} from './constants'

/** Phones draw a marker once, mostly before its picture has loaded. `redraw` shows them what came later. */
export function useMarkerRedraw() {
  const marker = useRef<MarkerHandle>(null)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  const redraw = () => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => marker.current?.redraw(), MARKER_REDRAW_TIMEOUT)
  }
  return {marker, redraw}
}
