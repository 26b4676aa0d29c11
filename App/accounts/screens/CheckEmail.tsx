/*
 * Tells people that a login link has gone to the address they gave, and sends another on request.
 * The address is read from the authentication state rather than from a route parameter, so the
 * sentence on the screen, the second request and the redirect all depend on that one value. When
 * it is missing, the screen gives way to the login screen.
 */
import {StackActions, useNavigation} from '@react-navigation/native'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {tellFailure} from '@/core/tellFailure'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {alert} from '@/platform/alert'
import {Button, variant} from '@/ui/Button'
import {Divider} from '@/ui/Divider'
import {Image} from '@/ui/Image'
import {Layout} from '@/ui/Layout'
import {SafeArea} from '@/ui/SafeArea'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {EmailButton} from '../components/EmailButton'
import {generateAuthenticationToken} from '../state/authentication'

const log = logger('app:scenes:check-email')

/** Shown once a login link is on its way. */
export function CheckEmail() {
  const t = useTexts('scenes.checkEmail')
  const dispatch = useDispatch()
  const email = useSelector(({authentication}) => authentication.email)
  const [sending, setSending] = useState(false)

  // Opened by its address, before a link was asked for.
  const navigation = useNavigation()
  // Runs after the first render, so the screen is drawn once even without an address.
  useEffect(() => {
    // Replaces this screen instead of pushing on top of it; otherwise going back from login would
    // land here again.
    if (!email) navigation.dispatch(StackActions.replace(ROUTE_NAMES.LOGIN))
  }, [email, navigation])

  // Catches its own failures, because the button that calls it does nothing with the returned
  // promise.
  const resend = async () => {
    // Disables the button until the request has ended, so a second tap does not send a second
    // link.
    setSending(true)
    try {
      // Must be awaited: the confirmation below may appear only after the request has succeeded,
      // and a rejection has to reach the catch.
      await dispatch(generateAuthenticationToken(email))
      alert('', t('resend.confirmation'))
    } catch (failure) {
      log('The link could not be sent again')
      tellFailure(failure)
    } finally {
      // Runs after success and failure alike; without it a failed attempt would leave the button
      // disabled.
      setSending(false)
    }
  }

  return (
    <SafeArea>
      <Layout.Scroll full>
        <Layout.MaxWidth mobile padded style={styles.column}>
          <View style={styles.content}>
            <Image source={require('../../Assets/Envelope.png')} style={styles.envelope} />
            <Text size="xlarge" weight="medium" align="center">
              {t('header')}
            </Text>
            <View style={styles.subheader}>
              <Text color="grey" align="center">
                {t('subheader', {email})}
              </Text>
            </View>
            <Text color="grey" align="center">
              {t('body')}
            </Text>
          </View>
          <EmailButton />
          <Divider vertical />
          <Button variant={variant.TERTIARY} disabled={sending} onPress={resend}>
            {t('resend.title')}
          </Button>
        </Layout.MaxWidth>
      </Layout.Scroll>
    </SafeArea>
  )
}

/**
 * Both `flexGrow` values are needed: the column fills the height of the page, and the content
 * takes what the buttons leave over, which pushes them to the bottom.
 */
const styles = StyleSheet.create({
  column: {flexGrow: 1},
  content: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', marginBottom: metrics.tripleSpacing},
  envelope: {width: 120, height: 120, marginBottom: metrics.doubleSpacing},
  subheader: {marginTop: metrics.spacing, marginBottom: metrics.tripleSpacing},
})
