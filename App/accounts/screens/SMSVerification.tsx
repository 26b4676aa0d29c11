/*
 * Lays out the two steps of verifying a phone number: asking for a code and entering it.
 * `usePhoneVerification` holds the step, number, method and loading flag, and this screen only
 * chooses what to draw from them. Both steps receive the same number, which is why it is still
 * there after going back. The bar offers a way back during the code step and a way out in both.
 */
import {StyleSheet, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {useParams} from '@/navigation/routeParams'
import {Image} from '@/ui/Image'
import {CHEVRON_LEFT, CLOSE_BLACK} from '@/ui/images'
import {AboveKeyboard} from '@/ui/KeyboardSafeView'
import {Layout} from '@/ui/Layout'
import {Pressable} from '@/ui/Pressable'
import type {Picture} from '@/ui/picture'
import {useLeave} from '../components/useLeave'
import {Confirm} from '../components/verification/Confirm'
import {Request} from '../components/verification/Request'
import {usePhoneVerification} from '../state/usePhoneVerification'
import {steps} from '../state/verification'

/**
 * Shows no text, so the label is the name that screen readers announce. The pressable area is 44
 * by 44 around an icon of 24 by 24.
 */
const BarControl = ({icon, label, onPress}: {icon: Picture; label: string; onPress: () => void}) => (
  <Pressable accessibilityLabel={label} onPress={onPress} style={styles.control}>
    <Image source={icon} resizeMode="contain" style={styles.icon} />
  </Pressable>
)

/** Proves that a phone number belongs to the user, with a code sent to it. */
export function SMSVerification() {
  const {t} = useTranslator()
  const leave = useLeave()
  const {filter} = useParams('SMSVerification')
  const {step, value, method, loading, goToRequest, requestStep, confirmStep} = usePhoneVerification(filter)
  const isConfirming = step === steps.CONFIRM

  // The empty View keeps the left place in the bar; with a single child, `space-between` would
  // move the close control to the left. Taps persist as 'handled' so that a button works at the
  // first tap while the keyboard is open.
  return (
    <AboveKeyboard>
      <Layout.MaxWidth mobile style={styles.bar}>
        {isConfirming ? (
          <BarControl icon={CHEVRON_LEFT} label={t('navigation.back')} onPress={goToRequest} />
        ) : (
          <View />
        )}
        <BarControl icon={CLOSE_BLACK} label={t('components.modal.close.accessibilityLabel')} onPress={leave} />
      </Layout.MaxWidth>
      <Layout.Scroll keyboardShouldPersistTaps="handled">
        <Layout.MaxWidth mobile padded>
          {isConfirming ? (
            <Confirm {...confirmStep} value={value} method={method} loading={loading} />
          ) : (
            <Request {...requestStep} value={value} filter={filter} loading={loading} />
          )}
        </Layout.MaxWidth>
      </Layout.Scroll>
    </AboveKeyboard>
  )
}

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', justifyContent: 'space-between'},
  control: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  icon: {width: 24, height: 24},
})
