/*
 * Shows a pager of zoomable pictures in a modal, with a footer and a close button on top. A
 * picture reports through `onZoom` whether it is enlarged, and the pager stops scrolling
 * meanwhile, so that one finger moves the picture instead of turning the page. Pulling a picture
 * down and pressing the button both end in `onRequestClose`; the owner then has to set `visible`
 * to false.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {CloseButton} from '@/ui/CloseButton'
import {CLOSE} from '@/ui/images'
import {useWindowInsets} from '@/ui/SafeArea'
import {metrics} from '@/ui/theme/metrics'
import {PlatformModal} from '../modal'
import {Pager} from '../pager'
import type {ImageViewerProps} from './types'
import {ZoomablePicture} from './ZoomablePicture'

/** Pictures over the full screen, one at a time. */
export const ImageViewer = ({visible, ...props}: ImageViewerProps) => (visible ? <FullScreenImages {...props} /> : null)

/**
 * Mounted only while visible, so each opening starts with `zoomed` false and scrolling allowed.
 */
function FullScreenImages(props: Omit<ImageViewerProps, 'visible'>) {
  const {images, initialIndex, onIndexChange, onRequestClose, footer} = props
  const {t} = useTranslator()
  const {bottom} = useWindowInsets()
  const [zoomed, setZoomed] = useState(false)
  // The index keeps keys apart when one picture appears twice: "a" and "a" become "a_0" and "a_1".
  const pages = images.map(({uri}, index) => ({
    key: `${uri}_${index}`,
    content: (
      <ZoomablePicture
        uri={uri}
        accessibilityLabel={t('components.imageViewer.picture', {number: index + 1, count: images.length})}
        onZoom={setZoomed}
        onDismiss={onRequestClose}
      />
    ),
  }))
  return (
    <PlatformModal
      visible
      transparent
      animationType="fade"
      accessibilityLabel={t('components.imageViewer.accessibilityLabel')}
      onRequestClose={onRequestClose}
    >
      <View style={styles.ground}>
        <Pager pages={pages} initialPage={initialIndex} isStop onPageChange={onIndexChange} scrollEnabled={!zoomed} />
        <View style={[styles.footer, {bottom: metrics.oneAndAHalfSpacing + bottom}]}>{footer}</View>
        <CloseButton type={CLOSE} onPress={onRequestClose} />
      </View>
    </PlatformModal>
  )
}

/**
 * The footer lets touches through to the picture beneath it.
 */
const styles = StyleSheet.create({
  ground: {flex: 1, backgroundColor: '#000000'},
  footer: {position: 'absolute', left: 0, right: 0, pointerEvents: 'none'},
})
