import type {ComponentRef, ReactNode, Ref} from 'react'
import {
  TextInput as PlatformTextInput,
  type TextInputProps as PlatformTextInputProps,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native'
import {isWeb} from '@/platform/checks'
import {ringOnRule} from './focusRing'
import {Text, type TextProps} from './Text'
import {colors} from './theme/colors'
import {metrics} from './theme/metrics'

type ContainerProps = ViewProps & Pick<ViewStyle, 'backgroundColor' | 'borderRadius'>

/** The row of a text field. */
export function Container({
  backgroundColor = metrics.colors.transparent,
  borderRadius = 0,
  style,
  ...props
}: ContainerProps) {
  return <View {...props} style={[styles.row, {backgroundColor, borderRadius}, style]} />
}

export const LeftContent = View
export const RightContent = View

export type FieldState = {
  hasValue?: boolean
  error?: boolean
  /** Without a rule below. */
  plain?: boolean
}

export function ruleStyle({hasValue, error, plain}: FieldState): TextStyle {
  if (plain) return {borderBottomWidth: 0}
  if (error) return {borderBottomWidth: 1, borderBottomColor: colors.system.errorBackground}
  return {borderBottomWidth: 1, borderBottomColor: hasValue ? metrics.colors.teal : metrics.colors.lighterGrey}
}

/** A padding that is given for all sides must also replace the field's own for single sides. */
function paddingStyle(given: Readonly<Partial<TextStyle>> | null | undefined): TextStyle {
  const padding = given?.padding
  if (padding === undefined) return {paddingTop: metrics.halfSpacing, paddingHorizontal: metrics.quarterSpacing}
  return {paddingTop: padding, paddingHorizontal: padding, paddingBottom: padding}
}

export type TextInputProps = PlatformTextInputProps &
  FieldState & {
    getInputRef?: Ref<ComponentRef<typeof PlatformTextInput>>
  }

export function TextInput({hasValue, error, plain, getInputRef, style, ...props}: TextInputProps) {
  return (
    <PlatformTextInput
      {...(!plain && ringOnRule)}
      {...props}
      ref={getInputRef}
      style={[
        styles.input,
        paddingStyle(StyleSheet.flatten(style)),
        props.multiline && styles.multiline,
        ruleStyle({hasValue, error, plain}),
        style,
      ]}
    />
  )
}

/** Phones let a field grow with its text by themselves; browsers only when told to. */
export const growing = (isWeb() ? {fieldSizing: 'content'} : {}) as TextStyle

/** For a field that is always as high as its text. */
export const unlimited: TextStyle = {...growing, maxHeight: 10_000}

/** The rule below the field shows its state, in place of the browser's frame. */
export const inputStyles: TextStyle = isWeb() ? {outlineWidth: 0} : {}

export function ErrorContainer({style, ...props}: ViewProps) {
  return <View {...props} style={[styles.errorRow, style]} />
}

type ErrorTextProps = TextProps & {
  /** Leaves room for an icon after the text. */
  hasIcon?: boolean
  /** Leaves room for an icon before the text. */
  iconLeft?: boolean
  children?: ReactNode
}

export function ErrorText({hasIcon, iconLeft, style, ...props}: ErrorTextProps) {
  const room = {marginRight: hasIcon ? metrics.spacing : 0, marginLeft: iconLeft ? metrics.halfSpacing : 0}
  return <Text hexColor={colors.system.errorBackground} {...props} style={[styles.errorText, room, style]} />
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  input: {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 0,
    minHeight: metrics.input.height,
    paddingBottom: 0,
    borderWidth: 0,
    fontFamily: metrics.fonts.family,
    fontSize: metrics.fontSizes.normal,
    color: metrics.colors.dark,
  },
  multiline: {maxHeight: metrics.input.maxHeight, paddingBottom: metrics.halfSpacing},
  errorRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: metrics.halfSpacing,
  },
  errorText: {flex: 1},
})
