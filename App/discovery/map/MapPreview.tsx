import type {ImageSourcePropType} from 'react-native'
import styled from 'styled-components/native'
import {useTranslator} from '@/core/i18n/t'
import type {MapRegion} from '@/platform/map/types'
import {Image} from '@/ui/Image'
import {images} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {CLIENT_DEFAULTS} from '../state/constants'
import {ANCHOR, FLOATING_SHADOW, MAP_HEIGHTS} from './constants'
import {Map as AppMap} from './Map'

const Box = styled.View<{$height: number}>`
  position: relative;
  width: 100%;
  height: ${({$height}) => $height}px;
  overflow: hidden;
`
const Title = styled.View<{$padded: boolean}>`
  padding: ${metrics.oneAndAHalfSpacing}px ${({$padded}) => ($padded ? metrics.oneAndAHalfSpacing : 0)}px
    ${metrics.threeQuarterSpacing}px;
`
const Corner = styled(Pressable)`
  position: absolute;
  right: ${metrics.halfSpacing}px;
  bottom: ${metrics.halfSpacing}px;
`
const BubbleRow = styled.View`
  position: absolute;
  bottom: ${metrics.spacing}px;
  width: 100%;
  align-items: center;
  pointer-events: box-none;
`
const Bubble = styled(Pressable)`
  padding: ${metrics.halfSpacing}px ${metrics.spacing}px;
  border-radius: ${metrics.borderRadius.xxlarge}px;
  background-color: ${metrics.colors.white};
  box-shadow: ${FLOATING_SHADOW};
`

export const MapTitle = ({mapTitle, isTitlePadded = false}: {mapTitle: string; isTitlePadded?: boolean}) => (
  <Title $padded={isTitlePadded}>
    <Text weight="bold" size="medium">
      {mapTitle}
    </Text>
  </Title>
)

export function ZoomMap({zoomMap}: {zoomMap?: () => void}) {
  const {t} = useTranslator()
  return (
    <Corner accessibilityLabel={t('components.map.enlarge')} onPress={zoomMap}>
      <Image source={images.ENLARGE} />
    </Corner>
  )
}

export function AdjustPin({onPress}: {onPress?: () => void}) {
  const {t} = useTranslator()
  return (
    <BubbleRow>
      <Bubble onPress={onPress}>
        <Text>{t('components.pickupInfo.mapPreview.adjustPin')}</Text>
      </Bubble>
    </BubbleRow>
  )
}

export interface MapPreviewProps {
  region?: MapRegion
  mapHeight?: number
  mapTitle?: string
  isTitlePadded?: boolean
  scrollEnabled?: boolean
  onPress?: () => void
  /** Shows the button that calls `zoomMap`. */
  zoomEnabled?: boolean
  zoomMap?: () => void
  /** Shows the "Adjust pin" bubble, which calls `onPress`. */
  adjustEnabled?: boolean
  markerImage?: ImageSourcePropType
  /** For places that are only roughly known. */
  useCircleMarker?: boolean
  /** For phones on which a marker does not follow a changed region by itself. */
  forceRerender?: boolean
  testID?: string
}

/** A small map of one point, with a marker on it. */
export function MapPreview({
  region = CLIENT_DEFAULTS.map.initialRegion,
  mapHeight = MAP_HEIGHTS.DEFAULT,
  mapTitle,
  isTitlePadded,
  scrollEnabled = true,
  onPress,
  zoomEnabled = true,
  zoomMap,
  adjustEnabled = false,
  markerImage = images.MAPMARKER_PINK,
  useCircleMarker = false,
  forceRerender = false,
  testID,
}: MapPreviewProps) {
  const marker = useCircleMarker === true ? {image: images.MAPMARKER_OVAL, anchor: ANCHOR} : {image: markerImage}
  const {latitude, longitude} = region
  return (
    <>
      {mapTitle ? <MapTitle mapTitle={mapTitle} isTitlePadded={isTitlePadded} /> : null}
      <Box $height={mapHeight}>
        <AppMap region={region} scrollEnabled={scrollEnabled} onPress={onPress} testID={testID}>
          <AppMap.Marker
            key={forceRerender === true ? Date.now() : 'defaultKey'}
            coordinate={{latitude, longitude}}
            {...marker}
          />
        </AppMap>
        {zoomEnabled === true && <ZoomMap zoomMap={zoomMap} />}
        {adjustEnabled === true && <AdjustPin onPress={onPress} />}
      </Box>
    </>
  )
}
