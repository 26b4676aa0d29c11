/*
 * Shows the account form together with the ways to log out, clean the cache and delete the
 * account. The values, the saving and the failure come from useAccountSettings, whose save is
 * handed to SettingsForm as its submit. Logging out is made once in useLogOut and shared by the
 * header and the button for the web. Cleaning the cache and a successful save both end with the
 * return to browsing.
 */
import {useNavigation} from '@react-navigation/native'
import {type ComponentRef, useLayoutEffect, useRef, useState} from 'react'
import {type ScrollView, StyleSheet, View} from 'react-native'
import {EmailInput} from '@/accounts/components/EmailInput'
import {cleanCachedData} from '@/core/api/logout'
import {version} from '@/core/config/version'
import {getCurrencies} from '@/core/format/money'
import {addTexts} from '@/core/i18n/i18n'
import {type Translate, useTexts, useTranslator} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {wait} from '@/core/wait'
import {redirectToResetUserOnboarding} from '@/navigation/redirects/accounts'
import {isProductionRelease, isWeb} from '@/platform/checks'
import {appVersion} from '@/platform/device'
import {Button} from '@/ui/Button'
import {FormInput} from '@/ui/FormInput'
import {HeaderButton} from '@/ui/HeaderButton'
import {Select} from '@/ui/Select'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {DeleteAccountModal} from '../components/settings/DeleteAccountModal'
import {SettingsForm} from '../components/settings/SettingsForm'
import {useReturnToBrowse} from '../components/settings/useReturnToBrowse'
import settingsTexts from '../settingsTexts'
import {logOut} from '../state/logOut'
import {useAccountSettings} from '../state/useAccountSettings'

// Registers the texts on import, before the first render needs them.
addTexts(settingsTexts)

/** Lets the lists notice that they are empty before they are opened. */
const CLEANING_TIME = 300

/** The way out, at the left of the header. */
export const SettingsAccountOptions = (onPress: () => void, t: Translate) => ({
  // The header draws this outside the form, so the press handler and the translation are passed
  // in.
  headerLeft: () => (
    <HeaderButton
      label={t('scenes.settingsAccount.logout')}
      accessible
      accessibilityLabel={t('scenes.settingsAccount.logout')}
      weight="bold"
      hexColor={colors.core.primary}
      align="left"
      onPress={onPress}
    />
  ),
})

function useLogOut() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  // The header and the web button both go through this one function, so a press on either meets
  // the same guard.
  const leave = useOneAtATime(() => dispatch(logOut()))
  const latest = useRef(leave)
  // The header keeps the options it was given, and its button looks into the ref at the moment of
  // the press. So it calls the function of the last render, without the options being set again
  // each time.
  latest.current = leave
  useLayoutEffect(() => navigation.setOptions(SettingsAccountOptions(() => latest.current(), t)), [navigation, t])
  return leave
}

/** In wide windows the header may be far away, or not there. */
function WebLogoutButton({logout}: {logout: () => void}) {
  const t = useTexts('scenes.settingsAccount')
  if (!isWeb()) return null
  return (
    <Button variant="secondary" size="small" alignSelf="flex-end" onPress={logout} style={styles.logout}>
      {t('logout')}
    </Button>
  )
}

/** What support may ask for, and what then may help. */
function AccountData({id}: {id: number}) {
  const t = useTexts('scenes.settingsAccount')
  const dispatch = useDispatch()
  const returnToBrowse = useReturnToBrowse()
  const [isDeleteVisible, setIsDeleteVisible] = useState(false)
  // The order matters: the cache is cleaned, the lists get 300 to notice it, and only then are
  // they opened. If the cleaning is rejected, the user stays on this page.
  const clean = useOneAtATime(async () => {
    await dispatch(cleanCachedData())
    await wait(CLEANING_TIME)
    returnToBrowse()
  })
  // The version is that of the device's app if there is one, and otherwise the one from the
  // config. The button that resets the onboarding is left out of production releases. The delete
  // button only opens the modal, which is always rendered and told by its show flag whether to
  // appear.
  return (
    <View style={styles.data}>
      <Text weight="medium">{t('dataTitle')}</Text>
      <Text color="darkGrey">{t('dataDescription')}</Text>
      <Text selectable>{t('version', {version: appVersion() ?? version})}</Text>
      <Text selectable>{t('userId', {id})}</Text>
      {isProductionRelease() ? null : (
        <Button variant="secondary" size="small" onPress={() => redirectToResetUserOnboarding()}>
          {t('resetOnboarding')}
        </Button>
      )}
      <Button variant="secondary" size="small" onPress={clean}>
        {t('cleanCache')}
      </Button>
      <Button variant="secondary" size="small" onPress={() => setIsDeleteVisible(true)}>
        {t('deleteAccount')}
      </Button>
      <DeleteAccountModal show={isDeleteVisible} close={() => setIsDeleteVisible(false)} />
    </View>
  )
}

/** Who the user is to Tavo, and how they leave it: for now or for good. */
export function SettingsAccount() {
  const {t} = useTranslator()
  const texts = useTexts('scenes.settingsAccount.form')
  // Shared with SettingsForm, which gets it as scroll. It is null until the form is mounted, and a
  // refusal before that scrolls nothing.
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  const logout = useLogOut()
  // One hook serves all the inputs: field gives the props of a text input by its name, choice
  // those of a select.
  const {id, field, choice, isSaving, failure, save} = useAccountSettings({
    onSaved: useReturnToBrowse(),
    // A field may say why, far above the button.
    onRefused: () => list.current?.scrollTo({y: 0}),
  })
  // The currency options are built from the translated list: a code GBP with the name Pound reads
  // “GBP - Pound”, while only the code is the value.
  return (
    <SettingsForm scroll={list} failure={failure} isSaving={isSaving} submitText={texts('submit')} onSubmit={save}>
      <WebLogoutButton logout={logout} />
      <FormInput {...field('firstName')} label={texts('firstname.label')} autoComplete="given-name" />
      <FormInput {...field('lastName')} label={texts('lastname.label')} autoComplete="family-name" />
      <EmailInput {...field('email')} label={texts('email.label')} />
      <Select
        label={texts('distance.label')}
        icon="pin"
        fullWidth
        items={[
          {value: 'km', label: texts('distance.kilometre')},
          {value: 'mi', label: texts('distance.mile')},
        ]}
        {...choice('distance')}
      />
      <Select
        label={texts('currency.label')}
        fullWidth
        items={Object.values(getCurrencies(t)).map(({code, name}) => ({value: code, label: `${code} - ${name}`}))}
        {...choice('currency')}
      />
      <AccountData id={id} />
    </SettingsForm>
  )
}

/**
 * The gap spaces the texts and buttons of the account data evenly, so they need no margins of
 * their own.
 */
const styles = StyleSheet.create({
  logout: {marginBottom: metrics.halfSpacing},
  data: {marginTop: metrics.oneAndAHalfSpacing, gap: metrics.spacing},
})
