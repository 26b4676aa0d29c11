import {lazy, Suspense} from 'react'
import type {ImageViewerProps} from './types'

const FullScreenImages = lazy(() => import('./FullScreenImages'))

/** Pictures over the full screen, one at a time. Its code loads when it is first opened. */
export const ImageViewer = ({visible, ...props}: ImageViewerProps) =>
  visible ? (
    <Suspense fallback={null}>
      <FullScreenImages {...props} />
    </Suspense>
  ) : null
