import {DrawerActions, type NavigationProp, type ParamListBase, useNavigation} from '@react-navigation/native'
import {Header, type StackHeaderProps, type StackNavigationOptions, TransitionPresets} from '@react-navigation/stack'
import {Dimensions} from 'react-native'
import {type Translate, useTranslator} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {isAndroid, isIOS, isWeb} from '@/platform/checks'
import {HAMBURGER} from '@/ui/frameImages'
import {HeaderButton} from '@/ui/HeaderButton'
import {HeaderButtons} from '@/ui/HeaderButtons'
import {HeaderTitle} from '@/ui/HeaderTitle'
import {metrics} from '@/ui/theme/metrics'
import {RIGHT} from '@/ui/theme/names'
import {sidebarToggled} from './drawer/actions'

const {colors, fonts} = metrics

export const headerTitleMaxWidthAndroid = () => Dimensions.get('window').width - 125
export const searchTitleMaxWidthAndroid = () => Dimensions.get('window').width - 70

/** Browsers would otherwise let a long page grow over the end of the window, where nothing scrolls. */
export const cardStyle = {flex: 1, backgroundColor: colors.white}

/** Whether a title and buttons are all that the header would show. */
export const isPlainHeader = ({headerShown, headerTitle}: StackNavigationOptions) =>
  headerShown === false || typeof headerTitle !== 'function'

/** Browsers' bar above the screens shows titles and buttons, so there only headers with more than that remain. */
const besideTheBar: StackNavigationOptions = {
  headerLeft: () => null,
  header: (props: StackHeaderProps) => (isPlainHeader(props.options) ? null : <Header {...props} />),
}

export const defaultNavigationOptions: StackNavigationOptions = {
  headerStyle: {
    backgroundColor: colors.white,
    shadowColor: colors.black,
    shadowOpacity: 0.15,
    shadowRadius: 4,
    shadowOffset: {width: 0, height: 2},
  },
  headerTintColor: colors.dark,
  headerTitleStyle: {fontFamily: fonts.family, fontWeight: 'normal', color: colors.dark},
  headerBackButtonDisplayMode: 'minimal',
  cardStyle,
  ...(isAndroid() && TransitionPresets.FadeFromBottomAndroid),
  ...(isWeb() && besideTheBar),
}

export const titleOptions: StackNavigationOptions = {
  headerTitleContainerStyle: isAndroid()
    ? {maxWidth: headerTitleMaxWidthAndroid()}
    : {paddingHorizontal: metrics.oneAndAHalfSpacing},
}

export const leftAlignedNavigationOptions: StackNavigationOptions = {
  headerTitleContainerStyle: {left: 40, right: 40},
}

const noShadow = {shadowColor: colors.transparent, elevation: 0, borderBottomWidth: 0}

export const hideShadowNavigationOptions: StackNavigationOptions = {headerStyle: noShadow}

export const hideShadowTealNavigationOptions: StackNavigationOptions = {
  headerStyle: {...noShadow, backgroundColor: colors.darkTeal},
  headerTintColor: colors.white,
  headerTitleStyle: {color: colors.white},
}

export const hideShadowBlueNavigationOptions: StackNavigationOptions = {
  headerStyle: {...noShadow, backgroundColor: colors.blue},
  headerTintColor: colors.white,
}

export const orangeHeaderNavigationOptions: StackNavigationOptions = {
  headerShown: true,
  headerStyle: {backgroundColor: colors.coinGold},
  headerTintColor: colors.white,
  headerTitleStyle: {fontWeight: 'bold'},
  cardStyle,
}

export const searchNavigationOptions: StackNavigationOptions = {
  ...hideShadowNavigationOptions,
  headerTitleContainerStyle: isIOS()
    ? {flexGrow: 1, marginLeft: metrics.spacing}
    : {width: searchTitleMaxWidthAndroid(), left: -metrics.spacing},
}

export const navigationOptions = (options: StackNavigationOptions) => () => ({...options})

/** A title in the route's params, set by a screen once its data is known, wins over the given one. */
export function navigationOptionsWithTitle(given: StackNavigationOptions = {}) {
  const options = {...given}
  return ({route}: {route: {params?: object}}): StackNavigationOptions => ({
    ...options,
    ...titleOptions,
    title: (route.params as {title?: string} | undefined)?.title || options.title || '',
  })
}

/** Opens and closes the menu. In browsers the bar above the screens does that. */
export function DrawerButton() {
  const {t} = useTranslator()
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const dispatch = useDispatch()
  const toggle = () => {
    navigation.dispatch(DrawerActions.toggleDrawer())
    dispatch(sidebarToggled())
  }
  return (
    <HeaderButton
      visible={!isWeb()}
      icon={HAMBURGER}
      accessible
      accessibilityLabel={t('navigation.drawer.hamburgerAccessibilityLabel')}
      align={RIGHT}
      onPress={toggle}
    />
  )
}

/** The header of a tab's first screen: its name and the menu. */
export const tabOptions = (title: string): StackNavigationOptions => ({
  headerLeft: () => <HeaderTitle tabScene title={title} />,
  headerTitle: () => null,
  ...(!isWeb() && {
    headerRight: () => (
      <HeaderButtons>
        <DrawerButton />
      </HeaderButtons>
    ),
  }),
})

export const navigationOptionsWithDrawer = (options: StackNavigationOptions) => (): StackNavigationOptions => ({
  ...(!isWeb() && {headerRight: () => <DrawerButton />}),
  ...options,
})

/** The browse screen's own options: its stack draws the whole header. */
export const BrowseOptions = (_navigation: unknown, _t: Translate): StackNavigationOptions => ({
  headerTransparent: false,
  headerTitle: () => null,
})
