/*
 * Draws the buttons for quick replies, photos and pickup details. The first only tells the parent
 * to open or close its list. The other two act on the conversation themselves, and turn grey and
 * disabled as long as there is none.
 */
import {sendPhotos} from '@/conversations/state/sendPhotos'
import {MAX_PHOTO_MESSAGE_UPLOADS} from '@/conversations/state/values'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {useDispatch} from '@/core/store/hooks'
import {redirectToMessagePickupDetails} from '@/navigation/redirects/conversations'
import {alert} from '@/platform/alert'
import {showImagePicker} from '@/platform/imagePicker'
import {ICON_ARTICLES_MAP_BLACK, images, QUICK_REPLY_BLACK, UPLOAD_IMAGE_BLACK, UPLOAD_IMAGE_GREY} from '@/ui/images'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {IconButton} from './IconButton'

const log = logger('app:components:messages:image-picker')

interface InConversation {
  /** Photos and places need a conversation to go to. */
  conversationId?: number
}

function ImagePicker({conversationId}: InConversation) {
  const t = useTexts('components.messageThread')
  const dispatch = useDispatch()
  // Wrapped so that a second press does not open another picker while one is still at work.
  const pick = useOneAtATime(async () => {
    if (!conversationId) return
    const images = await showImagePicker({limit: MAX_PHOTO_MESSAGE_UPLOADS}).catch((failure) => {
      log('Error loading photos', failure)
      // A failure is logged and then treated like a picker that returned nothing: no message, and
      // nothing sent.
      return undefined
    })
    // From here on images means the user's choice, which hides the imported icons of the same name
    // inside this function.
    if (!images) return
    // Browsers let people choose as many as they like.
    if (images.length > MAX_PHOTO_MESSAGE_UPLOADS) alert(t('imageUpload.imageLimit'))
    else if (images.length > 0) dispatch(sendPhotos(conversationId, images))
  })
  return (
    <IconButton
      icon={conversationId ? UPLOAD_IMAGE_BLACK : UPLOAD_IMAGE_GREY}
      accessibilityLabel={t('icons.accessibilityLabel.imageUpload')}
      disabled={!conversationId}
      onPress={pick}
    />
  )
}

function PickupDetailsButton({conversationId}: InConversation) {
  const t = useTexts('components.messageThread.icons.accessibilityLabel')
  const dispatch = useDispatch()
  const share = () => {
    // Also narrows the optional id to a number for the calls below, beyond what the disabled
    // button does for presses.
    if (!conversationId) return
    redirectToMessagePickupDetails(conversationId)
    dispatch({type: ACTION_TYPES.SAVED_PICKUP_LOCATION_SHARING_STARTED})
  }
  return (
    <IconButton
      icon={conversationId ? ICON_ARTICLES_MAP_BLACK : images.MARKER_SMALL_GREY}
      accessibilityLabel={t('sendPickupDetails')}
      disabled={!conversationId}
      onPress={share}
    />
  )
}

interface ToolsProps extends InConversation {
  /**
   * Groups get no quick replies, so for them the two properties below have no effect.
   */
  isGroup: boolean
  areRepliesOpen: boolean
  /**
   * The open state lives in the parent, which also closes the list from elsewhere; here it is only
   * shown, through the button's expanded state.
   */
  onToggleReplies: () => void
}

/** What else can be sent than words of one's own. */
export function Tools({conversationId, isGroup, areRepliesOpen, onToggleReplies}: ToolsProps) {
  const t = useTexts('components.messageThread.icons.accessibilityLabel')
  return (
    <>
      {!isGroup && (
        <IconButton
          icon={QUICK_REPLY_BLACK}
          accessibilityLabel={t('quickReply')}
          accessibilityState={{expanded: areRepliesOpen}}
          onPress={onToggleReplies}
        />
      )}
      <ImagePicker conversationId={conversationId} />
      <PickupDetailsButton conversationId={conversationId} />
    </>
  )
}
