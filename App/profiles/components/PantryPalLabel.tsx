/*
 * Draws an icon and a role name for squad captains and pantry keepers, and nothing for anybody
 * else. The roles come from a given user or, on request, from the signed-in account. They are
 * reduced to one text key, which the short form extends, and the size picks icon, text and gap
 * together.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {userRoles} from '@/core/config/roles'
import {useTranslator} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {Image} from '@/ui/Image'
import {images} from '@/ui/images'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {getAccount} from '../state/account'
import {getUser} from '../state/users'

export const PantryPalLabelSize = Object.freeze({SMALL: 'small', MEDIUM: 'medium'} as const)
type LabelSize = (typeof PantryPalLabelSize)[keyof typeof PantryPalLabelSize]

/**
 * Text size names must be ones that Text accepts; `as const` keeps them literal for that.
 */
const LOOKS = {
  small: {side: 14, text: 'xsmall', gap: 2},
  medium: {side: 28, text: 'medium', gap: metrics.halfSpacing},
} as const

interface Props {
  userId?: number
  /** Without a user: the signed-in user's own roles count. */
  useAccount?: boolean
  size?: LabelSize
  /**
   * Adds 'Short' to the text key, as in 'squadCaptainShort', so each label needs a text in both
   * forms.
   */
  shortText?: boolean
  inSideBar?: boolean
  /** Stands under the text, as the number of collections does on a profile. */
  children?: ReactNode
}

/**
 * Somebody with both roles is shown as captain, because that role is tested first. Undefined means
 * no label at all.
 */
function labelOf(roles: readonly string[]) {
  if (roles.includes(userRoles.SQUAD_CAPTAIN)) return 'squadCaptain'
  return roles.includes(userRoles.PANTRY_KEEPER) ? 'volunteer' : undefined
}

/** Marks somebody who collects surplus food for the neighbourhood. */
export function PantryPalLabel({userId, useAccount, size = PantryPalLabelSize.MEDIUM, ...props}: Props) {
  const {shortText, inSideBar, children} = props
  const {t} = useTranslator()
  const own = useSelector(getAccount)
  const user = useSelector((state) => getUser(state, userId))
  // A userId wins over useAccount, even when that user is unknown: the roles are then empty and
  // nothing is drawn, without falling back to the account.
  const label = labelOf((userId ? user?.roles : useAccount ? own.roles : undefined) ?? [])
  if (!label) return null
  const {side, text, gap} = LOOKS[size]
  // With children the icon moves to the top, next to the role name, instead of the middle of a
  // taller block.
  return (
    <View style={[styles.row, children ? styles.top : undefined, inSideBar && styles.inSideBar]}>
      <Image source={images.PANTRY_PAL} style={{width: side, height: side}} />
      <View style={{marginLeft: gap}}>
        <Text size={text} color="grey" numberOfLines={1}>
          {t(`components.pantryKeeperLabel.${label}${shortText ? 'Short' : ''}`)}
        </Text>
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
  },
  top: {alignItems: 'flex-start', marginTop: metrics.spacing},
  inSideBar: {marginRight: metrics.halfSpacing},
})
