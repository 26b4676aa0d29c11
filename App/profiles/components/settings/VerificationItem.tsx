/*
 * Draws one row of the verification list: the method, how far it has come and, where the user can
 * act on it here, a link to the phone verification. Two tables map the method and the status to
 * their icon, text and color, and the component then chooses between a plain and a pressable row
 * around the same content.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {redirectToVerificationSMS} from '@/navigation/redirects/accounts'
import {ringInside} from '@/ui/focusRing'
import {Image} from '@/ui/Image'
import {
  ARROW,
  EMAIL,
  FACEBOOK,
  PHONE,
  VERIFICATION_COMPLETED,
  VERIFICATION_PENDING,
  VERIFICATION_REQUIRED,
  WHATSAPP,
} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import type {Verification} from '../../state/account'

/**
 * A label is the key of a text, not the text itself, which is why its spelling, as in 'WhatsApp',
 * has to match the texts.
 */
const METHODS = {
  sms: {icon: PHONE, label: 'sms'},
  facebook: {icon: FACEBOOK, label: 'facebook'},
  email: {icon: EMAIL, label: 'email'},
  whatsapp: {icon: WHATSAPP, label: 'WhatsApp'},
} as const

/**
 * The entry for blocked is deliberately undefined: the status is known, but its row shows neither
 * a text nor an icon for it.
 */
const STATUSES = {
  required: {icon: VERIFICATION_REQUIRED, text: 'verify', color: colors.core.primary},
  pending: {icon: VERIFICATION_PENDING, text: 'pending', color: colors.system.errorBackground},
  completed: {icon: VERIFICATION_COMPLETED, text: 'verified', color: colors.system.successBackground},
  blocked: undefined,
} as const

interface VerificationItemProps extends Pick<Verification, 'method' | 'status'> {
  /**
   * Each row draws only its bottom border, so the first one adds the line on top and the last one
   * the space below the list.
   */
  first: boolean
  last: boolean
}

/** How far one way of proving who the user is has come. Numbers can be verified from here. */
export function VerificationItem({method, status, first, last}: VerificationItemProps) {
  const t = useTexts('components.verificationItem')
  // May be undefined for a method that is missing from the table; the row then keeps its layout
  // with an empty name and no icon.
  const way = METHODS[method]
  const state = STATUSES[status]
  const isOpen = status === 'required' || status === 'pending'
  // Narrows the method to the two that verify a phone number, which are what the redirect accepts.
  // It stays undefined for email and facebook.
  const filter = method === 'sms' || method === 'whatsapp' ? method : undefined
  const content = (
    <>
      {way ? <Image source={way.icon} resizeMode="contain" style={styles.icon} /> : null}
      <Text style={styles.method}>{way ? t(way.label) : ''}</Text>
      {state ? (
        <>
          <Text hexColor={state.color}>{t(state.text)}</Text>
          <Image source={state.icon} resizeMode="contain" style={styles.icon} />
        </>
      ) : null}
      {isOpen ? <Image source={ARROW} style={styles.arrow} /> : null}
    </>
  )
  const row = [styles.row, first && styles.first, last && styles.last]
  // Both conditions are needed: a completed 'sms' has nothing left to do, and a pending 'email'
  // has no screen to open from here. A pending 'whatsapp' passes and becomes pressable.
  if (!isOpen || !filter) return <View style={row}>{content}</View>
  return (
    <Pressable {...ringInside} onPress={() => redirectToVerificationSMS({filter})} style={row}>
      {content}
    </Pressable>
  )
}

/**
 * The method's name takes the spare width and so pushes the status and its icon to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.halfSpacing,
    minHeight: 46,
    borderBottomWidth: 1,
    borderColor: metrics.colors.lighterGrey,
  },
  first: {borderTopWidth: 1},
  last: {marginBottom: metrics.doubleSpacing},
  method: {flex: 1},
  icon: {width: 22, height: 22},
  arrow: {width: 8, height: 12},
})
