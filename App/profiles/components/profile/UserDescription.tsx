/*
 * Renders one user's description under its own heading, and nothing at all while it is absent or
 * only whitespace; the trim serves that test alone, so the text appears as stored.
 */
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {Text} from '@/ui/Text'
import {readUsers} from '../../state/users'
import {ProfileSection} from './ProfileSection'

/** What somebody says about themselves. */
export function UserDescription({userId}: {userId: number}) {
  const t = useTexts('components.userDescription')
  const description = useSelector((state) => readUsers(state, 'items', userId, 'description'))
  if (!description?.trim()) return null
  return (
    <ProfileSection title={t('aboutMe')}>
      <Text>{description}</Text>
    </ProfileSection>
  )
}
