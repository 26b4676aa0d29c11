/*
 * Turns the params of the route into the contents of one shared success view. The type picks the
 * icon, texts and button in successParameters, and GenericSuccessModal hands the result to
 * SuccessView. The plain button, the Escape key and the view's own close request all go through
 * closeSuccessModal, which does nothing unless this screen is the open modal.
 */
import {origin} from '@/analytics/vocabulary'
import {ClaimSuccess} from '@/challenges/components/ClaimSuccess'
import {ConversationInviteSuccess} from '@/conversations/components/ConversationInviteSuccess'
import {shorten} from '@/core/format/shorten'
import {type Translate, useTranslator} from '@/core/i18n/t'
import {ArticleCreateSuccess} from '@/creation/components/ArticleCreateSuccess'
import {Success as EventCreateSuccess} from '@/events/components/EventCreateSuccess'
import {getLiveInTime} from '@/listing/state/makeLiveIn'
import {Button} from '@/ui/Button'
import {type SuccessParameters, SuccessView} from '@/ui/success/SuccessView'
import {successIconNames} from '@/ui/success/successIconNames'
import {type SuccessModalParams, successModalType} from '@/ui/success/successModalType'
import {useCloseOnEscape} from '@/ui/useCloseOnEscape'
import {useParams} from '../routeParams'
import {closeSuccessModal} from './closeSuccessModal'

/** Leaves room for the buttons on small screens. */
const LONGEST_QUOTE = 60

/**
 * A plain function, not a hook, so it gets the translator from its caller. A new type needs a case
 * here, or it ends in the empty default.
 */
function successParameters(params: SuccessModalParams, t: Translate): SuccessParameters {
  const done = (
    <Button alignSelf="stretch" onPress={closeSuccessModal}>
      {t('components.successModal.doneButton')}
    </Button>
  )
  switch (params.type) {
    case successModalType.STORY_CREATE:
      return {
        iconName: successIconNames.FORUM_POST_SUCCESS,
        title: t('components.successModal.storyCreate.title'),
        button: done,
      }
    case successModalType.ARTICLE_CREATE: {
      const {id, goesLiveAt} = params.meta
      const title = shorten(params.meta.title, LONGEST_QUOTE)
      // No date counts as 0 minutes, which means that the listing is live already.
      const minutes = goesLiveAt ? getLiveInTime(goesLiveAt) : 0
      // With 10 minutes left the title's key is
      // components.successModal.articleCreate.waiting.title, with 0 it is
      // components.successModal.articleCreate.title. The const assertion keeps the two literal
      // types, so that the keys built from them can be checked.
      const texts = `components.successModal.articleCreate${minutes > 0 ? '.waiting' : ''}` as const
      return {
        iconName: successIconNames.LISTING_SUCCESS,
        title: t(`${texts}.title`, {title}),
        body: t(`${texts}.body`, {delay: t('global.time.minute.pluralise', {count: minutes})}),
        button: <ArticleCreateSuccess id={id} />,
      }
    }
    case successModalType.REPORT_CREATE:
      return {
        iconName: successIconNames.TICK,
        animation: true,
        title: t('components.successModal.report.title'),
        body: t('components.successModal.report.body'),
        button: done,
      }
    case successModalType.VERIFICATION_SMS:
      return {
        iconName: successIconNames.TICK,
        animation: true,
        title: t('components.successModal.verificationSms.title'),
        button: done,
      }
    case successModalType.CONVERSATION_INVITE_ACCEPT:
      return {
        iconName: successIconNames.GROUP_CHAT_SUCCESS,
        title: t('components.successModal.conversationInvite.title'),
        body: t('components.successModal.conversationInvite.body'),
        button: <ConversationInviteSuccess id={params.meta.conversationId} />,
      }
    // Brings a whole component of its own in place of icon, title and button.
    case successModalType.CHALLENGE_COMPLETE:
      return {component: <ClaimSuccess id={params.meta.id} />}
    case successModalType.EVENT_CREATE: {
      // The id goes on under the name articleId, all other details under their own names. They are
      // spread last, so a detail called origin would replace the one set here.
      const {id, ...event} = params.meta
      return {
        iconName: successIconNames.EVENT_CREATE_SUCCESS,
        title: t('components.successModal.eventCreate.title'),
        body: t('components.successModal.eventCreate.body'),
        button: <EventCreateSuccess articleId={id} origin={origin.EVENT_CREATE_SUCCESS_MODAL} {...event} />,
      }
    }
    // An unknown or missing type gives no contents, and the view still gets its close handler.
    default:
      return {}
  }
}

/** The screen that confirms whatever has just worked. */
export function GenericSuccessModal() {
  // The empty meta is a default that the route's own meta replaces. Without it, reading
  // params.meta.id would throw when the details are missing.
  const {t} = useTranslator()
  // A link from outside may lead here without any details.
  const params = {meta: {}, ...useParams('GenericSuccessModal')} as SuccessModalParams
  useCloseOnEscape(closeSuccessModal)
  return <SuccessView {...successParameters(params, t)} onRequestClose={closeSuccessModal} />
}
