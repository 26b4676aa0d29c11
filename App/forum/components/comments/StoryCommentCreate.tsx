/*
 * Joins the composer bar to the unsent comment on a post. The text is kept under a key for that
 * post, and sending passes on only the post's id, not the text.
 */
import {useState} from 'react'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {postComment} from '../../state/postComment'
import {getStory} from '../../state/stories'
import {newCommentOn, useUnsentWords} from '../../state/useUnsentWords'
import {MessageComposer} from './MessageComposer'

interface StoryCommentCreateProps {
  /** Of the post. */
  id: number
  onPosted: () => void
}

/** Where people comment on a post, unless it takes no comments. */
export function StoryCommentCreate({id, onPosted}: StoryCommentCreateProps) {
  const t = useTexts('components.storyCommentCreate')
  const dispatch = useDispatch()
  // Only a known refusal hides the bar. A post that is not loaded, or has no such setting, counts
  // as open to comments.
  const takesComments = useSelector((state) => (getStory(state, id)?.allowComments ?? true) === true)
  // An emptied field is stored as undefined and read back as an empty string.
  const [text = '', setText] = useUnsentWords(newCommentOn(id))
  const [loading, setLoading] = useState(false)
  // Must stay below the hooks, which React needs in the same order at each render.
  if (!takesComments) return null
  const post = async () => {
    setLoading(true)
    // onPosted runs only if the dispatch gives a truthy result; loading ends after either answer.
    if (await dispatch(postComment(id))) onPosted()
    setLoading(false)
  }
  return (
    <MessageComposer
      placeholder={t('placeholder')}
      label={t('label')}
      value={text}
      onChangeText={(changed) => setText(changed || undefined)}
      loading={loading}
      onSendPress={post}
    />
  )
}
