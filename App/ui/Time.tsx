import {memo, useEffect, useState} from 'react'
import {type StyleProp, StyleSheet, Text, type TextProps, type TextStyle} from 'react-native'
import {format} from '@/core/format/time'
import {useTranslator} from '@/core/i18n/t'
import {metrics} from './theme/metrics'

export const INTERVAL = 60_000
export const INITIAL_TIMER_VALUE = 0

interface TimeProps {
  children: Date | string
  style?: StyleProp<TextStyle>
  /** From two months on the month and year in place of a count. */
  limitedToMonth?: boolean
  /** Begins with the words for a listing that is not live yet. */
  liveIn?: boolean
}

export const TimeAgo = ({style, ...props}: TextProps) => <Text {...props} style={[styles.text, style]} />

/** How long ago a moment was, or how soon it comes, kept current while it is on screen. */
export const Time = memo(
  function Time({children, style, limitedToMonth = false, liveIn = false}: TimeProps) {
    const {t} = useTranslator()
    const [, setTimer] = useState(INITIAL_TIMER_VALUE)

    useEffect(() => {
      const interval = setInterval(() => setTimer((timer) => timer + 1), INTERVAL)
      return () => clearInterval(interval)
    }, [])

    return <TimeAgo style={style}>{format(children, limitedToMonth, liveIn, t)}</TimeAgo>
  },
  // Rows pass a fresh style each time; only another moment changes the words.
  (before, after) => before.children === after.children,
)

const styles = StyleSheet.create({
  text: {
    fontFamily: metrics.fonts.medium,
    fontSize: metrics.fontSizes.xsmall,
    lineHeight: 15,
    letterSpacing: metrics.letterSpacing.small,
    color: metrics.colors.grey,
  },
})
