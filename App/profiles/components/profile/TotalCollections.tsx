/*
 * Shows one line with the number of collections from the user's impact figures.
 */
import {useTexts} from '@/core/i18n/t'
import {useUserImpact} from '@/progress/state/useUserImpact'
import {Text} from '@/ui/Text'

/** How often a volunteer has fetched surplus food. */
export function TotalCollections({userId}: {userId: number}) {
  const t = useTexts('scenes.publicProfile.totalCollections')
  const count = useUserImpact(userId).impact?.total.collections
  // Covers figures that are not there yet as well as a count of 0.
  if (!count) return null
  return (
    <Text size="small" weight="medium">
      {t('pluralise', {count})}
    </Text>
  )
}
