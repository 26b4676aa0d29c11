import {type NavigationProp, type ParamListBase, useNavigation} from '@react-navigation/native'
import {useEffect} from 'react'
import {useSelector} from '@/core/store/hooks'
import {useParams} from '@/navigation/routeParams'
import {IntroductionModal} from '../components/deck/IntroductionModal'
import {Stack} from '../components/deck/Stack'
import {ChallengesOptions} from '../components/header/ChallengesHeader'
import {Lists} from '../components/lists/Lists'
import {readChallenges} from '../state/challenge'
import {challengeSections} from '../state/constants'

/** Goals: those on offer, and the user's own. */
export function Challenges() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const {listSection} = useParams('Challenges')
  const section = useSelector((state) => readChallenges(state, 'section'))
  useEffect(() => navigation.setOptions(ChallengesOptions(navigation)), [navigation])
  if (section === challengeSections.LISTS) {
    // Kept in the route, so that whoever is led to the other list finds it open.
    return <Lists section={listSection} onSelect={(list) => navigation.setParams({listSection: list})} />
  }
  return (
    <>
      <Stack />
      <IntroductionModal />
    </>
  )
}
