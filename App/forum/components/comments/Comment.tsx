/*
 * Shows one comment from the store and lets its author change it in place. KnownComment switches
 * between Display and Editor and owns the changed words, which live under a key made from the
 * comment's id rather than in the field. Saving closes the editor first and sends afterwards; a
 * failure opens it again with the same words. Both views draw themselves through CommentFrame, so
 * the switch keeps the layout.
 */
import {type ComponentRef, memo, useState} from 'react'
import {type ImageSourcePropType, StyleSheet, type TextInput} from 'react-native'
import {useTexts, useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {redirectToUserProfile} from '@/navigation/redirects/profile'
import {isWeb} from '@/platform/checks'
import {Avatar} from '@/profiles/components/Avatar'
import {NewbieLabel, NewbieLabelSize} from '@/profiles/components/NewbieLabel'
import {UserFirstName} from '@/profiles/components/UserFirstName'
import {getAccountId} from '@/profiles/state/account'
import {resourceReporter} from '@/reporting/resourceReporter'
import {ReportRoute} from '@/reporting/state/reportTypes'
import {ringInside} from '@/ui/focusRing'
import {unlimited} from '@/ui/formFieldStyles'
import {Image} from '@/ui/Image'
import {Input} from '@/ui/Input'
import {EDIT, FLAG} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {readStories, type StoryComment} from '../../state/stories'
import {changeOf, forgetWords, useUnsentWords} from '../../state/useUnsentWords'
import {editComment, tellCommentFailure} from '../../state/writeComment'
import {CommentFrame} from './CommentFrame'
import {CommentText} from './CommentText'

const log = logger('components:comment')

/** A comment in the list. Its author may change it. */
export const Comment = memo(function Comment({id, storyId}: {id: number; storyId: number}) {
  const comment = useSelector((state) => readStories(state, 'items', storyId, 'comments', id))
  // A comment that is not in the store draws nothing, and KnownComment can rely on having one.
  return comment ? <KnownComment comment={comment} /> : null
})

/** Words that are on their way already stand where the comment will. */
function KnownComment({comment}: {comment: StoryComment}) {
  const {id, storyId, content} = comment
  const dispatch = useDispatch()
  // Undefined means that there is no change under way. An empty string is a change as well: the
  // author has cleared the field.
  const [changed, setChanged] = useUnsentWords(changeOf(id))
  // Read only when the comment mounts. If unsent words are found then, the editor opens on them at
  // once, so a half-made change is not hidden behind the old text.
  const [isEditing, setEditing] = useState(changed !== undefined)
  // Calling setChanged without an argument drops the words, so that Display falls back to the
  // stored content.
  const stop = () => {
    setEditing(false)
    setChanged()
  }
  const save = async () => {
    // Nothing typed (undefined) and nothing but blanks both end here, with the editor still open.
    // "  " trims to an empty string and is never sent.
    if (!changed?.trim()) return
    // Closes before the request, so the new words are on show while it runs; Display gets changed
    // ahead of content.
    setEditing(false)
    try {
      await dispatch(editComment(storyId, id, changed))
      // Comes only after the edit has succeeded. If the words were forgotten earlier, a failure
      // would have nothing to reopen the editor with.
      dispatch(forgetWords(changeOf(id), changed))
    } catch (code) {
      log('The comment stays as it was', code)
      // The words were not cleared, so the author finds them in the field and can try again or
      // cancel.
      setEditing(true)
      dispatch(tellCommentFailure(storyId, code))
    }
  }
  if (!isEditing) {
    return <Display comment={comment} content={changed ?? content} onEditPress={() => setEditing(true)} />
  }
  // With ?? a cleared field stays empty. With || the old content would jump back as soon as the
  // last letter was deleted.
  return (
    <Editor comment={comment} content={changed ?? content} onChangeText={setChanged} onSave={save} onCancel={stop} />
  )
}

const Name = ({userId}: {userId: number}) => (
  <UserFirstName id={userId} size="small" weight="bold" hexColor={colors.core.primary} />
)

interface DisplayProps {
  comment: StoryComment
  content: string
  onEditPress: () => void
}

function Display({comment, content, onEditPress}: DisplayProps) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const {id, userId} = comment
  // Decides the corner: the owner gets the button that opens the editor, everybody else the one
  // that reports the comment.
  const isOwner = useSelector((state) => getAccountId(state) === userId)
  const showUser = () => redirectToUserProfile(userId)
  return (
    <CommentFrame
      comment={comment}
      avatar={
        // The name beside it leads to the same place.
        <Pressable aria-hidden tabIndex={-1} onPress={showUser}>
          <Avatar userId={userId} />
        </Pressable>
      }
      name={
        <>
          <Pressable accessibilityRole="link" onPress={showUser}>
            <Name userId={userId} />
          </Pressable>
          <NewbieLabel userId={userId} labelSize={NewbieLabelSize.SMALL} iconOnly inComment />
        </>
      }
      corner={
        isOwner ? (
          <Corner icon={EDIT} label={t('components.storyComments.editComment')} onPress={onEditPress} />
        ) : (
          <Corner
            icon={FLAG}
            label={t('components.storyComments.reportComment')}
            onPress={() => dispatch(resourceReporter(ReportRoute.COMMENT, {id}, t))}
          />
        )
      }
    >
      <CommentText>{content}</CommentText>
    </CommentFrame>
  )
}

