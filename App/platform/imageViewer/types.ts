import type {ReactNode} from 'react'

export interface ImageViewerProps {
  images: readonly {uri: string}[]
  initialIndex: number
  visible: boolean
  /** Told the picture in front each time another one comes there. */
  onIndexChange?: (index: number) => void
  onRequestClose: () => void
  footer?: ReactNode
}

export interface ZoomablePictureProps {
  uri: string
  accessibilityLabel: string
  onZoom: (zoomed: boolean) => void
  onDismiss: () => void
}
