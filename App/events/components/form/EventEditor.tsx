/*
 * Joins the form's state, its photos and its saving into one page, used with or without a stored
 * event. Changes from the fields, the photo uploads and the place picker all go through the same
 * change function. Saving gets the form state, a way to wait for photos, and a way to scroll to a
 * field.
 */
import {useEffect} from 'react'
import {StyleSheet} from 'react-native'
import {addTexts} from '@/core/i18n/i18n'
import {FormPage} from '@/creation/components/FormPage'
import {useParams} from '@/navigation/routeParams'
import {Layout} from '@/ui/Layout'
import {metrics} from '@/ui/theme/metrics'
import {useScrollTo} from '@/ui/useScrollTo'
import formTexts from '../../formTexts'
import type {EventForm} from '../../state/eventForm'
import {Form} from './Form'
import {Tips} from './Tips'
import {useEventForm} from './useEventForm'
import {useEventPhotos} from './useEventPhotos'
import {type SavedEvent, useSaveEvent} from './useSaveEvent'

addTexts(formTexts)

/** Some errors have no place of their own in the form. */
const SHOWN_AT: Partial<Record<keyof EventForm, keyof EventForm>> = {end: 'start', url: 'location'}

interface EventEditorProps {
  /** What a stored event holds. */
  given?: EventForm
  label: string
  send: (form: EventForm) => Promise<SavedEvent>
  successEvent: string
}

/** The form of an event with the button that saves it. */
export function EventEditor({given, label, send, successEvent}: EventEditorProps) {
  const state = useEventForm(given)
  const {change} = state
  const {place: chosen} = useParams('EventCreate')
  // The place picker answers through the route's params. The effect copies its choice into the
  // form once per new value, which works because change keeps its identity between renders;
  // otherwise a later edit could be overwritten.
  useEffect(() => {
    if (chosen) change({location: chosen})
  }, [chosen, change])
  const photos = useEventPhotos(change)
  const {list, place, show} = useScrollTo<keyof EventForm>()
  // An error on end scrolls to start and one on url to location; name has no entry and scrolls to
  // itself.
  const showField = (field: keyof EventForm) => show(SHOWN_AT[field] ?? field)
  const {isSaving, isRefused, submit} = useSaveEvent({
    state,
    settlePhotos: photos.settle,
    send,
    successEvent,
    showField,
  })
  return (
    <FormPage
      list={list}
      label={label}
      isSaving={isSaving}
      isRefused={isRefused}
      submit={submit}
      gap={metrics.oneAndAHalfSpacing}
    >
      <Form form={state.form} errors={state.errors} change={change} photos={photos} place={place} />
      <Layout.MaxWidth style={styles.tips}>
        <Tips />
      </Layout.MaxWidth>
    </FormPage>
  )
}

const styles = StyleSheet.create({
  tips: {paddingHorizontal: metrics.spacing},
})
