import {useWindowDimensions} from 'react-native'
import styled from 'styled-components/native'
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

/** How far down the logo stands, in parts of the column's width; wide windows have little height to give. */
function logoOffset() {
  if (isAndroid()) return '55%'
  if (isIOS()) return hasIOSNotch() ? '80%' : '50%'
  return '20%'
}

const Column = styled(Layout.MaxWidth)`
  flex: 1;
  justify-content: space-between;
`
const LogoColumn = styled.View`
  align-items: center;
  margin: ${logoOffset()} 0 ${metrics.doubleSpacing - metrics.eighthSpacing}px;
`
const Logo = styled(Image)`
  width: 156px;
  height: 70px;
`

interface TopContentProps {
  redirectToSignup: () => void
  redirectToLogin: () => void
  headerFirstLine: string
  headerSecondLine: string
  backgroundImage: Picture
}

/** The landing screen's view: a picture over the whole screen, what Tavo is above, and the two ways in below. */
export function TopContent({headerFirstLine, headerSecondLine, backgroundImage, ...redirects}: TopContentProps) {
  const {width, height} = useWindowDimensions()
  // The picture is square. Standing on the lower edge it keeps the street in sight in windows of any shape.
  const side = Math.max(width, height)
  return (
    <ImageBackground
      source={backgroundImage}
      resizeMode="cover"
      style={{flex: 1, overflow: 'hidden', backgroundColor: colors.core.primaryDark}}
      imageStyle={{top: 'auto', left: (width - side) / 2, width: side, height: side}}
    >
      <Column mobile padded>
        <Layout>
          <LogoColumn>
            <Logo source={TAVO_LOGO} resizeMode="contain" accessibilityLabel="Tavo" />
          </LogoColumn>
          <LandingHeader title={`${headerFirstLine}\n${headerSecondLine}`} />
        </Layout>
        <LandingFooter {...redirects} />
      </Column>
    </ImageBackground>
  )
}
