import {useEffect, useRef, useState} from 'react'
import {getConversation} from '@/conversations/state/conversations'
import {createConversation} from '@/conversations/state/createConversation'
import {sendMessage} from '@/conversations/state/sendMessage'
import {setChatStatus} from '@/conversations/state/setChatStatus'
import {useDraft} from '@/conversations/state/useDraft'
import {ChatState} from '@/conversations/state/values'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {useArticle} from '@/listing/state/useArticle'
import {useUser} from '@/profiles/state/useUser'
import {ComposerBar} from './ComposerBar'
import {tellRequestFailure} from './requestErrors'

const TYPING_MILLISECONDS = 500

/** Tells the others what the user is doing: "composing" once for each burst of keys. */
function useChatStates(conversationId: number) {
  const dispatch = useDispatch()
  const typing = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(typing.current), [])
  const tell = (state: ChatState) => {
    clearTimeout(typing.current)
    dispatch(setChatStatus(conversationId, state))
  }
  return {
    onFocus: () => tell(ChatState.ACTIVE),
    onBlur: () => tell(ChatState.INACTIVE),
    tellTyping() {
      clearTimeout(typing.current)
      typing.current = setTimeout(() => tell(ChatState.COMPOSING), TYPING_MILLISECONDS)
    },
    forgetTyping: () => clearTimeout(typing.current),
  }
}

function Answer({conversationId}: {conversationId: number}) {
  const dispatch = useDispatch()
  const participants = useSelector((state) => getConversation(state, conversationId)?.participants) ?? []
  const name = useUser(participants[0])?.firstName
  const [text, setText] = useDraft(String(conversationId))
  const {tellTyping, forgetTyping, ...chatStates} = useChatStates(conversationId)
  return (
    <ComposerBar
      {...chatStates}
      conversationId={conversationId}
      isGroup={participants.length > 1}
      name={name}
      text={text}
      onChangeText={(changed) => {
        setText(changed)
        tellTyping()
      }}
      onSend={() => {
        forgetTyping()
        setText()
        dispatch(sendMessage(conversationId, text))
      }}
    />
  )
}

interface RequestProps {
  articleId: number
  setConversationId: (id: number) => void
}

/** The first message asks for the listing, which opens the conversation. */
function Request({articleId, setConversationId}: RequestProps) {
  const t = useTexts('components.messageThread')
  const dispatch = useDispatch()
  const listing = useArticle(articleId)
  const name = useUser(listing?.userId ?? undefined)?.firstName
  const [text, setText] = useDraft(`request-${articleId}`, name && t('prefilledMessage', {name}))
  const latest = useRef(text)
  latest.current = text
  const [isSending, setSending] = useState(false)

  const send = async () => {
    setSending(true)
    try {
      const id = await dispatch(createConversation(articleId, text))
      // What has been written meanwhile is not lost: it waits in the new conversation.
      if (latest.current !== text)
        dispatch({type: 'MESSAGE_DRAFTED', payload: {thread: String(id), text: latest.current}})
      setText()
      setConversationId(id)
    } catch (code) {
      dispatch(tellRequestFailure(articleId, code))
    } finally {
      setSending(false)
    }
  }
  return <ComposerBar name={name} text={text} onChangeText={setText} onSend={send} isSending={isSending} />
}

interface NewMessageProps extends Partial<RequestProps> {
  conversationId?: number
}

export function NewMessage({conversationId, articleId, setConversationId}: NewMessageProps) {
  if (conversationId) return <Answer conversationId={conversationId} />
  return articleId && setConversationId ? <Request articleId={articleId} setConversationId={setConversationId} /> : null
}
