import {memo} from 'react'
import styled from 'styled-components/native'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {Image} from '@/ui/Image'
import {ZoomableImage} from '@/ui/ImageGallery'
import {images} from '@/ui/images'
import {metrics} from '@/ui/theme/metrics'
import {getAccount, getAccountId} from '../state/account'
import {formatRatingScore, getRating} from '../state/rating'
import {trackAvatarExpanded} from '../state/trackAvatarExpanded'
import {useUser} from '../state/useUser'

export const AvatarSize = Object.freeze({
  XXSMALL: 'xxsmall',
  XSMALL: 'xsmall',
  SMALL: 'small',
  ORIGINAL: 'original',
  MEDIUM: 'medium',
  LARGE: 'large',
  XLARGE: 'xlarge',
} as const)
export type AvatarSize = (typeof AvatarSize)[keyof typeof AvatarSize]

const SIDES: Record<AvatarSize, number> = {
  xxsmall: 22,
  xsmall: 30,
  small: 38,
  original: 38,
  medium: 50,
  large: 64,
  xlarge: 88,
}
const usesSmallPicture = (size?: AvatarSize) => size === 'xxsmall' || size === 'xsmall' || size === 'small'

const Box = styled.View<{$side: number}>`
  width: ${({$side}) => $side}px;
  height: ${({$side}) => $side}px;
`
const Clip = styled.View<{$side: number}>`
  height: 100%;
  overflow: hidden;
  border-radius: ${({$side}) => $side}px;
  background-color: ${metrics.colors.paleGrey};
`
const Picture = styled(Image)`
  width: 100%;
  height: 100%;
`
const Footer = styled.View`
  position: absolute;
  bottom: -7.5px;
  width: 100%;
  align-items: center;
`
const RatingPill = styled.View`
  flex-direction: row;
  align-items: center;
  height: 14px;
  padding: 0 ${metrics.quarterSpacing}px;
  border-radius: ${metrics.borderRadius.xsmall}px;
  background-color: ${metrics.colors.white};
`
const Star = styled(Image)`
  width: 9px;
  height: 9px;
  margin-right: 2px;
`
const Score = styled.Text`
  color: ${metrics.colors.dark};
  font-family: ${metrics.fonts.medium};
  font-size: ${metrics.fontSizes.xsmall}px;
  line-height: 14px;
`

interface ViewProps {
  uri: string
  rating?: number | null
  onOpen: () => void
  isExpandable: boolean
  avatarSize?: AvatarSize
}

const isUnchanged = (before: ViewProps, after: ViewProps) =>
  before.uri === after.uri &&
  before.rating === after.rating &&
  before.isExpandable === after.isExpandable &&
  before.avatarSize === after.avatarSize

/** An empty address would have the browser ask for the page itself. */
const draw = ({uri}: {uri: string}) => (
  <Picture
    source={uri ? {uri} : images.PLACEHOLDER_AVATAR}
    defaultSource={images.PLACEHOLDER_AVATAR}
    resizeMode="cover"
  />
)

const AvatarView = memo(function AvatarView({uri, rating, onOpen, isExpandable, avatarSize}: ViewProps) {
  const side = SIDES[avatarSize ?? AvatarSize.ORIGINAL]
  return (
    <Box $side={side}>
      <Clip $side={side}>
        {isExpandable && uri ? <ZoomableImage uris={[{uri}]} component={draw} onOpen={onOpen} /> : draw({uri})}
      </Clip>
      {typeof rating === 'number' && (
        <Footer>
          <RatingPill>
            <Star source={images.AVATAR_STAR} />
            <Score>{formatRatingScore(rating)}</Score>
          </RatingPill>
        </Footer>
      )}
    </Box>
  )
}, isUnchanged)

export interface AvatarProps {
  avatarSize?: AvatarSize
  /** Whose picture; the signed-in user's own when absent. */
  userId?: number
  /** A tap opens the picture full-screen. */
  isExpandable?: boolean
  showRating?: boolean
}

/** A person's round picture. Asks for the person when the store does not know them yet. */
export function Avatar({avatarSize, userId, isExpandable = false, showRating = false}: AvatarProps) {
  const dispatch = useDispatch()
  const ownId = useSelector(getAccountId)
  const isOwn = userId === undefined || userId === ownId
  const user = useUser(isOwn ? undefined : userId)
  const account = useSelector((state) => (isOwn ? getAccount(state) : undefined))
  const record = account ?? user

  const picture = record?.current_avatar
  return (
    <AvatarView
      uri={(usesSmallPicture(avatarSize) ? picture?.small : picture?.large) ?? ''}
      rating={showRating ? getRating(record) : undefined}
      onOpen={() => dispatch(trackAvatarExpanded(userId ?? ownId))}
      isExpandable={isExpandable}
      avatarSize={avatarSize}
    />
  )
}
