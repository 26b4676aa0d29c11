/*
 * Puts one button in the corner of a post, picked by comparing the post's userId with the account
 * id in the store. The author's button asks first, and a yes runs the removal: delete through the
 * store, pause, then leave the story. For anybody else a press dispatches the reporter with the
 * post's id at once.
 */
import {Pressable, StyleSheet} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {tellFailure} from '@/core/tellFailure'
import {wait} from '@/core/wait'
import {alert} from '@/platform/alert'
import {getAccountId} from '@/profiles/state/account'
import {resourceReporter} from '@/reporting/resourceReporter'
import {ReportRoute} from '@/reporting/state/reportTypes'
import {ringInside} from '@/ui/focusRing'
import {Image} from '@/ui/Image'
import {DELETE, FLAG} from '@/ui/images'
import {metrics} from '@/ui/theme/metrics'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {deleteStory} from '../../state/deleteStory'
import {leaveStory} from '../../state/leaveStory'
import {readStories} from '../../state/stories'

const log = logger('components:story-delete-report')

/** The page of the post empties before the feed takes its place. */
const WAIT = 20

interface ButtonProps {
  onPress: () => void
}

function StoryDelete({onPress}: ButtonProps) {
  const {t} = useTranslator()
  // Only the yes button carries onPress, so the other answer ends the matter without touching the
  // post.
  const ask = () =>
    alert(t('components.storyDelete.areYouSure'), undefined, [
      {text: t('components.storyDelete.yes'), onPress},
      {text: t('components.storyDelete.no'), style: 'cancel'},
    ])
  return (
    <Pressable
      {...ringInside}
      accessibilityRole="button"
      accessibilityLabel={t('components.storyDelete.label')}
      onPress={ask}
      style={styles.button}
    >
      <Image source={DELETE} style={styles.bin} />
    </Pressable>
  )
}

function StoryReport({onPress}: ButtonProps) {
  const {t} = useTranslator()
  return (
    <Pressable
      {...ringInside}
      accessibilityRole="button"
      accessibilityLabel={t('components.storyReport.label')}
      onPress={onPress}
      style={styles.button}
    >
      <Image source={FLAG} style={styles.flag} />
    </Pressable>
  )
}

/** In the corner of a post: its author may delete it, and everybody else report it. */
export function StoryDeleteReport({id}: {id: number}) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const isAuthor = useSelector((state) => readStories(state, 'items', id, 'userId') === getAccountId(state))
  // The order matters: leaving waits until the deletion has gone through. When that is rejected,
  // the pause and leaveStory are both skipped, so the user stays with the post and is told why.
  const remove = useOneAtATime(async () => {
    try {
      await dispatch(deleteStory(id))
      await wait(WAIT)
      leaveStory(id)
    } catch (failure) {
      // The failure ends here, after the log and the message, because nothing behind the button
      // waits for a result.
      log('Failed to delete the story', failure)
      tellFailure(failure)
    }
  })
  return isAuthor ? (
    <StoryDelete onPress={remove} />
  ) : (
    <StoryReport onPress={() => dispatch(resourceReporter(ReportRoute.STORY, {id}, t))} />
  )
}

const {halfSpacing} = metrics

/**
 * The button is positioned absolutely and takes no room in the card, so whatever shares that
 * corner has to keep clear of it by itself.
 */
const styles = StyleSheet.create({
  // Takes a press around the picture, too.
  button: {position: 'absolute', top: 0, right: 0, padding: halfSpacing, borderRadius: metrics.borderRadius.normal},
  bin: {width: 19, height: 19},
  flag: {width: 16, height: 16},
})
