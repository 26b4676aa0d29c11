/*
 * Shows a user's first name in the dark colour unless told otherwise, and an empty text while the
 * name is unknown.
 */
import {Text, type TextProps} from '@/ui/Text'
import {fontColors} from '@/ui/theme/names'
import {useUser} from '../state/useUser'

type Props = {id?: number} & Pick<TextProps, 'size' | 'weight' | 'color' | 'hexColor' | 'numberOfLines'>

export function UserFirstName({id, color = fontColors.DARK, ...look}: Props) {
  const user = useUser(id)
  return (
    <Text color={color} {...look}>
      {user?.firstName ?? ''}
    </Text>
  )
}
