/*
 * Lists the ways in which a user has been verified, each with a tick, or a line saying there are
 * none. The stored verifications are narrowed to the methods that have a text here and that are
 * finished, and the result decides between ticks and that line.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {Image} from '@/ui/Image'
import {ROUND_TICK_PURPLE} from '@/ui/images'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {readUsers} from '../../state/users'
import {ProfileSection} from './ProfileSection'

/**
 * Only decides which methods may appear; their order on screen is that of the stored
 * verifications.
 */
const SHOWN = ['email', 'sms', 'whatsapp'] as const

/** By which ways somebody has proved to be who they are. */
export function UserVerified({userId}: {userId: number}) {
  const t = useTexts('components.userVerified')
  const verifications = useSelector((state) => readUsers(state, 'items', userId, 'verifications'))
  // Verifications that are not known yet hide the whole section, while a known but empty list goes
  // on to say that there are none.
  if (!verifications) return null
  // A missing status counts as completed. So email 'completed', sms 'pending' and whatsapp without
  // a status give email and whatsapp. Returning the match from SHOWN, not the method itself, also
  // narrows the type to the keys that t accepts.
  const methods = verifications.flatMap(({method, status}) => {
    const shown = SHOWN.find((one) => one === method)
    // Where the service tells how far a verification has come, only its end counts.
    return shown && (status ?? 'completed') === 'completed' ? [shown] : []
  })
  return (
    <View style={styles.section}>
      <ProfileSection title={t('header')}>
        <View style={styles.row}>
          {methods.map((method) => (
            <View key={method} style={styles.entry}>
              <Image source={ROUND_TICK_PURPLE} style={styles.tick} />
              <Text size="small" weight="medium" color="grey">
                {t(method)}
              </Text>
            </View>
          ))}
          {methods.length === 0 && (
            <Text size="small" color="grey">
              {t('none')}
            </Text>
          )}
        </View>
      </ProfileSection>
    </View>
  )
}

const {spacing, halfSpacing, colors} = metrics

const styles = StyleSheet.create({
  section: {paddingBottom: spacing, borderBottomWidth: 1, borderBottomColor: colors.lighterGrey},
  row: {flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing, rowGap: halfSpacing},
  entry: {flexDirection: 'row', alignItems: 'center', gap: halfSpacing},
  tick: {width: 20, height: 20},
})
