import {DEFAULT_SPLIT, em, LINK_SPLIT} from '@/ui/em'
import {Text} from '@/ui/Text'
import {UrlEmphasis} from '@/ui/TextWithLink'

/** The marked parts of a help text: emphasis, or else links. Goes inside a `Text`. */
export function answer(text: string) {
  if (text.includes(DEFAULT_SPLIT)) return em(text, Text, {weight: 'medium'})
  return em(text, UrlEmphasis, {underline: true}, LINK_SPLIT)
}
