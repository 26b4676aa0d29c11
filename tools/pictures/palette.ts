import {colors} from '../../App/ui/theme/colors.ts'
import {namedColors} from '../../App/ui/theme/namedColors.ts'

/** The theme's colours under the names that the pictures use. */
export const ink = {
  dark: colors.base.black,
  grey: colors.base.greyDark,
  lightGrey: colors.base.greyMedium,
  white: colors.base.white,
  primary: colors.core.primary,
  night: colors.core.primaryDark,
  coral: colors.core.secondary,
  teal: namedColors.teal,
  pink: namedColors.pink,
  purple: namedColors.purple,
  red: namedColors.errorRed,
  green: colors.base.green,
  gold: namedColors.coinGold,
  lilac: colors.tonal.darkLilac,
  paleLilac: colors.tonal.darkLilac_50,
  peach: colors.tonal.palePeach,
  greenTint: colors.base.greenTint,
  palePink: '#FFE1E7',
} as const

/** The emoji set's loud colours, and the theme's that take their place. */
export const familyColors: Record<string, string> = {
  '#f8312f': ink.coral,
  '#f92f60': ink.coral,
  '#ca0b4a': '#D42F57',
  '#990838': '#A32046',
  '#00d26a': '#2FBFA3',
  '#86d72f': '#74CFA8',
  '#44911b': '#12877A',
  '#008463': '#0B6E66',
  '#00f397': '#A5E3D3',
  '#00a6ed': '#7C8CF8',
  '#0084ce': '#5A6BE0',
  '#0074ba': '#3C50C1',
  '#3f5fff': '#5A4FCF',
  '#1345b7': '#3B1869',
  '#1c5cd7': '#3C50C1',
  '#5092ff': '#92A4FC',
  '#83cbff': '#C9D2FF',
  '#321b41': '#261750',
  '#533566': '#3B1869',
  '#433b6b': '#3B1869',
  '#635994': '#6B55A8',
}
