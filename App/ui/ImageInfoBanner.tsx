import styled from 'styled-components/native'
import {Text} from './Text'
import {colors} from './theme/colors'
import {metrics} from './theme/metrics'

export interface ImageInfoBannerProps {
  text: string
  /** "error" has colours of its own; any other is white on black. */
  variant?: string
}

export const ImageTextOverlayContainer = styled.View<{variant?: string}>`
  height: 52px;
  align-items: center;
  justify-content: center;
  background-color: ${({variant}) => (variant === 'error' ? colors.system.errorForeground : metrics.colors.black)};
`

/** A short notice above a picture. */
export const ImageInfoBanner = ({text, variant}: ImageInfoBannerProps) => (
  <ImageTextOverlayContainer variant={variant}>
    <Text weight="bold" color={variant === 'error' ? 'errorRed' : 'white'}>
      {text}
    </Text>
  </ImageTextOverlayContainer>
)
