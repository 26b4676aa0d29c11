import {lazy, Suspense, useCallback, useState} from 'react'
import {useWindowDimensions, View} from 'react-native'
import {VerificationPending} from '@/accounts/components/VerificationPending'
import {hasAdvertsToOffer} from '@/adverts/state/offeredAdvert'
import {keepTrying} from '@/core/startup/keepTrying'
import {useSelector} from '@/core/store/hooks'
import {readPreferences} from '@/core/store/preferences'
import {ArticleCategory, isOffered, isSell} from '@/listing/state/kinds'
import {Link as CommunityLink} from '@/progress/components/community/Link'
import {useFromOpening} from '@/ui/useFromOpening'
import {useIsLow} from '@/ui/useIsLow'
import {useColumns} from './RecyclerListView'

/** Nobody should wait for these to see the listings. */
const InListAdverts = lazy(() => keepTrying(() => import('@/adverts/components/inList/InListAdverts')))

interface BannersProps {
  sceneView: string
  /** Whether there are no listings yet that something new above them would move. */
  isOpening: boolean
}

/** Which advert it will be is only known after the listings, so its place is kept until there turns out to be none. */
function OfferedAdvert({sceneView, isOpening}: BannersProps) {
  const hasAdverts = useSelector(hasAdvertsToOffer)
  const hasPlace = useFromOpening(hasAdverts, isOpening)
  const [isNone, setIsNone] = useState(false)
  const giveUp = useCallback(() => setIsNone(true), [])
  const {fontScale} = useWindowDimensions()
  const minHeight = fontScale * (useColumns() > 1 ? WIDE_HEIGHT : HEIGHT)
  const isHidden = useSelector((state) => readPreferences(state, 'hideAdverts', ArticleCategory.FREE))
  if (!hasPlace || isNone || isHidden) return null
  return (
    <View style={{minHeight}}>
      <Suspense>
        <InListAdverts sceneView={sceneView} onNone={giveUp} />
      </Suspense>
    </View>
  )
}

/** What the app itself has to say above the listings of a section. */
export function Banners(props: BannersProps) {
  const {sceneView, isOpening} = props
  // On a phone on its side they would take all the room that the listings have.
  const isLow = useIsLow()
  if (isOffered(sceneView) || isSell(sceneView))
    return (
      <>
        {!isLow && <CommunityLink isOpening={isOpening} />}
        <VerificationPending isOpening={isOpening} />
        {!isLow && <OfferedAdvert {...props} />}
      </>
    )
  if (isLow) return null
  return (
    <Suspense>
      <InListAdverts sceneView={sceneView} />
    </Suspense>
  )
}

/** The highest of the adverts in one column, and where there is room for two. */
const HEIGHT = 192
const WIDE_HEIGHT = 172
