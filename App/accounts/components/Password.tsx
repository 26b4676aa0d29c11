import {useState} from 'react'
import {Pressable} from 'react-native'
import styled from 'styled-components/native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {isWeb} from '@/platform/checks'
import {Image} from '@/ui/Image'
import {Input, type InputProps} from '@/ui/Input'
import {VISIBILITY_OFF, VISIBILITY_ON} from '@/ui/images'
import {metrics} from '@/ui/theme/metrics'

const log = logger('components:password')

const Eye = styled(Image)`
  width: 17px;
  height: 12px;
  margin: ${metrics.threeQuarterSpacing}px 0 0 ${metrics.halfSpacing}px;
`

type PasswordProps = Pick<
  InputProps,
  'value' | 'errorText' | 'onChangeText' | 'onSubmitEditing' | 'placeholder' | 'accessible' | 'accessibilityLabel'
> & {textContentType: 'password' | 'newPassword'}

/** A password field with an eye that shows and hides the characters. */
export function Password({textContentType, ...props}: PasswordProps) {
  const t = useTexts('components.password')
  const [hidePassword, setHidePassword] = useState(true)
  const togglePasswordVisibility = () => {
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
          style={{width: 25}}
        >
          <Eye source={hidePassword ? VISIBILITY_OFF : VISIBILITY_ON} />
        </Pressable>
      }
    />
  )
}
