/*
 * Maps a header, subheader and redirect onto the name, description and press handler of
 * `IconWithTextBlocks`, and passes the icon and analytics props through untouched.
 */
import type {ImageSourcePropType} from 'react-native'
import {IconWithTextBlocks, type IconWithTextBlocksProps} from './IconWithTextBlocks'

interface ItemCreateRowProps extends Pick<IconWithTextBlocksProps, 'event' | 'eventParams'> {
  header: string
  subheader: string
  icon: ImageSourcePropType
  redirect: () => void
}

/** One thing to add. */
export const ItemCreateRow = ({header, subheader, redirect, ...row}: ItemCreateRowProps) => (
  <IconWithTextBlocks {...row} iconSize={40} name={header} description={subheader} onPress={redirect} />
)
