/*
 * Shows pictures as swipeable pages and, over them, a full-screen viewer of the same pictures. Two
 * positions are kept apart: the page of the gallery and the picture of the viewer. Opening copies
 * the first into the second, swiping in the viewer moves only the second, and closing sends the
 * pager to it through its ref. Each position also feeds its own row of dots.
 */
import {type ReactNode, useRef, useState} from 'react'
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {ImageViewer} from '@/platform/imageViewer'
import {Pager, type PagerHandle} from '@/platform/pager'
import {ringInside} from './focusRing'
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

export const Dot = ({filled}: {filled: boolean}) => <View style={[styles.dot, filled && styles.filled]} />

export const Dots = ({style, ...props}: ViewProps) => <View {...props} style={[styles.dots, style]} />

/** One page's touchable area. */
export const ImageContainer = (props: Omit<PressableProps, 'style'>) => (
  <Pressable {...ringInside} {...props} style={styles.page} />
)

/**
 * Serves both footers: the viewer passes its own position, the pager passes the gallery's along
 * with a style that lays the dots over the pictures.
 */
function dots(pictures: readonly PictureRecord[], current: number, style?: StyleProp<ViewStyle>) {
  // A single picture, or none, has nothing to swipe to and gets no dots.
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
  // Changes only when the pager reports a page, and also tells the viewer where to start.
  const [index, setIndex] = useState(0)
  const [imageViewingIndex, setImageViewingIndex] = useState(0)

  // The copy must come with each opening. Say the viewer was last closed at 3 and the gallery was
  // then swiped to 1: without it the viewer's dots would still mark 3, and closing at once would
  // move the gallery there.
  const open = () => {
    log('Opening fullscreen image')
    setImageViewingIndex(index)
    setVisible(true)
    onOpen?.()
  }
  // Leaves `index` alone, which follows once the pager reports its new page. The pager stays
  // mounted behind the viewer, so its ref can be moved here.
  const close = () => {
    log('Closing fullscreen image')
    setVisible(false)
    log('Swiping to index', imageViewingIndex)
    pager.current?.moveTo(imageViewingIndex)
  }

  // The position in the key keeps two pages of the same picture apart. It counts from zero, so the
  // label adds one: the second of four is read as number 2 of 4. All pages share `open`, which
  // starts from the gallery's current page and not from the page's own position.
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
    <View style={styles.page}>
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
        footer={dots(uris, index, styles.overPictures)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
  dots: {flexDirection: 'row', justifyContent: 'center', marginBottom: metrics.spacing},
  overPictures: {position: 'absolute', bottom: 0, left: 0, right: 0, marginBottom: 0},
  dot: {
    width: 10,
    height: 10,
    margin: metrics.halfSpacing,
    borderRadius: 5,
    backgroundColor: metrics.colors.white,
    opacity: 0.5,
    // Sets it off from pale pictures.
    boxShadow: '0 0 4px rgba(0, 0, 0, 0.6)',
  },
  filled: {opacity: 1},
})
