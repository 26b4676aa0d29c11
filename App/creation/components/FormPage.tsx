import type {ComponentRef, ReactNode, Ref} from 'react'
import type {ScrollView} from 'react-native'
import {StyleSheet} from 'react-native'
import {Loader} from '@/accounts/components/Loader'
import {useTranslator} from '@/core/i18n/t'
import {Button} from '@/ui/Button'
import {FormFooter} from '@/ui/FormFooter'
import {EXCLAMATION_CIRCLE_RED} from '@/ui/images'
import {AboveKeyboard} from '@/ui/KeyboardSafeView'
import {Layout} from '@/ui/Layout'
import {NoticeMessage} from '@/ui/NoticeMessage'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

interface FormPageProps {
  /** The scrolling part, which the form brings to its first error. */
  list: Ref<ComponentRef<typeof ScrollView>>
  label: string
  isSaving: boolean
  /** The service refuses the whole, for reasons that no field can mend. */
  isRefused: boolean
  submit: () => void
  gap?: number
  children: ReactNode
}

/** A long form that people add something with, and the button below it that saves. */
export function FormPage({list, label, isSaving, isRefused, submit, gap, children}: FormPageProps) {
  const {t} = useTranslator()
  return (
    <AboveKeyboard>
      <Loader visible={isSaving} />
      <Layout.Scroll
        ref={list}
        style={styles.fields}
        contentContainerStyle={[styles.end, {gap}]}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        {children}
      </Layout.Scroll>
      <FormFooter>
        <NoticeMessage
          isVisible={isRefused}
          icon={EXCLAMATION_CIRCLE_RED}
          text={t('global.error.article.cannotSubmit')}
          color={metrics.colors.darkErrorRed}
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
  end: {paddingBottom: metrics.oneAndAHalfSpacing},
})
