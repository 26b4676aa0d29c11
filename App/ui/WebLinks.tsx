import {useDispatch} from '@/core/store/hooks'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {markupText} from './em'
import {Text} from './Text'
import {colors} from './theme/colors'

/** The full stop or bracket behind an address belongs to the sentence. */
const ADDRESS = /((?:\bhttps?:\/\/|\bmailto:)[^\s<>"]*[^\s<>"'.,;:!?)\]])/i

export const hasWebLinks = (text: string) => ADDRESS.test(text)

interface WebLinksProps {
  children: string
  onOpen?: (url: string) => void
}

/** Makes the addresses pressable that people write in their texts, but no others than web and e-mail. Goes inside a `Text`. */
export function WebLinks({children, onOpen}: WebLinksProps) {
  const dispatch = useDispatch()
  return children.split(ADDRESS).map((piece, index) =>
    index % 2 ? (
      <Text
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of one text never change places.
        key={index}
        underline
        hexColor={colors.core.primary}
        onPress={() => {
          dispatch(redirectToExternalUrl(piece))
          onOpen?.(piece)
        }}
      >
        {piece}
      </Text>
    ) : (
      piece
    ),
  )
}
markupText(WebLinks)
