/*
 * Chooses the advert by section. Offered and sold listings share one that `offeredAdvert` picks
 * from the store, while borrowed and wanted ones have a fixed card.
 */
import {useSelector} from '@/core/store/hooks'
import {isBorrow, isOffered, isSell, isWanted} from '@/listing/state/kinds'
import {offeredAdvert} from '../../state/offeredAdvert'
import {AmbassadorAdvert} from './AmbassadorAdvert'
import {BadgeAdverts} from './BadgeAdverts'
import {PantryKeeperAdverts} from './PantryKeeperAdverts'
import {ProfilePhoto} from './ProfilePhoto'
import {BorrowAdverts, Wanted} from './SectionAdvert'
import type {OfferedAdvertProps} from './useOffer'

/**
 * The keys are the values that `offeredAdvert` returns. Only the collection and the badge have to
 * load something, so only they make use of `onNone`.
 */
const offered = {
  collection: PantryKeeperAdverts,
  ambassador: AmbassadorAdvert,
  profilePhoto: ProfilePhoto,
  badge: BadgeAdverts,
}

/**
 * A component of its own, so that the selector hook runs only in the sections that need it.
 */
function FoodAndProducts(props: OfferedAdvertProps) {
  const advert = useSelector(offeredAdvert)
  if (!advert) return null
  const Chosen = offered[advert]
  return <Chosen {...props} />
}

/** The app's own advert above the listings of a section, if there is one. */
export default function InListAdverts({sceneView, ...props}: OfferedAdvertProps & {sceneView: string}) {
  if (isOffered(sceneView) || isSell(sceneView)) return <FoodAndProducts {...props} />
  if (isBorrow(sceneView)) return <BorrowAdverts />
  return isWanted(sceneView) ? <Wanted /> : null
}
