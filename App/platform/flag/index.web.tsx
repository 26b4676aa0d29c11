/*
 * Draws a country's flag as an image from its SVG text, or nothing for an unknown code.
 */
import * as flags from 'country-flag-icons/string/3x2'
import {type FlagProps, flagStyle} from './types'

const drawings: Record<string, string> = flags

export function Flag({country, width}: FlagProps) {
  const drawing = drawings[country.toUpperCase()]
  if (!drawing) return null
  // Unencoded, a "#" in the SVG would cut the address short.
  return <img alt="" src={`data:image/svg+xml,${encodeURIComponent(drawing)}`} style={flagStyle(width)} />
}
