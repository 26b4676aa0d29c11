/*
 * Lists the assignable collection slots as radio buttons and saves the chosen one to the listing
 * form. `useChoice` holds the choice locally, starting from the slot in the form, and nothing is
 * written back until the confirm button is pressed. Confirming tracks the choice, stores the slot
 * with an optional time until which it is remembered, and then leaves the screen. The footer with
 * the checkbox and the button appears once there is an id, whether it came from the form or from a
 * press.
 */
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {MILLISECONDS_IN_HOUR} from '@/core/format/time'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {Subcategory} from '@/listing/state/kinds'
import {goBack} from '@/navigation/redirects/redirect'
import {useParams} from '@/navigation/routeParams'
import {Button} from '@/ui/Button'
import {Checkbox} from '@/ui/Checkbox'
import {Layout} from '@/ui/Layout'
import {RadioButton} from '@/ui/RadioButton'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {describeCollection, setCollectionSlot} from '../../state/collectionSlot'
import {type AssignableCollection, readCollections} from '../../state/collections'
import {readForm} from '../../state/form'
import {openForm} from '../../state/openForm'
import {CollectionInfoOverlay} from './CollectionInfoOverlay'

/** One slot may come back at another time. */
const getCollectionKey = ({id, collectionTime}: AssignableCollection) => `${id}:${collectionTime}`

/** Begins with what the form holds. No row is marked until somebody presses one. */
function useChoice() {
  const slot = useSelector((state) => readForm(state, 'collectionSlot'))
  // Two values describe the choice: `id` is what gets saved, while `key` marks one row. The form
  // supplies just an id, which cannot tell apart two rows of the same collection at different
  // times, so `key` stays undefined until a press.
  const [id, setId] = useState<number>()
  const [key, setKey] = useState<string>()
  const [remember, setRemember] = useState(false)
  // Runs again when the form's slot changes, so a slot that arrives after the first render is
  // still taken over.
  useEffect(() => {
    if (slot.id) setId(slot.id)
    // This only ever switches the checkbox on. A form slot without `rememberUntil` leaves the
    // current tick as it is.
    if (slot.id && slot.rememberUntil) setRemember(true)
  }, [slot.id, slot.rememberUntil])
  // Sets both values together, so the marked row and the id to be saved belong to the same slot.
  const choose = (chosen: AssignableCollection) => {
    setId(chosen.id)
    setKey(getCollectionKey(chosen))
  }
  return {id, key, choose, remember, toggleRemember: () => setRemember(!remember)}
}

/** The slots to choose from. */
export function CollectionList() {
  const t = useTexts('components.chooseCollection')
  const dispatch = useDispatch()
  const {allowBackNavigation} = useParams('ArticleChooseCollection')
  const slots = useSelector((state) => readCollections(state, 'assignable'))
  const {id, key, choose, remember, toggleRemember} = useChoice()
  // Must come after all the hooks above. With no slots the info icon and the footer are left out
  // too.
  if (slots.length === 0) return null

  const confirm = () => {
    // The fallback applies to null or undefined, so a configured 0 would be kept and expire at
    // once.
    const time = EnvironmentConfig.REMEMBER_COLLECTION_DURATION_MS ?? MILLISECONDS_IN_HOUR
    // Stored as a UTC timestamp: with a duration of one hour, confirming at 10:00 UTC gives 11:00
    // UTC. Unticked, it is undefined.
    const rememberUntil = remember ? new Date(Date.now() + time).toISOString() : undefined
    const event = {collection_id: id, slot_remembered: remember}
    MixPanel.trackWithProperties(ANALYTICS_EVENTS.PK_PRESS_CHOOSE_SLOT_CONFIRM, event)
    dispatch(setCollectionSlot(id, rememberUntil))
    // Going back suits a visit from a form that is already open. Otherwise this screen came first,
    // and the free food form is opened next, after the slot has been dispatched.
    if (allowBackNavigation) goBack()
    else dispatch(openForm(Subcategory.FREE_FOOD))
  }
  return (
    <>
      <Layout.Scroll style={styles.list}>
        <View role="radiogroup" aria-label={t('infoCard.description')}>
          {slots.map((slot, index) => (
            <View key={getCollectionKey(slot)} testID="collection-list-item" style={index > 0 && styles.rule}>
              <RadioButton
                testID={`collection-${slot.id}`}
                isSelected={getCollectionKey(slot) === key}
                onPress={() => choose(slot)}
                style={styles.row}
              >
                <Slot slot={slot} />
              </RadioButton>
            </View>
          ))}
        </View>
        <CollectionInfoOverlay />
      </Layout.Scroll>
      {id ? (
        <View style={styles.footer}>
          <Checkbox
            label={t('rememberCollectionCheckboxLabel')}
            testID="remember-this-collection"
            isSelected={remember}
            onPress={toggleRemember}
          />
          <Button onPress={confirm}>{t('confirmButtonLabel')}</Button>
        </View>
      ) : null}
    </>
  )
}

function Slot({slot}: {slot: AssignableCollection}) {
  const {time, address} = describeCollection(slot)
  return (
    <View style={styles.words}>
      <Text weight="medium" numberOfLines={1}>
        {`${slot.businessName} | ${slot.storeName}`}
      </Text>
      <Text weight="medium" color="darkGrey">
        {time}
      </Text>
      <Text color="darkGrey">{address}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  list: {flex: 1},
  rule: {borderTopWidth: 1, borderTopColor: metrics.colors.lighterGrey},
  row: {padding: metrics.spacing},
  words: {flex: 1, gap: metrics.quarterSpacing, marginLeft: metrics.spacing},
  footer: {
    gap: metrics.oneAndAHalfSpacing,
    padding: metrics.spacing,
    paddingTop: metrics.oneAndAHalfSpacing,
    borderTopWidth: 1,
    borderTopColor: metrics.colors.lighterGrey,
    backgroundColor: metrics.colors.white,
  },
})
