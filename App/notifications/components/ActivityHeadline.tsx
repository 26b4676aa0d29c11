import {type KeyBelow, useTexts} from '@/core/i18n/t'
import {em} from '@/ui/em'
import {Text} from '@/ui/Text'
import {theme} from '@/ui/theme/theme'
import {ACTIVITY_TARGET_TYPES, ACTIVITY_TYPES, type Activity, splitTarget} from '../state/activities'

const {ARTICLE, STORY, COMMENT, EVENT} = ACTIVITY_TARGET_TYPES

/** Marks the person or the category that a headline names. */
const NAME_EMPHASIS = '~~'

type HeadlineKey = KeyBelow<'components.activityCard'>

/** What can happen to what; everything else has no words yet. */
const headlines = new Map<string, HeadlineKey>([
  [`${ACTIVITY_TYPES.LIKE} ${ARTICLE}`, 'liked.article.pluralise'],
  [`${ACTIVITY_TYPES.LIKE} ${STORY}`, 'liked.story.pluralise'],
  [`${ACTIVITY_TYPES.LIKE} ${COMMENT}`, 'liked.comment.pluralise'],
  [`${ACTIVITY_TYPES.REPLY} ${STORY}`, 'reply.story.pluralise'],
  [`${ACTIVITY_TYPES.COMMENT} ${STORY}`, 'comment.story.pluralise'],
  [`${ACTIVITY_TYPES.EVENT} ${EVENT}`, 'event.interested.pluralise'],
])

/** Names are shown as they are, so nothing in them may pass for one of our marks. */
const unmarked = (name = '') => name.replace(/~~|\*\*/g, '')

type HeadlineProps = Pick<Activity, 'type' | 'target' | 'interactions' | 'interactionCount' | 'meta'>

/** Says in one sentence what has happened, and who took part. */
export function ActivityHeadline({type, target, interactions, interactionCount, meta}: HeadlineProps) {
  const t = useTexts('components.activityCard')
  const key = type === ACTIVITY_TYPES.STORY ? 'createStory' : headlines.get(`${type} ${splitTarget(target).kind}`)
  if (!key) return null

  const words = t(key, {
    name: unmarked(interactions[0]?.firstName) || t('somebody'),
    category: unmarked(meta?.category_name) || t('forum'),
    count: type === ACTIVITY_TYPES.COMMENT ? interactionCount : Math.max(interactionCount - 1, 0),
  })
  return (
    <Text>
      {em(em(words, Text, {weight: 'medium'}), Text, {weight: 'bold', hexColor: theme.linkColor}, NAME_EMPHASIS)}
    </Text>
  )
}
