/*
 * Connects the composer to the store in two ways: Answer writes in a conversation that exists, and
 * Request writes the first message about a listing. Each keeps its text as a draft under its own
 * key. Answer dispatches the message at once, while Request waits for a promise and hands the new
 * conversation's id to its parent.
 */
import {useEffect, useRef, useState} from 'react'
import {getConversation} from '@/conversations/state/conversations'
import {requestDraft} from '@/conversations/state/createConversation'
import {sendMessage} from '@/conversations/state/sendMessage'
import {setChatStatus} from '@/conversations/state/setChatStatus'
import {useDraft} from '@/conversations/state/useDraft'
import {ChatState} from '@/conversations/state/values'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {useArticle} from '@/listing/state/useArticle'
import {useUser} from '@/profiles/state/useUser'
import {ComposerBar} from './ComposerBar'
import {requestListing, runningRequest} from './requestListing'

const TYPING_MILLISECONDS = 500

/** Tells the others what the user is doing: "composing" once for each burst of keys. */
function useChatStates(conversationId: number) {
  const dispatch = useDispatch()
  const typing = useRef<ReturnType<typeof setTimeout>>(undefined)
  // A timer left running would report typing after the user has left the screen.
  useEffect(() => () => clearTimeout(typing.current), [])
  const tell = (state: ChatState) => {
    // Any state told now overrules a pending "composing", so leaving the field is not followed by
    // a late report of typing.
    clearTimeout(typing.current)
    dispatch(setChatStatus(conversationId, state))
  }
  return {
    onFocus: () => tell(ChatState.ACTIVE),
    onBlur: () => tell(ChatState.INACTIVE),
    tellTyping() {
      // Each key starts the wait afresh. Keys at 0, 200 and 400 milliseconds lead to a single
      // report at 900.
      clearTimeout(typing.current)
      typing.current = setTimeout(() => tell(ChatState.COMPOSING), TYPING_MILLISECONDS)
    },
    forgetTyping: () => clearTimeout(typing.current),
  }
}

function Answer({conversationId}: {conversationId: number}) {
  const dispatch = useDispatch()
  // The fallback stands outside the selector, which therefore never returns a new array of its
  // own.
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
        // Dropped first, so that no "composing" follows the message. Clearing the draft before the
        // dispatch loses nothing, as text is this render's constant and still holds the words.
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
  const [text, setText] = useDraft(requestDraft(articleId), name && t('prefilledMessage', {name}))
  // Looks once, on mounting, for a request that was started earlier for the same listing.
  const [request, setRequest] = useState(() => runningRequest(articleId))
  // Holds the latest callback, so the effect can depend on the request alone and need not run
  // again when the parent passes a new function.
  const open = useRef(setConversationId)
  open.current = setConversationId
  // Whoever has gone back and come again still finds the request on its way.
  useEffect(() => {
    let isHere = true
    request?.then((id) => {
      if (!isHere) return
      // Clears the busy state whatever came back. Without an id the user stays here and can send
      // again.
      setRequest(undefined)
      if (id) open.current(id)
    })
    return () => {
      isHere = false
    }
  }, [request])
  const send = () => setRequest(dispatch(requestListing(articleId, text)))
  return <ComposerBar name={name} text={text} onChangeText={setText} onSend={send} isSending={Boolean(request)} />
}

interface NewMessageProps extends Partial<RequestProps> {
  conversationId?: number
}

/**
 * A conversation wins over a listing when both are given. With neither, or with a listing but no
 * callback, nothing is drawn.
 */
export function NewMessage({conversationId, articleId, setConversationId}: NewMessageProps) {
  if (conversationId) return <Answer conversationId={conversationId} />
  return articleId && setConversationId ? <Request articleId={articleId} setConversationId={setConversationId} /> : null
}
