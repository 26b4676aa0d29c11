import {lazy, Suspense} from 'react'
import {VerificationPending} from '@/accounts/components/VerificationPending'
import {keepTrying} from '@/core/startup/keepTrying'
import {isOffered, isSell} from '@/listing/state/kinds'
import {Link as CommunityLink} from '@/progress/components/community/Link'

/** Nobody should wait for these to see the listings. */
const InListAdverts = lazy(() => keepTrying(() => import('@/adverts/components/inList/InListAdverts')))

/** What the app itself has to say above the listings of a section. */
export const Banners = ({sceneView}: {sceneView: string}) => (
  <>
    {(isOffered(sceneView) || isSell(sceneView)) && (
      <>
        <CommunityLink />
        <VerificationPending />
      </>
    )}
    <Suspense>
      <InListAdverts sceneView={sceneView} />
    </Suspense>
  </>
)
