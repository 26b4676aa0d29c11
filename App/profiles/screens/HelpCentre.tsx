/*
 * Shows the general help steps to everybody and adds those for Pantry Keepers when the account in
 * the store has a volunteer role.
 */
import {userRoles} from '@/core/config/roles'
import {useSelector} from '@/core/store/hooks'
import {Layout} from '@/ui/Layout'
import {HelpSteps, PantryPalHelpSteps} from '../components/HelpSteps'
import {readAccount} from '../state/account'

const VOLUNTEERS: readonly string[] = [userRoles.PANTRY_KEEPER, userRoles.SQUAD_CAPTAIN]

/** Tells people where to look for help. */
export function HelpCentre() {
  // Without roles this is undefined, which counts as no volunteer.
  const isVolunteer = useSelector((state) => readAccount(state, 'roles')?.some((role) => VOLUNTEERS.includes(role)))
  return (
    <Layout.Scroll>
      <Layout.MaxWidth padded>
        <HelpSteps />
        {isVolunteer ? <PantryPalHelpSteps /> : null}
      </Layout.MaxWidth>
    </Layout.Scroll>
  )
}
