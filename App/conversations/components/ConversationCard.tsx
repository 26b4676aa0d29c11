/*
 * Shows a conversation as a pressable card with its picture, title, latest message, time and
 * marks. One selector gathers the card's values, and the small components here each take the whole
 * set and pick what they need. useArchive supplies a label and an action, used both by the row
 * around the card and by the accessibility action on it. Pressing the card opens the messages and
 * marks the conversation as read.
 */
import {memo} from 'react'
import {StyleSheet, View} from 'react-native'
import {shallowEqual} from 'react-redux'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {Touchable} from '@/listing/components/Touchable'
import {redirectToMessages} from '@/navigation/redirects/conversations'
import {isWeb} from '@/platform/checks'
import {AvatarNameRating} from '@/profiles/components/AvatarNameRating'
import {Card, cardOutline} from '@/ui/Card'
import {Image} from '@/ui/Image'
import {CAMERA_SMALL, DELETED} from '@/ui/images'
import {Text} from '@/ui/Text'
import {Time} from '@/ui/Time'
import {metrics} from '@/ui/theme/metrics'
import {type ConversationCardValues, getConversationCard} from '../state/conversationCard'
import {markConversationRead} from '../state/markConversationRead'
import {useFetchConversation} from '../state/useFetchConversation'
import {ArchiveRow} from './ArchiveRow'
import {ConversationCardImage} from './ConversationCardImage'
import {useArchive} from './useArchive'

/**
 * Longer messages are cut after this many lines, which keeps the card within its maximum height.
 */
export const linesOfTextToDisplayInCard = 2

type CardProps = {card: ConversationCardValues}

function Title({card: {title, userId, isRead}}: CardProps) {
  // Without a title the other person's name and rating stand in for it. The test is for null or
  // undefined, so an empty title still counts as one.
  if (title == null) return <AvatarNameRating userId={userId} avatarSize="small" bold={!isRead} />
  return (
    <Text weight={isRead ? 'medium' : 'bold'} numberOfLines={1} ellipsizeMode="tail">
      {title}
    </Text>
  )
}

/** What the latest message says, or what became of it. */
function Summary({card: {message, isDeleted, isRead}}: CardProps) {
  const t = useTexts('components.conversationCard')
  const weight = isRead ? 'family' : 'bold'
  // Comes before the test for a photo, so a deleted message is shown as deleted whether or not it
  // still has words.
  if (isDeleted)
    return (
      <View style={styles.line}>
        <Image source={DELETED} resizeMode="contain" style={styles.icon} />
        <Text size="small" color="darkGrey" style={styles.deleted}>
          {t('deleted')}
        </Text>
      </View>
    )
  // Null alone means a photo here. An empty string falls through to the plain text below.
  if (message === null)
    return (
      <View style={styles.line}>
        <Image source={CAMERA_SMALL} resizeMode="contain" style={styles.icon} />
        <Text size="small" weight={weight}>
          {t('photo')}
        </Text>
      </View>
    )
  return (
    <Text size="small" weight={weight} numberOfLines={linesOfTextToDisplayInCard}>
      {message}
    </Text>
  )
}

function Marks({card: {isRead, isArchived}}: CardProps) {
  const t = useTexts('components')
  // The tag takes the place of the dot: an archived conversation shows no unread mark, even when
  // it has not been read.
  if (isArchived)
    return (
      <View style={styles.tag}>
        <Text size="xsmall" color="black">
          {t('messageThread.archived')}
        </Text>
      </View>
    )
  return isRead ? null : <View style={styles.dot} role="img" aria-label={t('conversationCard.unread')} />
}

interface ConversationCardProps {
  id: number
  /**
   * This and sideMargin are not used here but handed on to Card through the rest of the props.
   */
  smallShadow?: boolean
  sideMargin?: boolean
}

/** A conversation as a row of a list. Asks for it when the store lacks it. */
export const ConversationCard = memo(function ConversationCard({id, ...frame}: ConversationCardProps) {
  const dispatch = useDispatch()
  // Compared value by value, so a fresh object with the same contents does not draw the card
  // again. In a long list that spares every card that a change in the store leaves alone.
  const card = useSelector((state) => getConversationCard(state, id), shallowEqual)
  const archive = useArchive(id, card.isArchived)
  useFetchConversation(id, !card.isStored)
  // Has to stay below the hooks, which must run in the same order on each render.
  if (card.isGone) return null

  // Marks as read on each press, without asking whether the conversation was unread.
  const open = () => {
    redirectToMessages(id)
    dispatch(markConversationRead(id))
  }
  const {articleId, userId, picture, createdAt} = card
  return (
    <ArchiveRow {...archive}>
      <Card flush {...frame}>
        {/* Screen readers cannot swipe a row. */}
        <Touchable
          onPress={open}
          accessibilityActions={[{name: 'archive', label: archive.label}]}
          onAccessibilityAction={archive.change}
        >
          <View style={styles.row}>
            <ConversationCardImage id={id} articleId={articleId} userId={userId} picture={picture} />
            <View style={styles.content}>
              <Title card={card} />
              <Summary card={card} />
              {createdAt ? <Time>{createdAt}</Time> : null}
            </View>
            <Marks card={card} />
          </View>
        </Touchable>
      </Card>
    </ArchiveRow>
  )
})

const {spacing, halfSpacing, quarterSpacing, threeQuarterSpacing, colors, borderRadius} = metrics

/**
 * On phones the dot sits at 55 and is 10 high, so its centre is at 60, the middle of a row at its
 * minimum height of 120. Changing that height means moving the dot too. In browsers it goes to the
 * top corner, out of the way of the archive button.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', minHeight: 120, maxHeight: 140, ...cardOutline},
  content: {
    flex: 1,
    justifyContent: 'center',
    gap: quarterSpacing,
    paddingVertical: halfSpacing,
    paddingLeft: threeQuarterSpacing,
    // Room for the dot, and in browsers for the button that archives.
    paddingRight: isWeb() ? metrics.tripleSpacing : metrics.oneAndAHalfSpacing,
  },
  line: {flexDirection: 'row', alignItems: 'center', gap: quarterSpacing},
  icon: {width: 16, height: 14},
  deleted: {fontStyle: 'italic'},
  dot: {
    position: 'absolute',
    top: isWeb() ? spacing : 55,
    right: isWeb() ? spacing : halfSpacing,
    width: 10,
    height: 10,
    borderRadius: 10,
    backgroundColor: colors.red,
  },
  tag: {
    position: 'absolute',
    top: halfSpacing,
    right: halfSpacing,
    paddingHorizontal: quarterSpacing,
    borderWidth: 1,
    borderColor: colors.black,
    borderRadius: borderRadius.xsmall,
    backgroundColor: colors.white,
  },
})
