/*
 * Shows one post with its comments, and below them the field for a new one. The id comes from the
 * route; the post, its failure and the way to load it again come from one hook. A failure or a
 * post that is not there yet takes the place of the whole screen. Pulling down asks for the post
 * and the first page of comments again, and a comment just posted makes the list scroll to its
 * end.
 */
import {type ComponentRef, useEffect, useRef} from 'react'
import {type ScrollView, StyleSheet, View} from 'react-native'
import {PAGINATION} from '@/core/api/pagination'
import {addTexts} from '@/core/i18n/i18n'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {redirectToUserProfile} from '@/navigation/redirects/profile'
import {useParams} from '@/navigation/routeParams'
import {isWeb} from '@/platform/checks'
import {KeyboardFoot} from '@/platform/keyboard'
import {pausePreviousNextButtons} from '@/platform/keyboardToolbar'
import {RefreshControl} from '@/platform/refresh'
import {ActionBar} from '@/ui/ActionBar'
import {AboveKeyboard} from '@/ui/KeyboardSafeView'
import {Layout} from '@/ui/Layout'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {CommentCount} from '../components/card/CommentCount'
import {StoryBanner} from '../components/card/StoryBanner'
import {StoryAuthor} from '../components/card/StoryCard'
import {StoryDeleteReport} from '../components/card/StoryDeleteReport'
import {StoryLike} from '../components/card/StoryLike'
import {StoryCommentCreate} from '../components/comments/StoryCommentCreate'
import {StoryComments} from '../components/comments/StoryComments'
import {fetchComments} from '../state/fetchComments'
import {readStories, type Story} from '../state/stories'
import {useStory} from '../state/useStory'
import {newCommentOn} from '../state/useUnsentWords'
import writingTexts from '../writingTexts'

addTexts(writingTexts)

const log = logger('scenes:story-detail')

const {INITIAL_PAGE, RESULTS_PER_PAGE} = PAGINATION

const FullStory = ({story}: {story: Story}) => (
  <Layout.MaxWidth mobile>
    <View style={styles.story}>
      <StoryAuthor story={story} onAvatarPress={() => redirectToUserProfile(story.userId)} />
      <Text selectable scrollEnabled={false} style={styles.content}>
        {story.content}
      </Text>
      <StoryBanner id={story.id} zoomable />
    </View>
    <StoryDeleteReport id={story.id} />
    <ActionBar>
      <CommentCount count={story.commentCount} />
      <StoryLike id={story.id} />
    </ActionBar>
  </Layout.MaxWidth>
)

/** Brings a new comment into sight once it is drawn. */
function useEndInSight() {
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  // A ref, not state: setting it draws nothing anew, and the callbacks read its current value.
  const isAwaited = useRef(false)
  return {
    list,
    // Scrolls at once in case the comment is already laid out, and leaves the mark for the case
    // that the list has yet to grow.
    awaitEnd: () => {
      isAwaited.current = true
      list.current?.scrollToEnd()
    },
    // Runs whenever the content changes its height, also when older comments are added. Without
    // the mark, those would throw the reader to the end; clearing it limits a posted comment to
    // one further scroll.
    onContentSizeChange: () => {
      if (isAwaited.current) list.current?.scrollToEnd()
      isAwaited.current = false
    },
  }
}

/** A post in full, with what others say to it. */
export function StoryDetail() {
  const {id} = useParams('StoryDetail')
  const dispatch = useDispatch()
  const {story, failure, load} = useStory(id)
  // Reduced to a boolean, so that the selected value changes when a draft begins or is emptied,
  // not with every letter.
  const isWriting = useSelector((state) => Boolean(readStories(state, 'drafts', newCommentOn(id))))
  const {list, awaitEnd, onContentSizeChange} = useEndInSight()
  useEffect(pausePreviousNextButtons, [])
  const refresh = () => {
    // Whoever writes on a phone has pulled by mistake. Browsers have a button in the page for it.
    if (isWriting && !isWeb()) return
    load()
    // Runs beside the loading of the post. A failure is just logged here, and the catch keeps the
    // rejection from going unhandled.
    dispatch(fetchComments(id, INITIAL_PAGE, RESULTS_PER_PAGE)).catch(() => log('No newer comments'))
  }
  // Looked at before the post, so a failure wins even where a post is at hand.
  if (failure) return <LoadFailure reason={failure} onRetry={load} />
  if (!story) return <LoadingSpinner />
  return (
    <AboveKeyboard>
      <Layout.Scroll
        ref={list}
        style={styles.scroll}
        keyboardShouldPersistTaps="handled"
        // Always there: with or without it, phones make the whole scroll view anew.
        refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
        onContentSizeChange={onContentSizeChange}
      >
        <FullStory story={story} />
        <StoryComments id={id} />
      </Layout.Scroll>
      <KeyboardFoot>
        <StoryCommentCreate id={id} onPosted={awaitEnd} />
      </KeyboardFoot>
    </AboveKeyboard>
  )
}

/**
 * `wordBreak` comes from CSS and is missing in React Native's style types, hence the cast. In
 * browsers it wraps long unbroken words.
 */
const styles = StyleSheet.create({
  scroll: {flex: 1},
  story: {gap: metrics.threeQuarterSpacing, padding: metrics.spacing},
  content: {wordBreak: 'break-word'} as object,
})
