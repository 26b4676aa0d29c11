/*
 * The screen for writing a post: it asks for agreement to the charter first, then shows a form
 * whose fields live in the story state. Submitting sends what the store holds, not values passed
 * by the fields. Success empties the state and leads to the feed; failure scrolls to the first
 * field with an error or tells the code. The story state is emptied when the form opens and again
 * before leaving it after success, and useLeaveStory guards the other ways out.
 */
import {useEffect, useLayoutEffect, useRef, useState} from 'react'
import {Keyboard, StyleSheet} from 'react-native'
import {Loader} from '@/accounts/components/Loader'
import {ERROR_CODES} from '@/core/api/errorCodes'
import {hasAgreedToCharter, STORY_CREATE_CHARTER_V1} from '@/core/config/charter'
import {links} from '@/core/config/links'
import {addTexts} from '@/core/i18n/i18n'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import type {Thunk} from '@/core/store/types'
import {wait} from '@/core/wait'
import {ReadableColumn} from '@/navigation/ReadableColumn'
import {redirectToStories} from '@/navigation/redirects/community'
import {redirectToSuccessModal} from '@/navigation/redirects/modals'
import {alert} from '@/platform/alert'
import {readAccount} from '@/profiles/state/account'
import {Button} from '@/ui/Button'
import {AboveKeyboard} from '@/ui/KeyboardSafeView'
import {Layout} from '@/ui/Layout'
import {successModalType} from '@/ui/success/successModalType'
import {Text} from '@/ui/Text'
import {TextWithLink} from '@/ui/TextWithLink'
import {metrics} from '@/ui/theme/metrics'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {useScrollTo} from '@/ui/useScrollTo'
import {ComposeStory} from '../components/composer/ComposeStory'
import {StoryCategories} from '../components/composer/StoryCategories'
import {StoryLink} from '../components/composer/StoryLink'
import {StoryVisibility} from '../components/composer/StoryVisibility'
import {useLeaveStory} from '../components/composer/useLeaveStory'
import {createStory} from '../state/createStory'
import {fetchStories, refreshStories} from '../state/fetchStories'
import {tellCode} from '../state/refusal'
import {readStory, type StoryField} from '../state/story'
import {reset} from '../state/storyFields'
import writingTexts from '../writingTexts'
import {StoryCreateCharter} from './StoryCreateCharter'

// Runs when the module is loaded, so the texts are registered before a component here asks for
// them.
addTexts(writingTexts)

const log = logger('components:story-create')

/**
 * The pause between the answer and the check whether the form is still open; leaving during it
 * counts as having left.
 */
const WAIT = 100

/**
 * The order decides which error is shown first, and follows the form from top to bottom. With
 * errors at local and categoryId, the form scrolls to local.
 */
const FIELDS: readonly StoryField[] = ['content', 'linkUrl', 'local', 'categoryId']

/** The first field with something wrong. */
const firstError: Thunk<StoryField | undefined> = (_dispatch, getState) =>
  FIELDS.find((field) => readStory(getState(), field).error)

const logFailure = (failure: unknown) => log('Failed to load the feed again', failure)

/** Leads on to the feed, which begins with the new post. */
const showFeed: Thunk = (dispatch) => {
  // Has to come before the redirect. useLeaveStory lets go of a post that is not begun, whereas a
  // written one would hold the screen here, as creating is still true and the request was sent
  // moments ago.
  dispatch(reset())
  // Not awaited: the user moves on at once and the feed fills when the answer comes.
  dispatch(fetchStories()).catch(logFailure)
  redirectToStories()
  // Comes after the redirect to the stories, so that the message opens over the feed.
  redirectToSuccessModal({type: successModalType.STORY_CREATE})
}

