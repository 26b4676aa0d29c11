/*
 * Shows the listing form once its listing is ready, and until then a loader, a failure to retry or
 * a notice that the listing is gone. The form lives in the store: the page reads kind and id from
 * it, and the kind decides which fields are drawn. The button runs `submit`, which saves and, when
 * an error code comes back, has the page scroll to the first field at fault.
 */
import {useNavigation} from '@react-navigation/native'
import {useLayoutEffect, useState} from 'react'
import {Keyboard, View} from 'react-native'
import {Loader} from '@/accounts/components/Loader'
import {SERVER_ERROR_MESSAGES} from '@/core/api/errorCodes'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import type {Thunk} from '@/core/store/types'
import {GoneArticle} from '@/listing/components/details/GoneArticle'
import {useParams} from '@/navigation/routeParams'
import {LoadFailure} from '@/ui/LoadFailure'
import {useScrollTo} from '@/ui/useScrollTo'
import {FormPage} from '../components/FormPage'
import {SellingTips} from '../components/SellingTips'
import {useFormOf} from '../components/useFormOf'
import {useLeaveQuestion} from '../components/useLeaveQuestion'
import type {FormElement} from '../formElements'
import {formTitle} from '../formTitle'
import {getFormElements} from '../getFormElements'
import {isUpdating, readForm} from '../state/form'
import {isWrong} from '../state/formErrors'
import {submitListing} from '../state/submitListing'

/** The form for a new listing, for a stored one and for a copy. */
export function ArticleCreate() {
  const {isReady, isGone, failure, load} = useFormOf(useParams('ArticleEdit').id)
  // ListingForm is a component of its own so that its hooks, the question on leaving among them,
  // run only when there is a form to read.
  if (isReady) return <ListingForm />
  if (isGone) return <GoneArticle />
  return failure ? <LoadFailure reason={failure} onRetry={load} /> : <Loader visible />
}

/** The store tells which of them it is. */
function ListingForm() {
  const {t} = useTranslator()
  const kind = useSelector((state) => readForm(state, 'category'))
  const id = useSelector((state) => readForm(state, 'id'))
  const isStored = useSelector(isUpdating)
  const {list, place, showFirstError} = useErrorsInSight()
  const {isSaving, isRefused, submit} = useSubmit(showFirstError)
  useTitle(t(formTitle(kind, isStored)))
  useLeaveQuestion(isSaving)
  return (
    <FormPage
      list={list}
      label={t(`scenes.articleCreate.button.${isStored ? 'update' : 'submit'}`)}
      isSaving={isSaving}
      isRefused={isRefused}
      submit={submit}
    >
      {getFormElements(kind).map((element) => (
        <View key={element.name} onLayout={place(element)}>
          <element.component articleId={id} />
        </View>
      ))}
      <SellingTips kind={kind} />
    </FormPage>
  )
}

function useTitle(title: string) {
  const navigation = useNavigation<{setParams: (params: {title: string}) => void}>()
  // As a layout effect it sets the heading before the screen is painted. It runs again when
  // another kind changes the text.
  useLayoutEffect(() => navigation.setParams({title}), [navigation, title])
}

function useSubmit(showFirstError: () => void) {
  const dispatch = useDispatch()
  const [isSaving, setIsSaving] = useState(false)
  const [isRefused, setIsRefused] = useState(false)
  const submit = async () => {
    Keyboard.dismiss()
    setIsSaving(true)
    // Takes back an earlier refusal, so that it does not stand there during the new attempt.
    setIsRefused(false)
    const code = await dispatch(submitListing())
    setIsSaving(false)
    setIsRefused(code === SERVER_ERROR_MESSAGES.article.NO_SELLING)
    if (code) showFirstError()
  }
  return {isSaving, isRefused, submit}
}

/** Scrolls to the first field with something wrong, which may be far above the button. */
function useErrorsInSight() {
  const dispatch = useDispatch()
  const {list, place, show} = useScrollTo<FormElement>()
  // A thunk reads the state when it is dispatched, which is after the save. Values taken while
  // rendering would be those from before the button was pressed.
  const firstError: Thunk<FormElement | undefined> = (_dispatch, getState) => {
    const state = getState()
    // The list is in the order in which the fields are drawn, so the topmost field with an error
    // wins.
    return getFormElements(readForm(state, 'category')).find(({members}) => isWrong(state, members))
  }
  const showFirstError = () => {
    const element = dispatch(firstError)
    if (element) show(element)
  }
  return {list, place, showFirstError}
}
