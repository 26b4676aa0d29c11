/*
 * Wraps the browser's date or time input and lays the value in words over it while it has no
 * focus. Each change is kept as raw text in typed, and goes to the parent as a Date only when it
 * is not before the minimum. Leaving the field settles what is left: a text that is too early
 * becomes the minimum, and the parent's value shows again.
 */
import {type CSSProperties, useState} from 'react'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {type DateTimeFieldProps, SHARE} from './types'

const two = (number: number) => String(number).padStart(2, '0')

/** As the browser's fields write them, which reads in the order of time. */
const write = {
  date: (date: Date) => `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`,
  time: (date: Date) => `${two(date.getHours())}:${two(date.getMinutes())}`,
}
const read = {
  // The added time makes the browser read the day in local time; a bare date would count as UTC
  // and fall on the day before in zones west of it.
  date: (text: string) => new Date(`${text}T00:00`),
  time: (text: string) => {
    // A time of day becomes today at that time: "09:30" gives today, 9:30, with seconds and
    // milliseconds at zero.
    const [hours = 0, minutes = 0] = text.split(':').map(Number)
    return new Date(new Date().setHours(hours, minutes, 0, 0))
  },
}

/** The browser's own field. It shows the value in words, except while somebody is typing in it. */
export function DateTimeField({mode, value, onChange, minimum, text, accessibilityLabel}: DateTimeFieldProps) {
  const [isFocused, setFocused] = useState(false)
  const [typed, setTyped] = useState<string>()
  const least = minimum && write[mode](minimum)

  // Texts are compared instead of dates, which works because both are padded and run from the
  // largest unit to the smallest: "0002-05-01" sorts before "2024-05-01", so it stays in typed
  // without reaching the parent.
  const change = (next: string) => {
    setTyped(next)
    // On the way to 2030 somebody types the year 2.
    if (!least || next >= least) onChange(next ? read[mode](next) : undefined)
  }
  // Clearing typed hands the display back to value, so a half-typed text does not outlive the
  // focus.
  const leave = () => {
    if (typed && least && typed < least) onChange(minimum)
    setTyped(undefined)
    setFocused(false)
  }
  return (
    <div style={{...frame, flex: SHARE[mode]}}>
      <input
        type={mode}
        aria-label={accessibilityLabel}
        value={typed ?? (value ? write[mode](value) : '')}
        min={least}
        onChange={({target}) => change(target.value)}
        onClick={({currentTarget}) => currentTarget.showPicker?.()}
        onFocus={() => setFocused(true)}
        onBlur={leave}
        style={{...field, color: isFocused ? colors.base.black : 'transparent'}}
      />
      {isFocused ? null : (
        <span aria-hidden style={{...words, color: value ? colors.base.black : colors.base.greyDark}}>
          {text}
        </span>
      )}
    </div>
  )
}

const frame: CSSProperties = {position: 'relative', minWidth: 0}
const font: CSSProperties = {fontFamily: metrics.fonts.family, fontSize: metrics.fontSizes.normal}
const field: CSSProperties = {
  ...font,
  boxSizing: 'border-box',
  width: '100%',
  height: metrics.button.mediumHeight,
  padding: `0 ${metrics.threeQuarterSpacing}px`,
  border: `1px solid ${colors.base.greyLight}`,
  borderRadius: metrics.borderRadius.medium,
  backgroundColor: colors.base.white,
  cursor: 'pointer',
}
/**
 * Clicks must pass through the words to the input beneath, which opens the picker.
 */
const words: CSSProperties = {
  ...font,
  position: 'absolute',
  inset: `0 36px 0 ${metrics.threeQuarterSpacing}px`,
  lineHeight: `${metrics.button.mediumHeight}px`,
  overflow: 'hidden',
  textOverflow: 'ellipsis',
  whiteSpace: 'nowrap',
  pointerEvents: 'none',
}
