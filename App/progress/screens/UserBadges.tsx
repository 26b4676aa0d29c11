/*
 * Shows the signed-in user's badge grid with a heading that depends on progress. The heading waits
 * until the list holds at least one badge, so an empty page makes no claim about it.
 */
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {Text} from '@/ui/Text'
import {BadgeGrid} from '../components/BadgeGrid'
import {getOwnBadges, readBadges} from '../state/badges'

function useHeading() {
  const t = useTexts('scenes.userBadges')
  const {hasEarned, total, totalAchievable} = useSelector((state) => readBadges(state, 'account'))
  // With 5 of 5 earned the heading says that all are unlocked, with 3 of 5 there is none, and with
  // none earned the general one appears.
  if (hasEarned) return total === totalAchievable ? t('unlockedAll') : undefined
  return t('heading')
}

/** All badges: the user's own in colour, the others still to be earned. */
export function UserBadges() {
  const t = useTexts('scenes.userBadges')
  const heading = useHeading()
  const isEmpty = useSelector((state) => getOwnBadges(state).order.length === 0)
  return (
    <BadgeGrid
      header={
        heading && !isEmpty ? (
          <Text weight="medium" color="darkGrey" align="center" paragraph>
            {heading}
          </Text>
        ) : undefined
      }
      footer={
        <Text size="small" color="darkGrey" align="center" paragraph>
          {t('subheading')}
        </Text>
      }
    />
  )
}
