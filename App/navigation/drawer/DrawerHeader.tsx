/*
 * Shows the signed-in user's picture, first name, label and rating at the top of the menu, and
 * opens their profile on a press. The account comes from the store; if it has no id at mount, one
 * fetch is started, and the header appears once the store holds the result.
 */
import {StyleSheet, TouchableOpacity, View} from 'react-native'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {Avatar} from '@/profiles/components/Avatar'
import {PantryPalLabel} from '@/profiles/components/PantryPalLabel'
import {Rating} from '@/profiles/components/Rating'
import {getAccount} from '@/profiles/state/account'
import {fetchAccount} from '@/profiles/state/fetchAccount'
import {getRating} from '@/profiles/state/rating'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {useEffectOnce} from '@/ui/useEffectOnce'
import {navigationService} from '../navigationService'
import {DRAWER_ROUTE_NAMES} from '../routeNames'

const log = logger('app:components:drawer-header')

/** Who is signed in. Leads to their profile. */
export function DrawerHeader({close}: {close: () => void}) {
  const dispatch = useDispatch()
  const account = useSelector(getAccount)

  // From then on others keep the account current.
  useEffectOnce(() => {
    // Skipped when the store already has an account. A failure is only logged, and no second
    // attempt is made from here, so the header then stays empty until something else fills the
    // account.
    if (!account.id) dispatch(fetchAccount()).catch((failure: unknown) => log('Failed fetching the account', failure))
  })

  // Has to stay below the hooks, which must run in the same order on every render.
  if (!account.id) return null
  const openProfile = () => {
    // Closes the menu before opening the page, in the same order as an item press in
    // DrawerNavigator.
    close()
    navigationService.openMenuItem(DRAWER_ROUTE_NAMES.SETTINGS_PROFILE)
  }
  return (
    <TouchableOpacity style={styles.row} accessibilityRole="button" onPress={openProfile}>
      <Avatar avatarSize="large" />
      <View style={styles.person}>
        <Text size="medium" weight="medium" numberOfLines={1}>
          {account.name?.firstName}
        </Text>
        <Layout.Inline align="center">
          <PantryPalLabel size="small" shortText inSideBar useAccount />
          <Rating score={getRating(account)} />
        </Layout.Inline>
      </View>
    </TouchableOpacity>
  )
}

/**
 * flex-start keeps the pressable row as wide as its contents, so the space beside it doesn't open
 * the profile. The width limit makes a long name end in an ellipsis.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignSelf: 'flex-start'},
  person: {marginTop: metrics.halfSpacing, marginLeft: metrics.spacing, maxWidth: 150},
})
