/*
 * Thin wrappers around Text that add margins. Each puts its own margins first in the style array,
 * so a caller's `style` wins over them.
 */
import {Text, type TextProps} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

/** The texts of the steps that complete an account. Colours and sizes are given where they are used. */

const {halfSpacing, spacing, doubleSpacing, quadrupleSpacing} = metrics

interface HeaderProps extends TextProps {
  paddingTop?: boolean
  paddingBottom?: boolean
}

export function Header({paddingTop, paddingBottom, style, ...props}: HeaderProps) {
  // Despite their names the flags set margins: paddingBottom replaces the half spacing below with
  // the quadruple one.
  const room = {
    marginTop: paddingTop ? doubleSpacing : 0,
    marginBottom: paddingBottom ? quadrupleSpacing : halfSpacing,
  }
  return <Text role="heading" {...props} style={[room, style]} />
}

export const Subheader = ({style, ...props}: TextProps) => (
  <Text {...props} style={[{marginBottom: spacing, marginHorizontal: spacing}, style]} />
)

/**
 * noPadding removes the margins at the sides; the one below stays.
 */
export const Body = ({noPadding, style, ...props}: TextProps & {noPadding?: boolean}) => (
  <Text {...props} style={[{marginBottom: doubleSpacing, marginHorizontal: noPadding ? 0 : spacing}, style]} />
)
