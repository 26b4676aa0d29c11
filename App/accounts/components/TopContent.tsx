import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {hasIOSNotch, isAndroid, isIOS} from '@/platform/checks'
import {Image} from '@/ui/Image'
import {ImageBackground} from '@/ui/ImageBackground'
import {TAVO_LOGO} from '@/ui/illustrations'
import {Layout} from '@/ui/Layout'
import type {Picture} from '@/ui/picture'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {LandingFooter} from './LandingFooter'
import {LandingHeader} from './LandingHeader'

/** Phones on their side have no room for the houses: they see the sky alone. */
const SHORT = 480

/** How far down the logo stands, in parts of the column's width. */
function logoOffset(height: number) {
  if (height < SHORT) return 0
  if (isAndroid()) return '55%'
  if (isIOS()) return hasIOSNotch() ? '80%' : '50%'
  return '20%'
}

/** Where the houses of the picture end and its road begins, in parts of its height. */
const KERB = 0.79
/** The road that the two ways in need to stand on. */
const ROAD = 176

/** Places the square picture so that the houses stand right above the buttons, in windows of any shape. */
function picturePlace(width: number, height: number, bottomInset: number) {
  const sky = height < SHORT ? height * 1.5 : height - ROAD - bottomInset
  const side = Math.max(width, sky / KERB, (height - sky) / (1 - KERB))
  return {top: sky - side * KERB, left: (width - side) / 2, width: side, height: side}
}

interface TopContentProps {
  redirectToSignup: () => void
  redirectToLogin: () => void
  headerFirstLine: string
  headerSecondLine: string
  backgroundImage: Picture
}

/** The landing screen's view: a picture over the whole screen, what Tavo is above, and the two ways in below. */
export function TopContent({headerFirstLine, headerSecondLine, backgroundImage, ...redirects}: TopContentProps) {
  const {bottom} = useSafeAreaInsets()
  const {width, height} = useWindowDimensions()
  return (
    <ImageBackground
      source={backgroundImage}
      style={[styles.page, {paddingBottom: bottom}]}
      imageStyle={picturePlace(width, height, bottom)}
    >
      <Layout.MaxWidth mobile padded style={styles.column}>
        <Layout>
          <View style={[styles.logoColumn, {marginTop: logoOffset(height)}]}>
            <Image source={TAVO_LOGO} resizeMode="contain" accessibilityLabel="Tavo" style={styles.logo} />
          </View>
          <LandingHeader title={`${headerFirstLine}\n${headerSecondLine}`} />
        </Layout>
        <LandingFooter {...redirects} />
      </Layout.MaxWidth>
    </ImageBackground>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, overflow: 'hidden', backgroundColor: colors.core.primaryDark},
  column: {flex: 1, justifyContent: 'space-between'},
  logoColumn: {alignItems: 'center', marginBottom: metrics.doubleSpacing - metrics.eighthSpacing},
  logo: {width: 156, height: 70},
})
