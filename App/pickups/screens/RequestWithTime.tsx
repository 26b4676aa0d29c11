/*
 * Lets the user ask for a listing and say when they can pick it up. The route gives the listing's
 * id, and the form keeps the time and the message as drafts for that listing. Submitting checks
 * the time and sends both through requestWithTime. Success forgets the message draft and leads to
 * the browse screen, while a failure is shown and leaves the user here.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {tellRequestFailure} from '@/conversations/components/composer/requestErrors'
import {requestDraft} from '@/conversations/state/createConversation'
import {forgetDraft, useDraft} from '@/conversations/state/useDraft'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {viewFromSection} from '@/discovery/state/views'
import {AboutArticle} from '@/listing/components/details/AboutArticle'
import {getRequestId} from '@/listing/state/requestDecision'
import type {Section} from '@/listing/state/sections'
import {useArticle} from '@/listing/state/useArticle'
import {redirectToBrowse} from '@/navigation/redirects/articles'
import {useParams} from '@/navigation/routeParams'
import {useOnceInFront} from '@/navigation/useOnceInFront'
import {alert} from '@/platform/alert'
import {useUser} from '@/profiles/state/useUser'
import {Button} from '@/ui/Button'
import {FormFooter} from '@/ui/FormFooter'
import {AboveKeyboard} from '@/ui/KeyboardSafeView'
import {Layout} from '@/ui/Layout'
import {Toast} from '@/ui/Toast'
import {metrics} from '@/ui/theme/metrics'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {PickupPreference} from '../components/request/PickupPreference'
import {RequestHeaderCard} from '../components/request/RequestHeaderCard'
import {RequestWithTimeInputs} from '../components/request/RequestWithTimeInputs'
import {requestWithTime, TIME_NOT_SENT, timeDraft} from '../state/requestWithTime'

function Form({articleId}: {articleId: number}) {
  const t = useTexts('scenes.requestWithTime')
  const timeNotSent = useTexts('components.messages.requestWithTime')('timeNotSent')
  const dispatch = useDispatch()
  const listing = useArticle(articleId)
  const name = useUser(listing?.userId ?? undefined)?.firstName
  // Once the listing has a request, the inputs get undefined in place of the message.
  const isRequested = getRequestId(listing) !== undefined
  const [datetime, setDatetime] = useDraft(timeDraft(articleId))
  const [message, setMessage] = useDraft(requestDraft(articleId))
  const [showError, setShowError] = useState(false)
  const [isBusy, setBusy] = useState(false)

  const onceInFront = useOnceInFront()
  const submit = useOneAtATime(async () => {
    // A time of spaces only is stopped here too, before anything is sent.
    if (!datetime.trim()) return setShowError(true)
    setBusy(true)
    try {
      // The message may stay blank, unlike the time: the default text then goes out, with the
      // first name of the listing's owner filled in.
      const words = message.trim() ? message : t('defaultMessage', {name})
      await dispatch(requestWithTime(articleId, words, datetime))
    } catch (failure) {
      // Only a failure unlocks the button. After a success it stays disabled while the screen is
      // being left.
      setBusy(false)
      // Compared by identity, so this text appears only when requestWithTime rejects with that
      // very value. Other failures go to the general handler.
      if (failure === TIME_NOT_SENT) alert('', timeNotSent)
      else dispatch(tellRequestFailure(articleId, failure))
      // Without this return a failed request would go on to forget the draft, report success and
      // navigate away.
      return
    }
    // This is the message as it stood when the user submitted, not what may have been typed since.
    dispatch(forgetDraft(requestDraft(articleId), message))
    Toast.show({type: 'successToast', text1: t('successToast', {name})})
    onceInFront(() => dispatch(redirectToBrowse({sceneView: viewFromSection[listing?.section as Section]})))
  })
  const type = (text: string) => {
    setDatetime(text)
    // Any character hides the error, even a single space, but submit trims the text and would show
    // it again.
    if (text) setShowError(false)
  }
  return (
    <AboveKeyboard>
      <RequestHeaderCard articleId={articleId} />
      <Layout.Scroll style={styles.scroll} contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
        <PickupPreference articleId={articleId} />
        <RequestWithTimeInputs
          name={name}
          datetime={datetime}
          setDatetime={type}
          showError={showError}
          message={isRequested ? undefined : message}
          setMessage={setMessage}
        />
      </Layout.Scroll>
      <FormFooter>
        <Button disabled={isBusy} onPress={submit}>
          {t('submit')}
        </Button>
      </FormFooter>
    </AboveKeyboard>
  )
}

/** Asks for something free, with a time at which the user can pick it up. */
export function RequestWithTime() {
  const {articleId} = useParams('RequestWithTime')
  return (
    <AboutArticle id={articleId}>
      <Form articleId={articleId} />
    </AboutArticle>
  )
}

const styles = StyleSheet.create({
  scroll: {flex: 1},
  form: {gap: metrics.oneAndAHalfSpacing, padding: metrics.spacing},
})
