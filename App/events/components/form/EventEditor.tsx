import {StyleSheet} from 'react-native'
import {Loader} from '@/accounts/components/Loader'
import {addTexts} from '@/core/i18n/i18n'
import {useTranslator} from '@/core/i18n/t'
import {Button} from '@/ui/Button'
import {FormFooter} from '@/ui/FormFooter'
import {EXCLAMATION_CIRCLE_RED} from '@/ui/images'
import {AboveKeyboard} from '@/ui/KeyboardSafeView'
import {Layout} from '@/ui/Layout'
import {NoticeMessage} from '@/ui/NoticeMessage'
import {colors} from '@/ui/theme/colors'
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
  const {t} = useTranslator()
  const state = useEventForm(given)
  const photos = useEventPhotos(state.change)
  const {list, place, show} = useScrollTo<keyof EventForm>()
  const showField = (field: keyof EventForm) => show(SHOWN_AT[field] ?? field)
  const {isSaving, isRefused, submit} = useSaveEvent({
    state,
    settlePhotos: photos.settle,
    send,
    successEvent,
    showField,
  })
  return (
    <AboveKeyboard>
      <Loader visible={isSaving} />
      <Layout.Scroll
        ref={list}
        style={styles.fields}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        <Form form={state.form} errors={state.errors} change={state.change} photos={photos} place={place} />
        <Layout.MaxWidth style={styles.tips}>
          <Tips />
        </Layout.MaxWidth>
      </Layout.Scroll>
      <FormFooter>
        <NoticeMessage
          isVisible={isRefused}
          icon={EXCLAMATION_CIRCLE_RED}
          text={t('global.error.article.cannotSubmit')}
          color={colors.system.errorBackground}
          backgroundColor={colors.system.errorForeground}
        />
        <Button testID="save" disabled={isSaving} onPress={submit}>
          {label}
        </Button>
      </FormFooter>
    </AboveKeyboard>
  )
}

const styles = StyleSheet.create({
  fields: {flex: 1},
  content: {gap: metrics.oneAndAHalfSpacing, paddingBottom: metrics.oneAndAHalfSpacing},
  tips: {paddingHorizontal: metrics.spacing},
})
