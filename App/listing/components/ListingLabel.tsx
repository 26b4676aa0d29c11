/*
 * Lays out the shared pill, with the text first and the picture after it. The caller chooses the
 * size, both colours and the picture, and MEASURES turns the size into heights and a text size.
 * ExpiringSoonLabel and LuckyDipLabel are built on it.
 */
import {StyleSheet, View} from 'react-native'
import {Image, type ImageSourcePropType} from '@/ui/Image'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {type TextSize, textSizes} from '@/ui/theme/names'

/**
 * The value and the type share one name, so a single import gives callers LabelSize.SMALL as well
 * as the union of the three strings.
 */
export const LabelSize = {SMALL: 'small', LARGE: 'large', XLARGE: 'xlarge'} as const
export type LabelSize = (typeof LabelSize)[keyof typeof LabelSize]

const {fontSizes, halfSpacing, quarterSpacing} = metrics

interface Measures {
  height: number
  size: TextSize
  lineHeight: number
}

/**
 * Heights follow the theme's font sizes, but line heights are fixed, so both need a look when the
 * theme changes. The text does not grow with the system's font setting, as it could outgrow the
 * pill.
 */
const MEASURES: Record<LabelSize, Measures> = {
  small: {height: 1.5 * fontSizes.tiny, size: textSizes.TINY, lineHeight: 12},
  large: {height: 1.5 * fontSizes.normal, size: textSizes.NORMAL, lineHeight: 18},
  xlarge: {height: 1.5 * fontSizes.large, size: textSizes.MEDIUM, lineHeight: 20},
}

interface ListingLabelProps {
  children: string
  labelSize: LabelSize
  background: string
  color: string
  icon: ImageSourcePropType
  iconSide: number
  /** Draws the picture in the colour of the text. */
  tinted?: boolean
}

/** The pill behind the labels of listings: a word and a small picture. */
export function ListingLabel({children, labelSize, background, color, icon, iconSide, tinted}: ListingLabelProps) {
  const {height, size, lineHeight} = MEASURES[labelSize]
  return (
    <View style={[styles.pill, {height, backgroundColor: background}]}>
      <Text size={size} weight="bold" hexColor={color} maxFontSizeMultiplier={1} style={{lineHeight}}>
        {children}
      </Text>
      <Image
        source={icon}
        accessibilityRole="image"
        resizeMode="contain"
        tintColor={tinted ? color : undefined}
        style={{width: iconSide, height: iconSide}}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
    gap: quarterSpacing,
    paddingHorizontal: halfSpacing,
    borderRadius: metrics.borderRadius.large,
  },
})
