/*
 * Wraps the shared Input as a password field that looks after its own masking. A single state,
 * `hidePassword`, drives the masking, the eye's picture and its spoken label, so the three change
 * together. The text itself belongs to the parent, which passes the value and its change handler
 * through.
 */
import {useState} from 'react'
import {Pressable, StyleSheet} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {isWeb} from '@/platform/checks'
import {Image} from '@/ui/Image'
import {Input, type InputProps} from '@/ui/Input'
import {VISIBILITY_OFF, VISIBILITY_ON} from '@/ui/images'
import {metrics} from '@/ui/theme/metrics'

const log = logger('components:password')

/**
 * Lists what a caller may set; masking, correction and the right-hand slot are fixed below. The
 * required textContentType also picks the browser's autofill hint: 'newPassword' gives
 * 'new-password', 'password' gives 'current-password'.
 */
type PasswordProps = Pick<
  InputProps,
  'value' | 'errorText' | 'onChangeText' | 'onSubmitEditing' | 'placeholder' | 'accessible' | 'accessibilityLabel'
> & {textContentType: 'password' | 'newPassword'}

/** A password field with an eye that shows and hides the characters. */
export function Password({textContentType, ...props}: PasswordProps) {
  const t = useTexts('components.password')
  // Starts masked. Each field has a state of its own, so showing one password leaves a second one
  // on the same form masked.
  const [hidePassword, setHidePassword] = useState(true)
  const togglePasswordVisibility = () => {
    // Logs the value about to be set, so the first press on a masked field logs false. The
    // password itself stays out of the log.
    log('Toggling password visiblity to:', !hidePassword)
    setHidePassword(!hidePassword)
  }
  return (
    <Input
      {...props}
      secureTextEntry={hidePassword}
      textContentType={textContentType}
      autoComplete={textContentType === 'newPassword' ? 'new-password' : 'current-password'}
      autoCapitalize="none"
      autoCorrect={false}
      rightContent={
        <Pressable
          // Browsers know no role of this name.
          accessibilityRole={isWeb() ? 'button' : 'imagebutton'}
          accessibilityLabel={t(hidePassword ? 'show' : 'hide')}
          hitSlop={metrics.threeQuarterSpacing}
          onPress={togglePasswordVisibility}
          style={styles.toggle}
        >
          <Image source={hidePassword ? VISIBILITY_OFF : VISIBILITY_ON} style={styles.eye} />
        </Pressable>
      }
    />
  )
}

const styles = StyleSheet.create({
  toggle: {width: 25},
  eye: {width: 17, height: 12, marginTop: metrics.threeQuarterSpacing, marginLeft: metrics.halfSpacing},
})
