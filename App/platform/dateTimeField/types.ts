export interface DateTimeFieldProps {
  mode: 'date' | 'time'
  value?: Date
  /** In browsers a field can also be emptied. */
  onChange: (value?: Date) => void
  /** Nothing before it can be chosen. */
  minimum?: Date
  /** The value in words, or what to choose. */
  text: string
  accessibilityLabel: string
}

/** How two fields share a row: a day has more words than a time. */
export const SHARE = {date: 3, time: 2}
