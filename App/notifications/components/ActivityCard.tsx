/*
 * Draws one entry of the activity stream and handles the press on it. The card gets only an id and
 * selects the activity from the store, so it draws again when that entry changes there. A press
 * marks an unread entry as read and opens its target without waiting for the service.
 */
import {memo} from 'react'
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {Touchable} from '@/listing/components/Touchable'
import {Image} from '@/ui/Image'
import {NOTIFICATION_COMMENT, NOTIFICATION_LIKE, NOTIFICATION_REPLY, NOTIFICATION_STORY} from '@/ui/images'
import {Tag} from '@/ui/Tag'
import {Text} from '@/ui/Text'
import {Time} from '@/ui/Time'
import {colors as palette} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {ACTIVITY_TARGET_TYPES, ACTIVITY_TYPES, type Activity, selectActivity, splitTarget} from '../state/activities'
import {markRead} from '../state/markRead'
import {openActivity} from '../state/openActivity'
import {ActivityHeadline} from './ActivityHeadline'

const log = logger('app:components:activity-card')

/**
 * Types without an entry, such as `ACTIVITY_TYPES.STORY` and `ACTIVITY_TYPES.EVENT`, get
 * NOTIFICATION_STORY where the card is drawn.
 */
const icons = new Map<string, typeof NOTIFICATION_LIKE>([
  [ACTIVITY_TYPES.LIKE, NOTIFICATION_LIKE],
  [ACTIVITY_TYPES.REPLY, NOTIFICATION_REPLY],
  [ACTIVITY_TYPES.COMMENT, NOTIFICATION_COMMENT],
])

/** The listing's title, or how the post or comment begins. */
const subjectOf = ({target, meta}: Activity) =>
  splitTarget(target).kind === ACTIVITY_TARGET_TYPES.ARTICLE ? meta?.title : meta?.summary

/** An entry of the activity stream. It leads to what it is about, and counts as read from then on. */
export const ActivityCard = memo(function ActivityCard({id}: {id: number}) {
  const t = useTexts('components.activityCard')
  const dispatch = useDispatch()
  // With a number as its only prop, `memo` can skip the card when the list around it is drawn
  // again.
  const activity = useSelector((state) => selectActivity(state, {id}))
  // Marked twice, it would lower the unread count twice.
  const mark = useOneAtATime(() => dispatch(markRead(id)).catch((failure) => log('The activity stays unread', failure)))
  // Has to stand below the hooks, which React needs in the same order at every drawing, even when
  // the activity is gone from the store.
  if (!activity) return null

  const unread = !activity.read
  // A failure to mark is only logged, so it does not keep the user from the target. An entry
  // already read is opened without another request.
  const press = () => {
    if (unread) mark()
    openActivity(activity)
  }
  return (
    <Touchable onPress={press} style={[styles.card, unread && styles.unread]}>
      <Image source={icons.get(activity.type) ?? NOTIFICATION_STORY} resizeMode="contain" style={styles.icon} />
      <View style={styles.words}>
        <ActivityHeadline {...activity} />
        <Text size="small" color="grey" numberOfLines={1} ellipsizeMode="tail">
          {subjectOf(activity) ?? ''}
        </Text>
        <View style={styles.time}>
          <Tag icon="clock" flush>
            <Time>{activity.createdAt}</Time>
          </Tag>
        </View>
      </View>
      <View style={styles.mark}>{unread && <View role="img" aria-label={t('unread')} style={styles.dot} />}</View>
    </Touchable>
  )
})

/**
 * These stand below the component but are set by the time it is drawn, because the whole module
 * has run by then.
 */
const {spacing, halfSpacing, quarterSpacing, colors} = metrics

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: halfSpacing,
    padding: spacing,
    borderRadius: 0,
    borderBottomWidth: 1,
    borderBottomColor: colors.lighterGrey,
    backgroundColor: colors.white,
  },
  unread: {backgroundColor: palette.base.greySoft},
  icon: {width: 38, height: 38},
  words: {flex: 1, gap: quarterSpacing},
  time: {alignSelf: 'flex-end'},
  mark: {width: 10, paddingTop: halfSpacing},
  dot: {height: 10, borderRadius: 5, backgroundColor: colors.red},
})
