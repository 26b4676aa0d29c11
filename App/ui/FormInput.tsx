import {isValidElement, type ReactNode} from 'react'
import {type ImageSourcePropType, StyleSheet, View} from 'react-native'
import {FormField} from './FormField'
import {growing} from './formFieldStyles'
import {Input, type InputProps} from './Input'
import {metrics} from './theme/metrics'
import {accessibilityRoles} from './theme/names'

export type FormInputProps = Omit<InputProps, 'leftContent' | 'rightContent'> & {
  label?: ReactNode
  leftIcon?: ImageSourcePropType
  /** Stands at the end of the label row. */
  rightContent?: ReactNode
  smallMarginBottom?: boolean
  /** Stands before the text, such as the currency of a price. */
  prefixInput?: ReactNode
}

/** The words of a label, for screen readers: of an element its text, of a link only what is shown. */
export function spokenLabel(label: ReactNode): string {
  if (Array.isArray(label)) return label.map(spokenLabel).join('')
  if (isValidElement<{children?: ReactNode}>(label)) return spokenLabel(label.props.children)
  if (typeof label !== 'string' && typeof label !== 'number') return ''
  return String(label).replace(/\|\|[^|]*\|([^|]*)(?:\|[^|]+)*\|\|/g, '$1')
}

/** A text field with its label above. */
export function FormInput({label, leftIcon, rightContent, smallMarginBottom, prefixInput, ...props}: FormInputProps) {
  return (
    <FormField label={label} leftIcon={leftIcon} rightContent={rightContent} smallMarginBottom={smallMarginBottom}>
      <Input
        {...props}
        accessible
        accessibilityLabel={props.accessibilityLabel ?? `${spokenLabel(label)} ${accessibilityRoles.TEXTBOX}`.trim()}
        style={[Boolean(label) && !prefixInput && styles.flush, props.multiline && styles.growing, props.style]}
        leftContent={prefixInput ? <View style={styles.prefix}>{prefixInput}</View> : undefined}
      />
    </FormField>
  )
}

// The field's own text stands as much below the middle.
const styles = StyleSheet.create({
  prefix: {paddingTop: metrics.halfSpacing},
  // The text begins where its label does.
  flush: {paddingHorizontal: 0},
  growing: {minHeight: metrics.tripleSpacing, ...growing},
})
