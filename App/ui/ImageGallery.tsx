import {type ReactNode, useRef, useState} from 'react'
import {Pressable, View, type ViewStyle} from 'react-native'
import styled from 'styled-components/native'
import {useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {ImageViewer} from '@/platform/imageViewer'
import {Pager, type PagerHandle} from '@/platform/pager'
import {ImageInfoBanner, type ImageInfoBannerProps} from './ImageInfoBanner'
import {metrics} from './theme/metrics'

const log = logger('components:zoomable-image')

interface PictureRecord {
  uri: string
}

interface ZoomableImageProps<Picture extends PictureRecord> {
  uris: readonly Picture[]
  /** Draws one picture inside its page. */
  component: (picture: Picture) => ReactNode
  /** The gallery begins anew when this changes. */
  uniqueKey?: string | number
  infoBanner?: ImageInfoBannerProps
  onOpen?: () => void
}

export const Dot = styled.View<{filled: boolean}>`
  width: 10px;
  height: 10px;
  margin: ${metrics.halfSpacing}px;
  border-radius: 5px;
  background-color: ${metrics.colors.white};
  opacity: ${({filled}) => (filled ? 1 : 0.5)};
`

export const Dots = styled.View`
  flex-direction: row;
  justify-content: center;
  margin-bottom: ${metrics.spacing}px;
`

const OVER_PICTURES: ViewStyle = {position: 'absolute', bottom: 0, left: 0, right: 0, marginBottom: 0}

export const ImageContainer = styled(Pressable)`
  flex: 1;
`

function dots(pictures: readonly PictureRecord[], current: number, style?: ViewStyle) {
  if (pictures.length < 2) return null
  return (
    <Dots style={style}>
      {pictures.map(({uri}, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may stand in a gallery twice.
        <Dot key={`${uri}_${index}`} filled={index === current} />
      ))}
    </Dots>
  )
}

/** A gallery to swipe through. A tap opens the pictures full-screen; closing them leads back to the one last seen. */
export function ZoomableImage<Picture extends PictureRecord>(props: ZoomableImageProps<Picture>) {
  const {uris, component, uniqueKey, infoBanner, onOpen} = props
  const {t} = useTranslator()
  const pager = useRef<PagerHandle>(null)
  const [visible, setVisible] = useState(false)
  const [index, setIndex] = useState(0)
  const [imageViewingIndex, setImageViewingIndex] = useState(0)

  const open = () => {
    log('Opening fullscreen image')
    setImageViewingIndex(index)
    setVisible(true)
    onOpen?.()
  }
  const close = () => {
    log('Closing fullscreen image')
    setVisible(false)
    log('Swiping to index', imageViewingIndex)
    pager.current?.moveTo(imageViewingIndex)
  }

  const pages = uris.map((picture, position) => ({
    key: `${picture.uri}_${position}`,
    content: (
      <ImageContainer
        accessibilityRole="button"
        accessibilityLabel={t('components.imageGallery.open', {number: position + 1, count: uris.length})}
        onPress={open}
      >
        {component(picture)}
      </ImageContainer>
    ),
  }))
  return (
    <View style={{flex: 1}}>
      <ImageViewer
        images={uris}
        initialIndex={index}
        visible={visible}
        onIndexChange={(shown) => {
          log('Setting fullscreen index', shown)
          setImageViewingIndex(shown)
        }}
        onRequestClose={close}
        footer={dots(uris, imageViewingIndex)}
      />
      {infoBanner && <ImageInfoBanner {...infoBanner} />}
      <Pager
        key={uniqueKey}
        ref={pager}
        pages={pages}
        initialPage={index}
        onPageChange={(page) => {
          log('Setting index', page)
          setIndex(page)
        }}
        footer={dots(uris, index, OVER_PICTURES)}
      />
    </View>
  )
}
