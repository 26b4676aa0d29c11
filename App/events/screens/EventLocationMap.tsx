/*
 * Lets the user find an address on a map that starts from the region in the route parameters. A
 * choice with an address goes back to the form together with its region.
 */
import {addTexts} from '@/core/i18n/i18n'
import {useTexts} from '@/core/i18n/t'
import {SetLocation} from '@/discovery/map/SetLocation'
import {firstLocation} from '@/discovery/state/firstLocation'
import {redirectBackToEventForm} from '@/navigation/redirects/community'
import {goBack} from '@/navigation/redirects/redirect'
import {useParams} from '@/navigation/routeParams'
import type {MapRegion} from '@/platform/map/types'
import formTexts from '../formTexts'

addTexts(formTexts)

/** Where organisers look up the address of their event. The form beneath takes it over. */
export function EventLocationMap() {
  const t = useTexts('components.eventLocationMap')
  const {location} = useParams('EventLocationMapModal')
  const choose = (region: MapRegion, address?: string) => {
    // An empty address counts as none: the screen closes and hands nothing to the form.
    if (address) redirectBackToEventForm({region, address})
    else goBack()
  }
  return (
    <SetLocation
      initialRegion={firstLocation(location.region)}
      label={t('selectAddressButton')}
      onSetLocation={choose}
      scrollEnabled={false}
      hideOnLocate
      addressSelectionOnly
    />
  )
}
