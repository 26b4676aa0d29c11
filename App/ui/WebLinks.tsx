import {useDispatch} from '@/core/store/hooks'
import {isLink} from '@/navigation/links'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {markupText} from './em'
import {Text} from './Text'
import {colors} from './theme/colors'

/** The full stop or bracket behind an address belongs to the sentence. */
const ADDRESS = /((?:\bhttps?:\/\/|\bmailto:)[^\s<>"|]*[^\s<>"'.,;:!?)\]|])/i

/** An address with words to show in its place: "||address|label||". */
const LABELLED = /(\|\|[a-z][a-z\d+.-]*:[^\s|]+\|[^|]+\|\|)/i

/** Whoever reads an address must not be led to another one. */
const POSES_AS_ADDRESS = /\S\.[\p{L}\d]|:\/\/|@/u

export const hasWebLinks = (text: string) => ADDRESS.test(text)

interface Piece {
  text: string
  url?: string
}

const plainPieces = (text: string): Piece[] =>
  text.split(ADDRESS).map((piece, index) => ({text: piece, url: index % 2 ? piece : undefined}))

function labelledPiece(markup: string): Piece {
  const [url = '', label = ''] = markup.slice(2, -2).split('|')
  if (!isLink(url, 'people')) return {text: label}
  return {text: POSES_AS_ADDRESS.test(label) ? url : label, url}
}

interface WebLinksProps {
  children: string
  /** Some texts give their links labels. */
  labelled?: boolean
  onOpen?: (url: string) => void
}

/** Makes the addresses pressable that people write in their texts, but no others than web and e-mail. Goes inside a `Text`. */
export function WebLinks({children, labelled, onOpen}: WebLinksProps) {
  const dispatch = useDispatch()
  const pieces = labelled
    ? children.split(LABELLED).flatMap((part, index) => (index % 2 ? labelledPiece(part) : plainPieces(part)))
    : plainPieces(children)
  return pieces.map(({text, url}, index) =>
    url ? (
      <Text
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of one text never change places.
        key={index}
        underline
        hexColor={colors.core.primary}
        onPress={() => {
          dispatch(redirectToExternalUrl(url))
          onOpen?.(url)
        }}
      >
        {text}
      </Text>
    ) : (
      text
    ),
  )
}
markupText(WebLinks)
