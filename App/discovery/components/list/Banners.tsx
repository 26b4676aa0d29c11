import {lazy, Suspense} from 'react'
import {useWindowDimensions, View} from 'react-native'
import {VerificationPending} from '@/accounts/components/VerificationPending'
import {hasAdvertsToOffer} from '@/adverts/state/offeredAdvert'
import {keepTrying} from '@/core/startup/keepTrying'
import {useSelector} from '@/core/store/hooks'
import {readPreferences} from '@/core/store/preferences'
import {ArticleCategory, isOffered, isSell} from '@/listing/state/kinds'
import {Link as CommunityLink} from '@/progress/components/community/Link'
import {useFromOpening} from '@/ui/useFromOpening'
import {useColumns} from './RecyclerListView'

/** Nobody should wait for these to see the listings. */
const InListAdverts = lazy(() => keepTrying(() => import('@/adverts/components/inList/InListAdverts')))

interface BannersProps {
  sceneView: string
  /** Whether there are no listings yet that something new above them would move. */
  isOpening: boolean
}

/** Which advert it will be is only known after the listings, so its place is kept for it. */
function OfferedAdvert({sceneView, isOpening}: BannersProps) {
  const hasAdverts = useSelector(hasAdvertsToOffer)
  const hasPlace = useFromOpening(hasAdverts, isOpening)
  const {fontScale} = useWindowDimensions()
  const minHeight = fontScale * (useColumns() > 1 ? WIDE_HEIGHT : HEIGHT)
  const isHidden = useSelector((state) => readPreferences(state, 'hideAdverts', ArticleCategory.FREE))
  if (!hasPlace || isHidden) return null
  return (
    <View style={{minHeight}}>
      <Suspense>
        <InListAdverts sceneView={sceneView} />
      </Suspense>
    </View>
  )
}

/** What the app itself has to say above the listings of a section. */
export function Banners(props: BannersProps) {
  const {sceneView, isOpening} = props
  if (isOffered(sceneView) || isSell(sceneView))
    return (
      <>
        <CommunityLink isOpening={isOpening} />
        <VerificationPending isOpening={isOpening} />
        <OfferedAdvert {...props} />
      </>
    )
  return (
    <Suspense>
      <InListAdverts sceneView={sceneView} />
    </Suspense>
  )
}

/** The highest of the adverts in one column, and where there is room for two. */
const HEIGHT = 192
const WIDE_HEIGHT = 172
