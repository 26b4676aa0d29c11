import {StyleSheet, View} from 'react-native'
import {Image} from '@/ui/Image'
import type {Picture} from '@/ui/picture'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {Rise} from './Rise'

interface ImpactGridItemProps {
  title: number | string
  description: string
  icon: Picture
  /** Drawn below the figure, as high as `level` says, from 0 to 1. */
  picture: Picture
  level: number
  /** On a coloured ground. */
  isWhite?: boolean
  wideIcon?: boolean
}

/** A figure that people would rather look at than read. */
export function ImpactGridItem({title, description, icon, picture, level, isWhite, wideIcon}: ImpactGridItemProps) {
  return (
    <View style={[styles.box, isWhite && styles.white]}>
      <Image source={icon} resizeMode="contain" style={[styles.icon, wideIcon && styles.wideIcon]} />
      <Text size="xlarge" weight="bold" color="dark" align="center">
        {title}
      </Text>
      <Text size="xsmall" color="grey" align="center" style={styles.description}>
        {description}
      </Text>
      <Rise picture={picture} level={level} />
    </View>
  )
}

const {spacing, halfSpacing, quarterSpacing, borderRadius, colors} = metrics

const styles = StyleSheet.create({
  box: {
    width: '49%',
    alignItems: 'center',
    marginBottom: halfSpacing,
    paddingTop: spacing,
    borderRadius: borderRadius.normal,
    overflow: 'hidden',
    backgroundColor: colors.offWhite,
  },
  white: {marginBottom: 0, backgroundColor: colors.white},
  icon: {width: 24, height: 22},
  wideIcon: {width: 44},
  // The pictures of a row stand side by side, however long the words are.
  description: {flexGrow: 1, paddingHorizontal: quarterSpacing, marginBottom: halfSpacing},
})
