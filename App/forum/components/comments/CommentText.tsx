import type {TextStyle} from 'react-native'
import {sendEvent} from '@/analytics/facade'
import {useDispatch} from '@/core/store/hooks'
import {withoutSignInToken} from '@/navigation/links'
import {Text} from '@/ui/Text'
import {WebLinks} from '@/ui/WebLinks'
import {copyComment} from '../../state/copyComment'

const recordLink = (url: string) => sendEvent('USER_GENERATED_LINK_OPENED', {url: withoutSignInToken(url)})

/** What somebody has written. On phones a long press copies it; in browsers people select what they want. */
export function CommentText({children}: {children: string}) {
  const dispatch = useDispatch()
  return (
    <Text onLongPress={() => dispatch(copyComment(children))} style={breaking}>
      <WebLinks labelled onOpen={recordLink}>
        {children}
      </WebLinks>
    </Text>
  )
}

/** Long addresses have no blanks to break at. */
const breaking = {wordBreak: 'break-word'} as TextStyle
