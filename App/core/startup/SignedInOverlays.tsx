// They may be there before the first screen is, which brings the same texts.
import '@/core/i18n/featureTexts'
import {ItemCreateOverlay} from '@/creation/components/ItemCreateOverlay'
import {NewbieDescriptionModal} from '@/profiles/components/NewbieDescriptionModal'
import {PointsModal} from '@/progress/components/PointsModal'
import {ReportLoader} from '@/reporting/components/ReportLoader'
import {NewFeatures} from '@/ui/NewFeatures'

/** What any signed-in screen can raise through the store. A later one lies above the earlier ones. */
export const SignedInOverlays = () => (
  <>
    <NewFeatures />
    <ItemCreateOverlay />
    <NewbieDescriptionModal />
    <PointsModal />
    <ReportLoader />
  </>
)

export default SignedInOverlays
