/*
 * Supplies the plain views that screens are built from, gathered as members of one component. Each
 * member takes its own flags out of the props, turns them into styles through the small helpers at
 * the top and hands the remaining props to the view below. The caller's style stands last in the
 * style array, so it overrides what the flags produced.
 */
import type {ComponentProps} from 'react'
import {type ScrollView, type ScrollViewProps, StyleSheet, View, type ViewProps, type ViewStyle} from 'react-native'
import {KeyboardScroll} from '@/platform/keyboard'
import {metrics, namedColor} from './theme/metrics'
import {BOTTOM, type Placement} from './theme/names'

type Edges = {
  /** Leaves room for the header. */
  header?: boolean
  /** Leaves room for the footer. */
  footer?: boolean
}
type Padding = {padded?: boolean}
type Background = {
  /** A name of `metrics.colors`. */
  color?: string
}
type FullProps = ViewProps & Edges & {align?: Placement}

const GROW: ViewStyle = {flexGrow: 1}
const PINNED: ViewStyle = {position: 'absolute', bottom: 0, left: 0, right: 0}

/**
 * Both margins are written even without a flag, as 0.
 */
const margins = ({header, footer}: Edges): ViewStyle => ({
  marginTop: header ? metrics.headerHeight : 0,
  marginBottom: footer ? metrics.footerHeight : 0,
})
// In a sheet, because in browsers a plain `padding` would beat the `paddingLeft` of a caller's sheet.
const paddings = StyleSheet.create({padded: {padding: metrics.spacing}, none: {padding: 0}})
const padding = (padded?: boolean) => (padded ? paddings.padded : paddings.none)
/**
 * Without a name no background is set, so what lies behind shows through.
 */
const background = (color?: string): ViewStyle => (color ? {backgroundColor: namedColor(color)} : {})

const Base = (props: ViewProps) => <View {...props} />

function Full({header, footer, align, style, ...props}: FullProps) {
  // Only the bottom placement moves content down; "center" ends up at the top like the others.
  // Without `align` no rule is written and the platform's default holds.
  const alignment: ViewStyle = align ? {justifyContent: align === BOTTOM ? 'flex-end' : 'flex-start'} : {}
  return <View {...props} style={[{flexGrow: 1, height: '100%'}, margins({header, footer}), alignment, style]} />
}

/**
 * The centring travels as the style of `Full`, which puts it after its own alignment. That is why
 * `align` has no effect here, while the caller's style still wins.
 */
function CenterVertically({style, ...props}: FullProps) {
  return <Full {...props} style={[{justifyContent: 'center'}, style]} />
}

function Center({padded, color, style, ...props}: ViewProps & Padding & Background) {
  return (
    <View
      {...props}
      style={[{flex: 1, alignItems: 'center', justifyContent: 'center'}, padding(padded), background(color), style]}
    />
  )
}

/**
 * Padding is a given here, not a flag. The view grows only when it has a colour, so that the
 * colour fills the space left over.
 */
function Padded({color, style, ...props}: ViewProps & Background) {
  return <View {...props} style={[padding(true), color ? GROW : undefined, background(color), style]} />
}

type ScrollProps = ScrollViewProps &
  Pick<ComponentProps<typeof ScrollView>, 'ref'> &
  Edges &
  Padding &
  Background & {
    /** The content grows to fill the scroll view. */
    full?: boolean
    bottomOffset?: number
    /** Lets the last content scroll clear of a button pinned over it. */
    hasFooter?: boolean
  }

/**
 * The margins, padding and colour go on the scroll view itself, while `full`, `bottomOffset` and
 * `hasFooter` shape the content that moves inside it.
 */
function Scroll(props: ScrollProps) {
  const {header, footer, padded, color, full, bottomOffset, hasFooter, style, contentContainerStyle, ...rest} = props
  const content: ViewStyle[] = []
  if (full) content.push(GROW)
  if (bottomOffset) content.push({paddingBottom: bottomOffset})
  // Pushed after the offset on purpose of order: both set `paddingBottom` and the later one wins,
  // so the two are not added up. The room equals one button and one spacing.
  if (hasFooter) content.push({paddingBottom: metrics.button.height + metrics.spacing})
  return (
    <KeyboardScroll
      {...rest}
      style={[margins({header, footer}), padding(padded), background(color), style]}
      contentContainerStyle={[content, contentContainerStyle]}
    />
  )
}

/** Lies over the content, which leaves room for it with `hasFooter` or `footer`. */
function Footer({padded, style, ...props}: ViewProps & Padding) {
  return <View {...props} style={[PINNED, padding(padded), style]} />
}

type InlineProps = ViewProps & {justify?: ViewStyle['justifyContent']; align?: ViewStyle['alignItems']}

function Inline({justify = 'flex-start', align = 'flex-start', style, ...props}: InlineProps) {
  return <View {...props} style={[{flexDirection: 'row', justifyContent: justify, alignItems: align}, style]} />
}

type MaxWidthProps = ViewProps & Padding & {fullHeight?: boolean; mobile?: boolean; centerContent?: boolean}

/**
 * The column takes the full width up to a limit and is centred beyond it. `mobile` picks the
 * narrower limit, which is the `minWidth` of the widescreen metrics used as a maximum: 600, so a
 * window of 1000 leaves 200 on each side.
 */
function MaxWidth({fullHeight, padded, mobile, centerContent, style, ...props}: MaxWidthProps) {
  const {maxWidth, minWidth} = metrics.widescreen
  const column: ViewStyle = {
    width: '100%',
    maxWidth: mobile ? minWidth : maxWidth,
    height: fullHeight ? '100%' : undefined,
    alignSelf: 'center',
    alignItems: centerContent ? 'center' : undefined,
  }
  return <View {...props} style={[column, padding(padded), style]} />
}

/** The views that every screen frames its content with. A caller's style wins over the member's own. */
export const Layout = Object.assign(Base, {
  Full,
  Center,
  Scroll,
  Padded,
  CenterVertically,
  Footer,
  Inline,
  MaxWidth,
})

// `Object.assign` returned `Base` itself, so this also names `Layout`.
Base.displayName = 'Layout'
Full.displayName = 'Layout.Full'
Center.displayName = 'Layout.Center'
Scroll.displayName = 'Layout.Scroll'
Padded.displayName = 'Layout.Padded'
CenterVertically.displayName = 'Layout.CenterVertically'
Footer.displayName = 'Layout.Footer'
Inline.displayName = 'Layout.Inline'
MaxWidth.displayName = 'Layout.MaxWidth'
