/*
 * Draws a post as a card in the feed, and its author line, which can also be used alone. The card
 * needs only an id: it reads the post from the store, or fetches it and draws nothing until it is
 * there. The author, the category, the banner and the buttons then read what they need by their
 * own ids. A press on the body records the visit and opens the post.
 */
import {memo} from 'react'
import {StyleSheet, View} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {Touchable} from '@/listing/components/Touchable'
import {redirectToStory} from '@/navigation/redirects/community'
import {Avatar} from '@/profiles/components/Avatar'
import {NewbieLabel, NewbieLabelSize} from '@/profiles/components/NewbieLabel'
import {UserFirstName} from '@/profiles/components/UserFirstName'
import {NEWBIE} from '@/profiles/state/userStatus'
import {getUser} from '@/profiles/state/users'
import {ActionBar} from '@/ui/ActionBar'
import {Card, cardOutline} from '@/ui/Card'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {useEffectOnce} from '@/ui/useEffectOnce'
import {fetchStory} from '../../state/fetchStory'
import {getStory, readStories, type Story} from '../../state/stories'
import {CategoryName} from './CategoryName'
import {CommentCount} from './CommentCount'
import {StoryBanner, useWideWindow} from './StoryBanner'
import {StoryDeleteReport} from './StoryDeleteReport'
import {StoryHeader} from './StoryHeader'
import {StoryLike} from './StoryLike'

const log = logger('app:components:story-card')

interface StoryAuthorProps {
  /**
   * Asks for just these three members, so a caller can draw the line without a whole story.
   */
  story: Pick<Story, 'userId' | 'categoryId' | 'createdAt'>
  /** Makes the picture a button. */
  onAvatarPress?: () => void
}

/** Who has posted in which category, and when. */
export function StoryAuthor({story, onAvatarPress}: StoryAuthorProps) {
  const t = useTexts('components.storyCard')
  const {userId, categoryId, createdAt} = story
  // The author may not be in the store yet; the name is then undefined and no one is marked as a
  // newbie.
  const {firstName, status} = useSelector((state) => getUser(state, userId)) ?? {}
  // The same picture is used with or without a button around it.
  const avatar = <Avatar userId={userId} />
  return (
    <StoryHeader
      media={
        onAvatarPress ? (
          <Pressable accessibilityLabel={firstName} onPress={onAvatarPress}>
            {avatar}
          </Pressable>
        ) : (
          avatar
        )
      }
      action={{
        key: <UserFirstName id={userId} weight="medium" />,
        text: t('action'),
        tax: <CategoryName id={categoryId} weight="medium" />,
      }}
      tag={{icon: 'clock', time: createdAt}}
      newbieLabelData={{
        isNewbie: status === NEWBIE,
        newbieLabel: <NewbieLabel userId={userId} labelSize={NewbieLabelSize.XSMALL} />,
      }}
    />
  )
}

/** A post in the feed. A press opens it. */
export const StoryCard = memo(function StoryCard({id}: {id: number}) {
  const dispatch = useDispatch()
  // Must agree with the check inside `StoryBanner`, or a small picture would stand below the text
  // or a full one beside it.
  const isWide = useWideWindow()
  const story = useSelector((state) => getStory(state, id))
  // Hooks have to run on every render, so this one comes before the early return and looks up id 0
  // while there is no story.
  const categoryName = useSelector((state) => readStories(state, 'categories', story?.categoryId ?? 0, 'name'))
  useEffectOnce(() => {
    // A story that is already in the store is shown as it is, without a request. A failed load is
    // only logged, and the card stays empty.
    if (!story) dispatch(fetchStory(id)).catch((failure: unknown) => log('Failed to load the story', failure))
  })
  // Has to follow all the hooks, since React needs the same ones in the same order on each render.
  if (!story) return null

  const {content, commentCount} = story
  const open = () => {
    // The name is empty if the category has not been loaded by the time of the press.
    MixPanel.trackWithProperties(ANALYTICS_EVENTS.NAVIGATE_FEED_POST, {
      feed_category: categoryName ?? '',
      comment_count: commentCount,
    })
    redirectToStory(id)
  }
  // `StoryDeleteReport` stands outside the `Touchable`, so a press on it does not open the post.
  // The banner lies inside and leaves its link alone for the opposite reason: the whole body is
  // one target. The text moves beside the picture only if the window is wide and there is a
  // picture; a link alone stays below.
  return (
    <Card flush>
      <View style={cardOutline}>
        <Touchable onPress={open}>
          <View style={styles.inner}>
            <StoryAuthor story={story} />
            <View style={isWide && story.banner?.url ? styles.sideBySide : styles.below}>
              <Text numberOfLines={3} style={isWide && styles.text}>
                {content}
              </Text>
              <StoryBanner id={id} ignoreLink />
            </View>
          </View>
          <View style={styles.actions}>
            <ActionBar>
              <CommentCount count={commentCount} />
              <StoryLike id={id} />
            </ActionBar>
          </View>
        </Touchable>
        <StoryDeleteReport id={id} />
      </View>
    </Card>
  )
})

const {spacing, threeQuarterSpacing} = metrics

/**
 * Beside a picture, `text` takes the room that is left and shrinks when it is too long, so the
 * picture is not pushed out of the row.
 */
const styles = StyleSheet.create({
  inner: {gap: threeQuarterSpacing, padding: spacing},
  below: {gap: threeQuarterSpacing},
  sideBySide: {flexDirection: 'row', alignItems: 'flex-start', gap: spacing},
  // Its background must not cover the frame of focus.
  actions: {zIndex: -1},
  text: {flexGrow: 1, flexShrink: 1},
})
