/*
 * Chooses between a thread and the form that asks for a listing, by the route's parameters. A
 * conversation id wins over an article id, and with neither the screen stays empty. When the
 * form's request has produced a conversation, the new id is written into the parameters, and the
 * same screen goes on as its thread.
 */
import {type NavigationProp, useNavigation} from '@react-navigation/native'
import {useEffect} from 'react'
import {useDispatch} from '@/core/store/hooks'
import {fetchArticle} from '@/listing/state/fetchArticlesById'
import {type ParamList, useParams} from '@/navigation/routeParams'
import {pausePreviousNextButtons} from '@/platform/keyboardToolbar'
import {EndingAtKeyboard} from '@/ui/KeyboardSafeView'
import {MessageThread} from '../components/thread/MessageThread'
import {RequestArticle} from '../components/thread/RequestArticle'
import {useThreadHeader} from '../components/thread/useThreadHeader'
import {useWayBack} from '../components/thread/useWayBack'

/** A conversation, or the request that begins one. */
export function Messages() {
  const {conversationId, articleId} = useParams('Messages')
  const navigation = useNavigation<NavigationProp<ParamList, 'Messages'>>()
  const dispatch = useDispatch()
  useThreadHeader(conversationId, articleId)
  useWayBack()
  useEffect(pausePreviousNextButtons, [])

  const setConversationId = (id: number) => {
    // It now has a conversation of the user's.
    dispatch(fetchArticle(articleId))
    // Parameters are merged, so `articleId` stays beside the new id. The changed id also makes the
    // header hook run again.
    navigation.setParams({conversationId: id})
  }
  return (
    <EndingAtKeyboard>
      {conversationId ? (
        <MessageThread key={conversationId} conversationId={conversationId} />
      ) : articleId ? (
        <RequestArticle articleId={articleId} setConversationId={setConversationId} />
      ) : null}
    </EndingAtKeyboard>
  )
}
