import {type ComponentRef, type ReactNode, type Ref, useId} from 'react'
import {type TextInput as PlatformTextInput, StyleSheet, type TextInputProps, type TextStyle} from 'react-native'
import {isIOS, isWeb} from '@/platform/checks'
import {ringElsewhere, ringOnRowRule} from './focusRing'
import {Container, inputStyles, LeftContent, RightContent, ruleStyle, TextInput} from './formFieldStyles'
import {InputError} from './InputError'
import {colors} from './theme/colors'

export type InputProps = TextInputProps & {
  /** Shown under the field, which it also turns red. */
  errorText?: string
  leftContent?: ReactNode
  rightContent?: ReactNode
  /** Receives the platform's field, to focus or blur it. */
  getInputRef?: Ref<ComponentRef<typeof PlatformTextInput>>
  /** The field's rule shows that it is filled. */
  hasValue?: boolean
  error?: boolean
  /** Without a rule. */
  plain?: boolean
}

/** A text field in a row, with what is wrong with it below. */
export function Input({errorText, leftContent, rightContent, getInputRef, editable = true, ...props}: InputProps) {
  const errorId = useId()
  const {style, error = Boolean(errorText), hasValue, plain, ...rest} = props
  // What stands beside the text shares its rule.
  const isShared = Boolean(leftContent || rightContent) && !plain
  const {backgroundColor, borderRadius} = (StyleSheet.flatten(style) ?? {}) as TextStyle
  return (
    <>
      <Container
        {...(isShared && ringOnRowRule)}
        backgroundColor={backgroundColor}
        borderRadius={borderRadius}
        style={isShared && ruleStyle({hasValue, error})}
      >
        {leftContent ? <LeftContent>{leftContent}</LeftContent> : null}
        <TextInput
          accessibilityRole="text"
          placeholderTextColor={colors.base.greyDark}
          selectionColor={isIOS() ? colors.core.primary : undefined}
          {...(isWeb() && {'aria-invalid': error, 'aria-describedby': errorText ? errorId : undefined})}
          {...rest}
          hasValue={hasValue}
          error={error}
          plain={plain || isShared}
          {...(isShared && ringElsewhere)}
          editable={editable}
          getInputRef={getInputRef}
          style={[inputStyles, style]}
        />
        {rightContent ? <RightContent>{rightContent}</RightContent> : null}
      </Container>
      <InputError id={errorId} text={errorText} />
    </>
  )
}
