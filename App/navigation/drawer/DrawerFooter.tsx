/*
 * Shows the links under the menu's items and carries out what each one opens. DrawerLink draws a
 * row, and DrawerFooter supplies its text and action. Web addresses go through the store as
 * external redirects, while the business information page is opened by a direct call. The
 * volunteer hub needs a token first, so its thunk makes a request before it redirects, and reports
 * its own failures.
 */
import type {ReactNode} from 'react'
import {StyleSheet, TouchableOpacity, View} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {sendEvent} from '@/analytics/facade'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {TRACKING_KEYS} from '@/analytics/vocabulary'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {isPantryKeeper} from '@/core/config/roles'
import {useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import type {Thunk} from '@/core/store/types'
import {tellFailure} from '@/core/tellFailure'
import {readAccount} from '@/profiles/state/account'
import {Image} from '@/ui/Image'
import {VOLUNTEER} from '@/ui/images'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {magicAccessTokenFetch} from '../actionButton/requests'
import {redirectToBusinessInformation} from '../redirects/articles'
import {redirectToExternalUrl} from '../redirects/external'

const log = logger('app:components:drawer')

interface DrawerLinkProps {
  label: string
  /**
   * Read out in place of the label; falls back to the label when left out.
   */
  accessibilityLabel?: string
  icon?: ReactNode
  onPress: () => void
}

/**
 * The default for accessibilityLabel reads label, so label has to come first in the destructuring.
 * It applies only to undefined: an empty string would be kept.
 */
const DrawerLink = ({label, accessibilityLabel = label, icon, onPress}: DrawerLinkProps) => (
  <TouchableOpacity
    style={styles.row}
    accessibilityRole="link"
    accessibilityLabel={accessibilityLabel}
    onPress={onPress}
  >
    {icon}
    <Text size="small" weight="medium">
      {label}
    </Text>
  </TouchableOpacity>
)

/** Hands the user over to the volunteer hub, already signed in there by a token that works once. */
const openVolunteerHub = (): Thunk<Promise<void>> => async (dispatch) => {
  // All failures end in the catch below, so the promise resolves either way and a caller can't
  // tell from it whether the hub was opened.
  try {
    // Asked for on every run and never stored, since a used token would not sign the user in
    // again.
    const {base_uri, token} = await dispatch(magicAccessTokenFetch(EnvironmentConfig.VOLUNTEER_HUB_APPLICATION_NAME))
    // The token is encoded because characters such as + or & would change the meaning of the
    // query: a+b= is sent as a%2Bb%3D.
    dispatch(redirectToExternalUrl(`${base_uri}/register/?lmtfi=${encodeURIComponent(token)}`))
    // Comes after the redirect, so a failed token request is not counted as a visit to the hub.
    MixPanel.trackWithProperties(ANALYTICS_EVENTS.NAVIGATE_VOLUNTEER_HUB, {origin: 'main-menu'})
  } catch (failure) {
    log('Error redirecting to the volunteer hub: ', failure)
    // The log line alone would leave the user with a press that seems to do nothing.
    tellFailure(failure)
  }
}

/** The links below the menu's items. */
export function DrawerFooter() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const volunteers = useSelector((state) => isPantryKeeper(readAccount(state, 'roles')))

  const openHub = useOneAtATime(() => dispatch(openVolunteerHub()))
  const openVolunteerApply = () => {
    sendEvent(TRACKING_KEYS.BECOME_AN_AMBASSADOR, {origin: 'sidebar-link'})
    dispatch(redirectToExternalUrl(t('urls.helpGrowTavo')))
  }
  // The addresses come from the translated texts, so they can differ by language. The arrow
  // functions round the redirects also keep the press event from being passed on as an argument.
  return (
    <View style={styles.footer}>
      <View style={styles.volunteer}>
        <DrawerLink
          icon={<Image source={VOLUNTEER} resizeMode="contain" style={styles.volunteerIcon} />}
          label={t(volunteers ? 'navigation.drawer.volunteerHub' : 'navigation.drawer.becomeVolunteer')}
          onPress={openHub}
        />
      </View>
      <DrawerLink
        label={t('navigation.drawer.businessInformation.label')}
        accessibilityLabel={t('navigation.drawer.businessInformation.accessibilityLabel')}
        onPress={() => redirectToBusinessInformation()}
      />
      <DrawerLink label={t('navigation.drawer.help')} onPress={openVolunteerApply} />
      <DrawerLink
        label={t('navigation.drawer.terms')}
        onPress={() => dispatch(redirectToExternalUrl(t('urls.terms')))}
      />
    </View>
  )
}

/**
 * Rows have a fixed height of 44, with or without an icon, which keeps the links evenly tall and
 * easy to hit.
 */
const styles = StyleSheet.create({
  footer: {marginTop: metrics.spacing},
  volunteer: {
    marginTop: metrics.halfSpacing,
    marginBottom: metrics.oneAndAHalfSpacing,
    paddingVertical: metrics.spacing,
    borderColor: metrics.colors.lighterGrey,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
  row: {flexDirection: 'row', alignItems: 'center', height: 44, paddingHorizontal: metrics.spacing},
  volunteerIcon: {width: 24, height: 24, marginRight: 20},
})
