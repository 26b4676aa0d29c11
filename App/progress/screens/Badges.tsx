/*
 * Lists the badges of the user named in the route and puts that user's first name in the title, or
 * a general title while no name is known.
 */
import {useNavigation} from '@react-navigation/native'
import {useLayoutEffect} from 'react'
import {useTexts} from '@/core/i18n/t'
import {useParams} from '@/navigation/routeParams'
import {useUser} from '@/profiles/state/useUser'
import {Text} from '@/ui/Text'
import {BadgeGrid} from '../components/BadgeGrid'

/** What a neighbour has earned. */
export function Badges() {
  const {id} = useParams('Badges')
  const t = useTexts('scenes.badges')
  const navigation = useNavigation()
  const name = useUser(id)?.firstName
  const title = name ? t('title', {name}) : t('titleDefault')
  // A layout effect sets the title before the screen is painted, and sets it again once the name
  // arrives.
  useLayoutEffect(() => navigation.setOptions({title}), [navigation, title])
  return (
    <BadgeGrid
      userId={id}
      empty={
        <Text color="darkGrey" align="center" first>
          {t('none')}
        </Text>
      }
    />
  )
}
