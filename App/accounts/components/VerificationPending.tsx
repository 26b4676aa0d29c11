/*
 * Shows a card that leads back to the SMS code screen while the account has a pending SMS
 * verification. Two selectors read the account from the store: whether its verifications are known
 * at all, and whether the SMS one is pending. If they are unknown at the start, the account is
 * fetched, and the selectors pick up the result. A pending code alone is not enough for the card,
 * since useFromOpening must grant it a place too.
 */
import {useIsFocused} from '@react-navigation/native'
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import type {RootState} from '@/core/store/types'
import {redirectToVerificationSMS} from '@/navigation/redirects/accounts'
import {getAccount} from '@/profiles/state/account'
import {fetchAccount} from '@/profiles/state/fetchAccount'
import {Image} from '@/ui/Image'
import {WARNING_ROUND} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {useEffectOnce} from '@/ui/useEffectOnce'
import {useFromOpening} from '@/ui/useFromOpening'
import {PENDING, SMS} from '../state/verification'

const log = logger('app:components:verification-pending')

const isLoaded = (state: RootState) => getAccount(state).verifications !== undefined
/**
 * Missing verifications or a missing SMS entry give undefined and so count as not pending. A
 * pending code of another method brings up no card.
 */
const hasVerificationPending = (state: RootState) => getAccount(state).verifications?.[SMS]?.status === PENDING

/** Reminds people of a code that they have not typed in yet. */
export function VerificationPending({isOpening}: {isOpening: boolean}) {
  const dispatch = useDispatch()
  const isKnown = useSelector(isLoaded)
  const isPending = useSelector(hasVerificationPending)
  useEffectOnce(() => {
    // The catch keeps a failed load from becoming an unhandled rejection. The verifications then
    // stay unknown, isPending stays false, and no card shows.
    if (!isKnown) dispatch(fetchAccount()).catch(() => log('Failed to load the account'))
  })
  // Codes are asked for on another screen, from where nobody sees the list make room for this.
  const isBehind = !useIsFocused()
  // The second argument is true while the page opens or another screen has the focus. With
  // isOpening false it turns true when the code screen comes to the front, and false again on the
  // way back.
  const hasPlace = useFromOpening(isPending, isOpening || isBehind)
  return isPending && hasPlace ? <Reminder /> : null
}

function Reminder() {
  const t = useTexts('components.verificationPending')
  // The arrow function drops the press event, so that it does not reach the redirect as an
  // argument.
  return (
    <Pressable onPress={() => redirectToVerificationSMS()} style={styles.card}>
      <Text size="xlarge" weight="medium">
        {t('title')}
      </Text>
      <View style={styles.row}>
        <Image source={WARNING_ROUND} resizeMode="contain" style={styles.icon} />
        <Text size="small" color="grey" style={styles.words}>
          {t('body')}
        </Text>
        <View style={styles.chevron} />
      </View>
    </Pressable>
  )
}

/**
 * The chevron is no image: it is a square with a right and a bottom border, turned by -45 degrees
 * so that their corner points to the right.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: metrics.spacing,
    marginHorizontal: metrics.shadow.spacing,
    padding: metrics.spacing,
    borderRadius: metrics.borderRadius.normal,
    backgroundColor: metrics.colors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.15)',
  },
  row: {flexDirection: 'row', alignItems: 'center', marginTop: metrics.halfSpacing},
  icon: {width: 50, height: 50},
  words: {flex: 1, marginHorizontal: metrics.spacing},
  chevron: {
    width: 10,
    height: 10,
    borderRightWidth: 2,
    borderBottomWidth: 2,
    borderColor: metrics.colors.lightGrey,
    transform: [{rotate: '-45deg'}],
  },
})
