/*
 * Fills a teal screen with one centred picture and holds no state.
 */
import {Image} from '@/ui/Image'
import {I_LOVE_TAVO} from '@/ui/illustrations'
import {Layout} from '@/ui/Layout'
import {TEAL} from '@/ui/theme/names'

export const Launch = () => (
  <Layout.Center color={TEAL}>
    <Image source={I_LOVE_TAVO} />
  </Layout.Center>
)
