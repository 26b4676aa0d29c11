import {memo, useEffect, useState} from 'react'
import type {StyleProp, TextStyle} from 'react-native'
import styled from 'styled-components/native'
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

export const TimeAgo = styled.Text`
  font-family: ${metrics.fonts.medium};
  font-size: ${metrics.fontSizes.xsmall}px;
  line-height: 15px;
  letter-spacing: ${metrics.letterSpacing.small}px;
  color: ${metrics.colors.grey};
`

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