interface CornerProps {
  icon: ImageSourcePropType
  label: string
  onPress: () => void
}

/**
 * Lies over the top right of the frame without taking room in its row, which is why the frame
 * keeps the name clear of it.
 */
const Corner = ({icon, label, onPress}: CornerProps) => (
  <Pressable {...ringInside} accessibilityLabel={label} onPress={onPress} style={styles.corner}>
    <Image source={icon} style={styles.icon} />
  </Pressable>
)

/** The field opens with the keyboard up. Browsers would put the caret before the first word. */
function writeOn(field: ComponentRef<typeof TextInput> | null) {
  // The field may be null, hence the optional calls. The function stands outside Editor so that it
  // stays the same from render to render; React calls a ref callback again whenever it is given a
  // new function, and that would throw the caret to the end while somebody types.
  field?.focus()
  const area = isWeb() ? (field as HTMLTextAreaElement | null) : null
  // Equal ends place the caret without selecting anything: for "Hello" both are 5. On other
  // platforms area is null and the caret is left alone.
  area?.setSelectionRange(area.value.length, area.value.length)
}

/**
 * The editor keeps no text of its own: each change goes up through onChangeText and comes back as
 * content.
 */
interface EditorProps {
  comment: StoryComment
  content: string
  onChangeText: (text: string) => void
  onSave: () => void
  onCancel: () => void
}

/**
 * Passes no corner to the frame, so a comment can't be reported or opened a second time while it
 * is being changed. Avatar and name are not pressable here either, unlike in Display.
 */
function Editor({comment, content, onChangeText, onSave, onCancel}: EditorProps) {
  const t = useTexts('components.comment.edit')
  return (
    <CommentFrame
      comment={comment}
      avatar={<Avatar userId={comment.userId} />}
      name={<Name userId={comment.userId} />}
      actions={
        <>
          <Pressable hitSlop={metrics.halfSpacing} onPress={onCancel}>
            <Text size="small" color="grey">
              {t('cancel')}
            </Text>
          </Pressable>
          <Pressable hitSlop={metrics.halfSpacing} onPress={onSave}>
            <Text size="small" weight="bold" underline hexColor={colors.core.primary}>
              {t('update')}
            </Text>
          </Pressable>
        </>
      }
    >
      <Input
        multiline
        getInputRef={writeOn}
        value={content}
        onChangeText={onChangeText}
        accessibilityLabel={t('field')}
        style={styles.field}
      />
    </CommentFrame>
  )
}

/**
 * In field, unlimited is spread first so that the padding and line height after it win.
 */
const styles = StyleSheet.create({
  corner: {position: 'absolute', top: 0, right: 0, padding: metrics.halfSpacing},
  icon: {width: 16, height: 16},
  field: {...unlimited, paddingHorizontal: 0, lineHeight: 22},
})
