/*
 * Shows the signed-in user's impact and loads it anew whenever the screen gains focus. If the
 * account is not known yet it is fetched first, and its id then sets off the load. Until there is
 * an impact to show, a spinner or the failure fills the page.
 */
import {useFocusEffect} from '@react-navigation/native'
import {useCallback} from 'react'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {getAccountId} from '@/profiles/state/account'
import {fetchAccount} from '@/profiles/state/fetchAccount'
import {Layout} from '@/ui/Layout'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {LastFourWeeks} from '../components/impact/LastFourWeeks'
import {Title} from '../components/impact/Title'
import {TotalActivity} from '../components/impact/TotalActivity'
import {TotalImpact} from '../components/impact/TotalImpact'
import {useUserImpact} from '../state/useUserImpact'

const log = logger('app:scenes:user-impact')

/** What the user's own sharing has come to. */
export function UserImpact() {
  const dispatch = useDispatch()
  const userId = useSelector(getAccountId)
  const {impact, failure, load} = useUserImpact(userId)
  const refresh = useCallback(() => {
    if (userId !== undefined) load()
    else dispatch(fetchAccount()).catch((reason: unknown) => log('Failed to load the account', reason))
  }, [dispatch, userId, load])
  // The focus effect runs again when refresh changes. The arrival of userId makes a new refresh,
  // which calls load without a further visit. Without useCallback it would run after every render.
  useFocusEffect(refresh)

  // Without them it would all read zero, as if nothing had ever been shared.
  if (!impact)
    return (
      <Layout.Center>{failure ? <LoadFailure reason={failure} onRetry={load} /> : <LoadingSpinner />}</Layout.Center>
    )
  return (
    <Layout.Scroll>
      <Layout.MaxWidth padded>
        <Title impact={impact} />
        <TotalImpact impact={impact} />
        <TotalActivity userId={userId} />
        <LastFourWeeks userId={userId} />
      </Layout.MaxWidth>
    </Layout.Scroll>
  )
}
