import {useTexts} from '@/core/i18n/t'
import {RouteBanner} from '@/ui/RouteBanner'
import {Text} from '@/ui/Text'

/** Confirms that a listing that was for sale is now given away. */
export function FlipToFreeBanner() {
  const t = useTexts('components.banner.flipToFree')
  return (
    <RouteBanner>
      <Text size="small" align="center" color="white">
        {t('title')}
      </Text>
    </RouteBanner>
  )
}
