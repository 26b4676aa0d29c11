import type {ReactNode} from 'react'
import {type ImageSourcePropType, StyleSheet, View} from 'react-native'
import {isWeb} from '@/platform/checks'
import {Image} from './Image'
import {Text} from './Text'
import {metrics} from './theme/metrics'

/** The label of a control; forms that have no frame use it on its own. */
export const Label = Text

interface Margins {
  smallMarginBottom?: boolean
  marginTop?: boolean
  /** Wins over the other two. */
  noVerticalSpacing?: boolean
}

export interface FormFieldProps extends Margins {
  /** A text, or an element such as a `TextWithLink`. */
  label?: ReactNode
  leftIcon?: ImageSourcePropType
  rightContent?: ReactNode
  /** The control. */
  children?: ReactNode
}

const margins = ({smallMarginBottom, marginTop, noVerticalSpacing}: Margins) =>
  noVerticalSpacing
    ? undefined
    : {
        marginBottom: smallMarginBottom ? metrics.spacing : metrics.doubleSpacing,
        marginTop: marginTop ? metrics.spacing : 0,
      }

/** In browsers a press on a label leads to its field. */
function focusField({currentTarget}: {currentTarget: unknown}) {
  const label = currentTarget as HTMLElement
  const fields = label.parentElement?.querySelectorAll<HTMLElement>('input, textarea, select') ?? []
  ;[...fields].find((field) => !label.contains(field))?.focus()
}
const labelPress = isWeb() ? {onClick: focusField} : undefined

/** A control of a form, with its label above. */
export function FormField({label, leftIcon, rightContent, children, ...spacing}: FormFieldProps) {
  return (
    <View style={margins(spacing)}>
      <View {...labelPress} style={styles.label}>
        {leftIcon ? <Image source={leftIcon} resizeMode="contain" style={styles.icon} /> : null}
        {label ? <Label>{label}</Label> : null}
        {rightContent}
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  label: {flexDirection: 'row', alignItems: 'stretch'},
  icon: {marginRight: metrics.halfSpacing},
})
