/*
 * Draws a person's round picture, with a rating pill and a tap to enlarge where asked. Avatar
 * reads the person from the store, picks one of two picture addresses and hands plain values to
 * the memoised AvatarView, which turns them into views. With neither pill nor tap the result is a
 * single image; otherwise a frame of fixed side holds a clipped picture that fills it. The same
 * drawing function serves both cases and the picture inside the zoomable one.
 */
import {memo} from 'react'
import {StyleSheet, Text, View} from 'react-native'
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

/**
 * Sides of the square in layout units. SMALL and ORIGINAL both measure 38 but differ in the
 * picture they load: SMALL takes the small one, ORIGINAL the large one.
 */
const SIDES: Record<AvatarSize, number> = {
  xxsmall: 22,
  xsmall: 30,
  small: 38,
  original: 38,
  medium: 50,
  large: 64,
  xlarge: 88,
}
/**
 * An absent size is not among these, so it loads the large picture, just as ORIGINAL does.
 */
const usesSmallPicture = (size?: AvatarSize) => size === 'xxsmall' || size === 'xsmall' || size === 'small'

interface ViewProps {
  uri: string
  rating?: number | null
  onOpen: () => void
  isExpandable: boolean
  avatarSize?: AvatarSize
}

/**
 * Leaves out onOpen, which Avatar makes anew on each render: comparing it would make the memo
 * useless. A field added to ViewProps must be compared here too, or a change in it alone will not
 * be drawn.
 */
const isUnchanged = (before: ViewProps, after: ViewProps) =>
  before.uri === after.uri &&
  before.rating === after.rating &&
  before.isExpandable === after.isExpandable &&
  before.avatarSize === after.avatarSize

/** An empty address would have the browser ask for the page itself. */
const draw = ({uri, side}: {uri: string; side?: number}) => (
  <Image
    style={side ? [styles.plain, {width: side, height: side, borderRadius: side}] : styles.picture}
    source={uri ? {uri} : images.PLACEHOLDER_AVATAR}
    defaultSource={images.PLACEHOLDER_AVATAR}
    resizeMode="cover"
  />
)

const AvatarView = memo(function AvatarView({uri, rating, onOpen, isExpandable, avatarSize}: ViewProps) {
  const side = SIDES[avatarSize ?? AvatarSize.ORIGINAL]
  // A rating of 0 is still a number and gets the frame with the pill; null and undefined do not.
  if (!isExpandable && typeof rating !== 'number') return draw({uri, side})
  // The pill hangs 7.5 below the frame, so it stands beside the clipping layer and not in it,
  // where its lower half would be cut off. Without an address the placeholder is drawn and cannot
  // be enlarged.
  return (
    <View style={{width: side, height: side}}>
      <View style={[styles.clip, {borderRadius: side}]}>
        {isExpandable && uri ? <ZoomableImage uris={[{uri}]} component={draw} onOpen={onOpen} /> : draw({uri})}
      </View>
      {typeof rating === 'number' && (
        <View style={styles.footer}>
          <View style={styles.ratingPill}>
            <Image style={styles.star} source={images.AVATAR_STAR} />
            <Text style={styles.score}>{formatRatingScore(rating)}</Text>
          </View>
        </View>
      )}
    </View>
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
  // An absent id and the user's own id both lead to the account. Hooks cannot be skipped, so the
  // lookup not needed is given undefined, and the account selector yields undefined for other
  // people.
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

const styles = StyleSheet.create({
  clip: {
    height: '100%',
    overflow: 'hidden',
    backgroundColor: metrics.colors.paleGrey,
  },
  picture: {width: '100%', height: '100%'},
  plain: {backgroundColor: metrics.colors.paleGrey},
  star: {width: 9, height: 9, marginRight: 2},
  footer: {position: 'absolute', bottom: -7.5, width: '100%', alignItems: 'center'},
  ratingPill: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 14,
    paddingHorizontal: metrics.quarterSpacing,
    borderRadius: metrics.borderRadius.xsmall,
    backgroundColor: metrics.colors.white,
  },
  score: {
    color: metrics.colors.dark,
    fontFamily: metrics.fonts.medium,
    fontSize: metrics.fontSizes.xsmall,
    lineHeight: 14,
  },
})
