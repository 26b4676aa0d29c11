import type {ReactNode} from 'react'
import {Text, type TextProps} from '@/ui/Text'

const DELIMITER = /\[\[|\]\]/

/** Cuts a text at its "[[label url]]" links. Every second piece is a link, its address after the last blank. */
export function linkPieces(text: string) {
  return text.split(DELIMITER).map((piece, position) => {
    if (position % 2 === 0) return {label: piece}
    const blank = piece.lastIndexOf(' ')
    return {label: piece.slice(0, Math.max(blank, 0)), url: piece.slice(blank + 1)}
  })
}

export interface LinkTextOptions {
  open: (url: string) => void
  linkStyle: TextProps
  textProps?: TextProps
}

/** The text itself when it holds no link, else text elements with a pressable one for each link. */
export function withLinks(text: string, {open, linkStyle, textProps}: LinkTextOptions): ReactNode {
  if (!text.includes('[[')) return text
  return linkPieces(text).map(({label, url}, position) => {
    const link = url === undefined ? undefined : {...linkStyle, onPress: () => open(url)}
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of one text never change places.
      <Text key={position} {...textProps} {...link}>
        {label}
      </Text>
    )
  })
}
