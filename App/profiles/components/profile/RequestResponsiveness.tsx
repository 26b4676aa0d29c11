/*
 * Turns a user's response rate and response time into one or two sentences beside an envelope, or
 * into a single sentence that says there is no data. The raw values are first made into numbers or
 * undefined, missing ones are then dropped, and the component lays out what is left, which is at
 * least one line.
 */
import {StyleSheet, View} from 'react-native'
import {getResponseTime} from '@/core/format/time'
import {useTranslator} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {Image} from '@/ui/Image'
import {images} from '@/ui/images'
import {Text} from '@/ui/Text'
import {TextWithEmphasis} from '@/ui/TextWithEmphasis'
import {metrics} from '@/ui/theme/metrics'
import {readUsers} from '../../state/users'

/** The service sends these figures as numbers or as texts, and none for people who have had no requests yet. */
function toFigure(value: unknown) {
  // By way of String, null becomes 'null' and parses to NaN, and so to undefined, while '0.875'
  // gives 0.875 and 0 stays 0. Number(null) would be 0 and would claim that somebody never
  // replies.
  const figure = Number.parseFloat(String(value))
  return Number.isNaN(figure) ? undefined : figure
}

function useLines(userId?: number) {
  const {t} = useTranslator()
  // The empty object is added outside the selector: made inside, it would be a new object each
  // time and look like a change of state.
  const statistics = useSelector((state) => userId && readUsers(state, 'items', userId, 'statistics')) || {}
  const rate = toFigure(statistics['response-rate'])
  const time = toFigure(statistics['response-time'])
  const texts = 'components.requestResponsiveness'
  // A missing figure leaves false, which the filter takes out. The tests are against undefined,
  // not for truth, so a rate of 0 still gets its line, with Math.round(0 * 100) as 0.
  const lines = [
    rate !== undefined && t(`${texts}.responseRate`, {responseRate: Math.round(rate * 100)}),
    time !== undefined && t(`${texts}.responseTime`, {responseTime: getResponseTime(time, t)}),
  ].filter((line) => line !== false)
  return lines.length > 0 ? lines : [t(`${texts}.empty`)]
}

/** How often and how fast somebody answers requests. */
export function RequestResponsiveness({userId, padded}: {userId?: number; padded: boolean}) {
  const lines = useLines(userId)
  return (
    <View style={[styles.row, padded && styles.padded]}>
      <Image
        source={images.ENVELOPE}
        resizeMode="contain"
        style={[styles.icon, lines.length > 1 && styles.besideTwoLines]}
      />
      <View style={styles.lines}>
        {lines.map((line) => (
          <Text key={line} size="small" weight="medium" color="grey">
            <TextWithEmphasis size="small" weight="medium" color={metrics.colors.black}>
              {line}
            </TextWithEmphasis>
          </Text>
        ))}
      </View>
    </View>
  )
}

const {spacing, oneAndAHalfSpacing, halfSpacing, quarterSpacing} = metrics

/**
 * The icon moves down a little when there are two lines, since the row aligns its children at the
 * top.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-start', maxWidth: '90%', paddingTop: spacing},
  padded: {paddingVertical: oneAndAHalfSpacing},
  icon: {width: 24, height: 24, marginRight: halfSpacing},
  besideTwoLines: {marginTop: quarterSpacing},
  lines: {flexShrink: 1},
})