function useSubmit(showField: (field: StoryField) => void) {
  const t = useTexts('scenes.storyCreate')
  const dispatch = useDispatch()
  // One object for as long as the form is mounted. Each further attempt after a failure hands
  // createStory the same one, while a newly opened form has another.
  const [key] = useState({})
  const [creating, setCreating] = useState(false)
  // A ref and not state, because submit reads it after its awaits and needs the value of that
  // moment, not the one from the render in which it was created.
  const isHere = useRef(true)
  useEffect(() => {
    // Set again here, since React's strict mode runs the cleanup and then the effect once more on
    // mounting, which would leave it false.
    isHere.current = true
    return () => {
      isHere.current = false
    }
  }, [])

  // Scrolling to a field and the alert for a suspended user can both happen. The general message
  // for a code comes only if no field has an error and the code is neither of the two named here:
  // with an error at linkUrl and some other code, the form just scrolls.
  const explain = (code: unknown) => {
    // Read from the store at this moment, so it includes errors that were set during the failed
    // attempt.
    const field = dispatch(firstError)
    if (field) showField(field)
    if (code === ERROR_CODES.user.SUSPENDED) alert('', t('userSuspended'))
    // What else is wrong is said at its field, or by the screen that verifies the phone number.
    else if (code !== ERROR_CODES.user.NOT_VERIFIED && !field) tellCode(code)
  }
  const submit = useOneAtATime(async () => {
    Keyboard.dismiss()
    setCreating(true)
    try {
      // A rejection skips the pause and the way to the feed, and leaves the written post in the
      // store for another try.
      log(`Created story ${await dispatch(createStory(key))}`)
      await wait(WAIT)
      if (isHere.current) dispatch(showFeed)
      // Whoever did not wait for the answer may be reading the feed, or writing the next post.
      else dispatch(refreshStories()).catch(logFailure)
    } catch (code) {
      log('Failed to create the story', code)
      explain(code)
    }
    // Reached after success and failure alike; it takes the loader away and enables the button
    // again.
    setCreating(false)
  })
  return {creating, submit}
}

/** The form for a new post. It begins empty, whatever was left in it. */
function StoryForm() {
  const t = useTexts('scenes.storyCreate')
  const dispatch = useDispatch()
  // A layout effect runs before the screen is painted, so the remains of an earlier post are not
  // seen even for a moment.
  useLayoutEffect(() => dispatch(reset()), [dispatch])
  // place records where a field lies under its name, and show scrolls there. The names have to be
  // those in FIELDS, because firstError supplies what show receives.
  const {list, place, show} = useScrollTo<StoryField>()
  const {creating, submit} = useSubmit(show)
  // Gets creating so that it can time the request: a written post is held without a question for
  // the first 15 seconds, and after that the user may choose to leave.
  useLeaveStory(creating)
  return (
    <AboveKeyboard>
      <Loader visible={creating} />
      <Layout.Scroll ref={list} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <ComposeStory />
        <Layout.MaxWidth mobile style={styles.field} onLayout={place('linkUrl')}>
          <StoryLink />
        </Layout.MaxWidth>
        <Layout.MaxWidth mobile style={styles.field} onLayout={place('local')}>
          <StoryVisibility />
        </Layout.MaxWidth>
        <Layout.MaxWidth mobile style={styles.field}>
          <Text size="xsmall" color="grey">
            <TextWithLink size="xsmall">{t('text', {link: links.FEEDBACK_URL})}</TextWithLink>
          </Text>
        </Layout.MaxWidth>
        <Layout.MaxWidth mobile style={styles.field} onLayout={place('categoryId')}>
          <StoryCategories />
        </Layout.MaxWidth>
        <Layout.MaxWidth mobile style={styles.field}>
          <Button disabled={creating} onPress={submit}>
            {t('submit')}
          </Button>
        </Layout.MaxWidth>
      </Layout.Scroll>
    </AboveKeyboard>
  )
}

/** Writes a post. Whoever comes by the page's address may still owe the charter. */
export function StoryCreate() {
  // An account without events counts as one that has not agreed, so the charter is shown.
  const events = useSelector((state) => readAccount(state, 'events')) ?? []
  // An older account record may still arrive, and must not take the form away.
  const hasAgreed = useRef(false)
  // Goes from false to true and never back while the screen is mounted: results of false, true,
  // false leave it true. As the events come from the store, agreeing brings up the form without
  // any navigation.
  hasAgreed.current ||= hasAgreedToCharter(events, STORY_CREATE_CHARTER_V1)
  if (!hasAgreed.current) return <StoryCreateCharter />
  return (
    <ReadableColumn>
      <StoryForm />
    </ReadableColumn>
  )
}

/**
 * The space between fields comes from the gap of the form, so a field sets only its sides.
 */
const styles = StyleSheet.create({
  form: {gap: metrics.oneAndAHalfSpacing, paddingBottom: metrics.doubleSpacing},
  field: {paddingHorizontal: metrics.spacing},
})
