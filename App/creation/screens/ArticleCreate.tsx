import {useNavigation} from '@react-navigation/native'
import {useLayoutEffect, useState} from 'react'
import {Keyboard, StyleSheet, View} from 'react-native'
import {Loader} from '@/accounts/components/Loader'
import {SERVER_ERROR_MESSAGES} from '@/core/api/errorCodes'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import type {Thunk} from '@/core/store/types'
import {Button} from '@/ui/Button'
import {FormFooter} from '@/ui/FormFooter'
import {EXCLAMATION_CIRCLE_RED} from '@/ui/images'
import {AboveKeyboard} from '@/ui/KeyboardSafeView'
import {Layout} from '@/ui/Layout'
import {NoticeMessage} from '@/ui/NoticeMessage'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {useScrollTo} from '@/ui/useScrollTo'
import {SellingTips} from '../components/SellingTips'
import {useLeaveQuestion} from '../components/useLeaveQuestion'
import type {FormElement} from '../formElements'
import {formTitle} from '../formTitle'
import {getFormElements} from '../getFormElements'
import {isUpdating, readForm} from '../state/form'
import {isWrong} from '../state/formErrors'
import {submitListing} from '../state/submitListing'

/** The form for a new listing, for a stored one and for a copy. The store tells which of them it is. */
export function ArticleCreate() {
  const {t} = useTranslator()
  const kind = useSelector((state) => readForm(state, 'category'))
  const id = useSelector((state) => readForm(state, 'id'))
  const isStored = useSelector(isUpdating)
  const {list, place, showFirstError} = useErrorsInSight()
  const {isSaving, isRefused, submit} = useSubmit(showFirstError)
  useTitle(t(formTitle(kind, isStored)))
  useLeaveQuestion(isSaving)
  return (
    <AboveKeyboard>
      <Loader visible={isSaving} />
      <Layout.Scroll
        ref={list}
        style={styles.fields}
        contentContainerStyle={styles.end}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        {getFormElements(kind).map((element) => (
          <View key={element.name} onLayout={place(element)}>
            <element.component articleId={id} />
          </View>
        ))}
        <SellingTips kind={kind} />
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
          {t(`scenes.articleCreate.button.${isStored ? 'update' : 'submit'}`)}
        </Button>
      </FormFooter>
    </AboveKeyboard>
  )
}

function useTitle(title: string) {
  const navigation = useNavigation<{setParams: (params: {title: string}) => void}>()
  useLayoutEffect(() => navigation.setParams({title}), [navigation, title])
}

function useSubmit(showFirstError: () => void) {
  const dispatch = useDispatch()
  const [isSaving, setIsSaving] = useState(false)
  const [isRefused, setIsRefused] = useState(false)
  const submit = async () => {
    Keyboard.dismiss()
    setIsSaving(true)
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
  const firstError: Thunk<FormElement | undefined> = (_dispatch, getState) => {
    const state = getState()
    return getFormElements(readForm(state, 'category')).find(({members}) => isWrong(state, members))
  }
  const showFirstError = () => {
    const element = dispatch(firstError)
    if (element) show(element)
  }
  return {list, place, showFirstError}
}

const styles = StyleSheet.create({
  fields: {flex: 1},
  end: {paddingBottom: metrics.oneAndAHalfSpacing},
})
