/*
 * Explains the collecting of surplus food, with a button that leads to the place where slots are
 * claimed. A press first works out the address, with a token if one can be fetched, and then hands
 * it to the redirect.
 */
import {StyleSheet} from 'react-native'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {links} from '@/core/config/links'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch} from '@/core/store/hooks'
import type {Thunk} from '@/core/store/types'
import {magicAccessTokenFetch} from '@/navigation/actionButton/requests'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {Button} from '@/ui/Button'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'
import {TextWithLink} from '@/ui/TextWithLink'
import {metrics} from '@/ui/theme/metrics'
import {useOneAtATime} from '@/ui/useOneAtATime'

const log = logger('app:scenes:claim-collection')

/** Where to claim a slot: signed in already, if the service helps with that. */
const joinAddress: Thunk<Promise<string>> = async (dispatch) => {
  try {
    // Awaited inside the `try`, so that a failed request lands in the `catch` below and the button
    // still leads somewhere.
    const {base_uri, token} = await dispatch(magicAccessTokenFetch(EnvironmentConfig.VOLUNTEER_HUB_APPLICATION_NAME))
    // The token is encoded because it goes into a query: `a+b` becomes `a%2Bb`, where a bare plus
    // could be read as a space.
    return `${base_uri}${links.VOLUNTEER_HUB_JOIN}/?lmtfi=${encodeURIComponent(token)}`
  } catch (failure) {
    log('Error preauthenticating user, redirecting anyway: ', failure)
    return EnvironmentConfig.VOLUNTEER_HUB_BASE_URL + links.VOLUNTEER_HUB_JOIN
  }
}

/** Invites people to collect surplus food from businesses. */
export function ClaimCollection() {
  const t = useTexts('scenes.claimCollection')
  const dispatch = useDispatch()
  // The address may take a request to find out, which leaves time for a second press. The wrapper
  // therefore covers both steps, the fetching and the redirect.
  const redirectToVolunteerHub = useOneAtATime(async () => dispatch(redirectToExternalUrl(await dispatch(joinAddress))))
  return (
    <>
      <Layout.Scroll style={styles.scroll}>
        <Layout.MaxWidth mobile padded style={styles.words}>
          <Text accessibilityRole="header" size="xlarge" weight="medium">
            {t('header')}
          </Text>
          <Text color="darkGrey">
            <TextWithLink weight="medium">{t('body')}</TextWithLink>
          </Text>
        </Layout.MaxWidth>
      </Layout.Scroll>
      <Layout.MaxWidth mobile padded>
        <Button onPress={redirectToVolunteerHub}>{t('button')}</Button>
      </Layout.MaxWidth>
    </>
  )
}

const styles = StyleSheet.create({
  scroll: {flex: 1},
  words: {gap: metrics.halfSpacing, paddingBottom: metrics.doubleSpacing},
})
