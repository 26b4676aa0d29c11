import {Image} from '@/ui/Image'
import type {Picture} from '@/ui/picture'
import {metrics} from '@/ui/theme/metrics'

interface StepPictureProps {
  source: Picture
  width: number
  height: number
  /** For pages that start at the top of the window. */
  first?: boolean
}

/** The drawing above the words of a step. */
export const StepPicture = ({source, width, height, first}: StepPictureProps) => (
  <Image
    source={source}
    resizeMode="contain"
    style={{
      width,
      height,
      alignSelf: 'center',
      marginTop: first ? metrics.quadrupleSpacing : 0,
      marginBottom: metrics.doubleSpacing,
    }}
  />
)
