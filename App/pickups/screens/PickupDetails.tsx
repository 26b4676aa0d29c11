/*
 * Lets the user send a pickup location as a message, made of a map position, an address and notes.
 * usePickupPlace merges the route's pin, the typed text and the saved place into the values shown,
 * and tells whether anything differs from what is saved. Sending writes them into one message
 * body, then refreshes the account if something changed and returns to the messages.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {shallowEqual} from 'react-redux'
import {getConversation} from '@/conversations/state/conversations'
import {createMessage} from '@/conversations/state/createMessage'
import {writeLocationBody} from '@/conversations/state/locationBody'
import {useFetchConversation} from '@/conversations/state/useFetchConversation'
import {MEDIA} from '@/conversations/state/values'
import {useTexts, useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {tellFailure} from '@/core/tellFailure'
import {MAP_HEIGHTS, mapHeight, mapWidth, ZOOM_LEVEL} from '@/discovery/map/constants'
import {MapPreview} from '@/discovery/map/MapPreview'
import {getDelta} from '@/discovery/map/region'
import {redirectToMessages} from '@/navigation/redirects/conversations'
import {redirectToPickupDetailsMapModal} from '@/navigation/redirects/modals'
import {useParams} from '@/navigation/routeParams'
import {useOnceInFront} from '@/navigation/useOnceInFront'
import {fetchAccount} from '@/profiles/state/fetchAccount'
import {Button} from '@/ui/Button'
import {FormInput} from '@/ui/FormInput'
import {Image} from '@/ui/Image'
import {PICKUP_INFO_BANNER} from '@/ui/illustrations'
import {AboveKeyboard} from '@/ui/KeyboardSafeView'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {getSavedPlace, proposePlace} from '../state/pickupPlace'

const log = logger('app:components:messages:pickup-location:save-button')

function PickupInfoBanner() {
  const t = useTexts('components.pickupInfo')
  return (
    <View style={styles.banner}>
      <Text weight="medium" style={styles.advice}>
        {t('message')}
      </Text>
      <Image source={PICKUP_INFO_BANNER} resizeMode="contain" style={styles.houses} />
    </View>
  )
}

/** The place, the address and the directions: what the user told the last time, until they change it. */
function usePickupPlace() {
  const {conversationId, pin} = useParams('PickupDetails')
  // Fetches only when the store does not hold the conversation yet.
  useFetchConversation(conversationId, !useSelector((state) => getConversation(state, conversationId)))
  // The selector's result is compared field by field, so an equal place in a new object does not
  // cause another render.
  const proposed = useSelector((state) => proposePlace(state, conversationId), shallowEqual)
  const saved = useSelector(getSavedPlace, shallowEqual)
  const [typedAddress, setAddress] = useState<string>()
  const [typedNotes, setNotes] = useState<string>()
  // A cleared field is an empty string, not undefined, so the saved address does not come back
  // while the user is rewriting it.
  const address = typedAddress ?? saved.address
  const notes = typedNotes ?? saved.note
  // Compares values, not whether the user has typed: changing an address and then restoring it
  // counts as pristine again. A pin in the route never does, even at the old position.
  const isPristine = !pin && address === saved.address && notes === saved.note
  return {
    conversationId,
    place: pin ?? proposed,
    address,
    setAddress,
    isAddressCleared: typedAddress === '',
    notes,
    setNotes,
    isPristine,
  }
}

/** Tells the other person exactly where to come. */
export function PickupDetails() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const {conversationId, place, address, notes, isPristine, ...form} = usePickupPlace()
  // One object for the life of the screen, so a second try after a failure passes createMessage
  // the same key as the first.
  const [key] = useState({})
  const [isSending, setSending] = useState(false)

  const onceInFront = useOnceInFront()
  const send = useOneAtATime(async () => {
    setSending(true)
    const body = writeLocationBody(place.latitude, place.longitude, address, notes)
    try {
      await dispatch(createMessage(conversationId, {key, body}, {media: MEDIA.LOCATION}))
    } catch (failure) {
      // Enables the button again and leaves the screen as it is, with the typed text, so the user
      // can retry. Returning here skips the refresh and the redirect.
      setSending(false)
      return tellFailure(failure)
    }
    // The service has kept the place for the next time.
    if (!isPristine) dispatch(fetchAccount()).catch((failure) => log('Failed to load the account', failure))
    onceInFront(() => redirectToMessages(conversationId))
    dispatch({type: ACTION_TYPES.SAVED_PICKUP_LOCATION_SHARING_SUCCESS})
  })
  // Opens the map modal at the place now shown, which is the pin if there is one and the proposed
  // place otherwise.
  const adjustPin = () => void redirectToPickupDetailsMapModal({...place, conversationId})
  return (
    <AboveKeyboard>
      <Layout.Scroll full contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
        <PickupInfoBanner />
        <MapPreview
          mapTitle={t('components.pickupInfo.mapPreview.title')}
          mapHeight={MAP_HEIGHTS.PICKUP_DETAILS}
          region={{...place, ...getDelta(ZOOM_LEVEL.CLOSE, {width: mapWidth, height: mapHeight})}}
          scrollEnabled={false}
          zoomEnabled={false}
          adjustEnabled
          forceRerender
          onPress={adjustPin}
        />
        <View style={styles.fields}>
          <FormInput
            label={t('components.pickupInfo.address.label')}
            placeholder={t('components.pickupInfo.address.placeholder')}
            value={address}
            onChangeText={form.setAddress}
            errorText={form.isAddressCleared ? t('global.error.pickupLocation.address.blank') : undefined}
          />
          <FormInput
            label={t('components.pickupInfo.notes.label')}
            placeholder={t('components.pickupInfo.notes.placeholder')}
            value={notes}
            onChangeText={form.setNotes}
          />
        </View>
        <Button disabled={!address || isSending} onPress={send}>
          {t(`components.pickupInfo.submit.${isPristine && address ? 'justSend' : 'save'}`)}
        </Button>
      </Layout.Scroll>
    </AboveKeyboard>
  )
}

const styles = StyleSheet.create({
  form: {padding: metrics.spacing},
  banner: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  advice: {width: '67%'},
  houses: {width: 96, height: 80},
  fields: {flex: 1, marginTop: metrics.oneAndAHalfSpacing},
})
