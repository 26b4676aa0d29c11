/*
 * Draws a native select whose options carry their values as text, and turns the chosen text back
 * into the item's own value before it reports it. The look picks the style, and also whether the
 * select opens by itself or shows several rows at once. The selection stays with the parent: a
 * change is only reported, and shows once a new `selectedValue` comes in.
 */
import {type CSSProperties, useEffect, useRef} from 'react'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import type {PickerProps} from './types'

export type {PickerItem, PickerProps} from './types'

/**
 * Encoded, since the quotes in the drawing, or a `#` in its colour, would end the URL early.
 */
const ARROW = `url("data:image/svg+xml,${encodeURIComponent(
  `<svg xmlns="http://www.w3.org/2000/svg" width="12" height="8" fill="none" stroke="${colors.base.greyDark}"
    stroke-width="2" stroke-linecap="round" stroke-linejoin="round"><path d="M1 1.5l5 5 5-5"/></svg>`,
)}")`

const base: CSSProperties = {
  boxSizing: 'border-box',
  maxWidth: '100%',
  margin: 0,
  border: 0,
  color: colors.base.black,
  backgroundColor: 'transparent',
  fontFamily: metrics.fonts.family,
  fontSize: metrics.fontSizes.normal,
  lineHeight: 1.5,
}
const dropDown: CSSProperties = {
  ...base,
  appearance: 'none',
  background: `${ARROW} no-repeat right 12px center`,
  cursor: 'pointer',
  padding: '6px 32px 6px 12px',
  textOverflow: 'ellipsis',
}
const framed: CSSProperties = {
  ...dropDown,
  width: '100%',
  minHeight: metrics.button.mediumHeight,
  border: `1px solid ${metrics.colors.lightGrey}`,
  borderRadius: metrics.borderRadius.medium,
}
const looks = {
  inline: {...dropDown, backgroundPosition: 'right center', paddingRight: 20, textAlign: 'right' as const},
  unfolded: framed,
  framed,
  list: {...base, display: 'block', width: '100%', maxWidth: metrics.widescreen.minWidth, margin: '0 auto'},
}

/**
 * The most rows shown at once: 10 options give 6 rows and 4 give 4, but a single one gives 2,
 * because a select of size 1 is a drop-down again.
 */
const LIST_ROWS = 6
const listRow: CSSProperties = {
  padding: metrics.halfSpacing,
  borderRadius: metrics.borderRadius.medium,
  textAlign: 'center',
}

/** The browser's drop-down, in the app's clothes. */
export function Picker<Value extends string | number>(props: PickerProps<Value>) {
  const {items, selectedValue, onValueChange, accessibilityLabel, errorId, testID, look} = props
  const element = useRef<HTMLSelectElement>(null)
  const unfolded = look === 'unfolded'
  // The select exists only after rendering, so opening it waits for the effect. A new value does
  // not open it again.
  useEffect(() => {
    if (!unfolded) return
    element.current?.focus()
    try {
      element.current?.showPicker()
    } catch {
      // Without a press just before, the browser leaves opening it to the user.
    }
  }, [unfolded])

  // Compared as text, so 5 and "5" mark the same option. Without a match the hidden empty option
  // is selected; otherwise the browser would show the first option as if it were chosen.
  const selected = items.find(({value}) => String(value) === String(selectedValue))
  return (
    <select
      ref={element}
      aria-label={accessibilityLabel}
      aria-invalid={errorId ? true : undefined}
      aria-describedby={errorId}
      data-testid={testID}
      size={look === 'list' ? Math.max(2, Math.min(items.length, LIST_ROWS)) : undefined}
      style={looks[look ?? 'framed']}
      value={selected ? String(selected.value) : ''}
      onChange={({target}) => {
        const item = items.find(({value}) => String(value) === target.value)
        if (item) onValueChange(item.value)
      }}
    >
      {selected ? null : <option value="" hidden />}
      {items.map(({label, value}) => (
        <option key={value} value={String(value)} style={look === 'list' ? listRow : undefined}>
          {label}
        </option>
      ))}
    </select>
  )
}
