import {Image} from '@/ui/Image'
import {ONBOARDING_PLEDGE} from '@/ui/illustrations'
import {metrics} from '@/ui/theme/metrics'

/** The street and the people in it, who greet new neighbours. */
export const Neighbours = () => (
  <Image
    source={ONBOARDING_PLEDGE}
    style={{
      width: '100%',
      height: 'auto',
      aspectRatio: 390 / 190,
      marginTop: metrics.spacing,
      borderRadius: metrics.borderRadius.large,
    }}
  />
)
