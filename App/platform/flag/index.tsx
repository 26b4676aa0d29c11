import * as flags from 'country-flag-icons/string/3x2'
import {View} from 'react-native'
import {SvgXml} from 'react-native-svg'
import {type FlagProps, flagStyle} from './types'

const drawings: Record<string, string> = flags

/** The flag of a country. Many systems have no signs for flags among their emoji. */
export function Flag({country, width}: FlagProps) {
  const drawing = drawings[country.toUpperCase()]
  return <View style={flagStyle(width)}>{drawing ? <SvgXml xml={drawing} width="100%" height="100%" /> : null}</View>
}
