import {VerificationPending} from '@/accounts/components/VerificationPending'
import {isOffered, isSell} from '@/listing/state/kinds'
import {Link as CommunityLink} from '@/progress/components/community/Link'

/** What the app itself has to say above the listings of a section. */
export const Banners = ({sceneView}: {sceneView: string}) =>
  isOffered(sceneView) || isSell(sceneView) ? (
    <>
      <CommunityLink />
      <VerificationPending />
    </>
  ) : null
