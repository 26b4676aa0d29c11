/*
 * Draws a pressable chick, with or without its text, for users whose status in the store is
 * newbie, and nothing for anybody else. A press dispatches the user's id to the action that shows
 * the explanation. The size picks icon, gap and text style from small tables, while the placement
 * flags only adjust margins for the surroundings.
 */
import {Pressable, StyleSheet} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {Image} from '@/ui/Image'
import {NEWBIE as CHICK} from '@/ui/images'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {showNewbieModal} from '../state/newbieModal'
import {NEWBIE} from '../state/userStatus'
import {getUser} from '../state/users'

export const NewbieLabelSize = Object.freeze({XSMALL: 'xsmall', SMALL: 'small', MEDIUM: 'medium'} as const)
type LabelSize = (typeof NewbieLabelSize)[keyof typeof NewbieLabelSize]

const ICON_SIDES: Record<LabelSize, number> = {xsmall: 16, small: 22, medium: 28}
/**
 * Space between chick and text; unused when only the icon is drawn.
 */
const TEXT_GAPS: Record<LabelSize, number> = {xsmall: 2, small: 2, medium: metrics.halfSpacing}

interface Placement {
  inPublicProfile?: boolean
  inComment?: boolean
  inAvatarNameRating?: boolean
}

interface Props extends Placement {
  userId?: number
  labelSize?: LabelSize
  /**
   * Drops the visible text only. The same words remain as the accessibility label.
   */
  iconOnly?: boolean
}

const {quarterSpacing} = metrics

/**
 * The row's padding is cancelled by an equal negative margin. A marginLeft set here replaces that
 * margin on the left, so quarterSpacing has to be subtracted again. With a quarterSpacing of 4, a
 * comment gets 6 - 4 = 2 of margin plus 4 of padding, and the chick stands 6 from the name.
 */
const place = ({inPublicProfile, inComment, inAvatarNameRating}: Placement) => ({
  marginLeft: (inComment || inAvatarNameRating ? 6 : 0) - quarterSpacing,
  ...(inPublicProfile && {marginBottom: 0, alignSelf: 'flex-end' as const}),
})

/** The chick beside the name of somebody new. Pressing it tells what it means. */
export function NewbieLabel({userId, labelSize = NewbieLabelSize.MEDIUM, iconOnly = false, ...placement}: Props) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  // Selects the status and not the whole user, so that other changes to the user do not redraw the
  // badge. An unknown user has no status and gets no badge.
  const status = useSelector((state) => getUser(state, userId)?.status)
  if (status !== NEWBIE) return null

  const side = ICON_SIDES[labelSize]
  const isSmallest = labelSize === NewbieLabelSize.XSMALL
  const label = t('userStatus.newbie')
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={() => dispatch(showNewbieModal(userId))}
      style={[styles.row, place(placement)]}
    >
      <Image source={CHICK} style={{width: side, height: side}} />
      {!iconOnly && (
        <Text
          color="grey"
          weight="medium"
          size={isSmallest ? 'xsmall' : undefined}
          style={{
            marginLeft: TEXT_GAPS[labelSize],
            letterSpacing: isSmallest ? metrics.letterSpacing.small : undefined,
          }}
        >
          {label}
        </Text>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  // The picture is smaller than a finger. What takes a press is larger, and takes no more room for it.
  row: {flexDirection: 'row', alignItems: 'center', padding: quarterSpacing, margin: -quarterSpacing},
})
