/*
 * Lays out the menu: a scrolling column with the account header, the navigator's items and the
 * footer links, and the invitation bar fixed below it. Whether it is open and how it closes come
 * from useMenu, and MenuSurface draws what it lies on; both have a browser variant, so nothing
 * here depends on the platform. The same close function goes to the surface, the header and the
 * close button.
 */
import {type DrawerContentComponentProps, DrawerItemList} from '@react-navigation/drawer'
import type {DrawerNavigationState, ParamListBase} from '@react-navigation/native'
import {useEffect, useRef} from 'react'
import {ScrollView, type ScrollViewInstance, StyleSheet, TouchableOpacity, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useTranslator} from '@/core/i18n/t'
import {Image} from '@/ui/Image'
import {ARROW_BACK} from '@/ui/images'
import {metrics} from '@/ui/theme/metrics'
import {DrawerFooter} from './DrawerFooter'
import {DrawerHeader} from './DrawerHeader'
import {InviteFriend} from './InviteFriend'
import {MenuSurface, useMenu} from './MenuSurface'

/** So that the last link scrolls clear of the invitation. */
const BELOW_FOOTER = 100

interface DrawerProps extends DrawerContentComponentProps {
  /**
   * The navigator's state once more under its own name, taken out of the props before they go on
   * to DrawerItemList. It serves only to trigger the effect below.
   */
  navigationState: DrawerNavigationState<ParamListBase>
}

/** What the side drawer shows. */
export function Drawer({navigationState, ...props}: DrawerProps) {
  const {t} = useTranslator()
  const {top, right, bottom} = useSafeAreaInsets()
  const scroll = useRef<ScrollViewInstance>(null)
  const {isOpen, close} = useMenu(props.navigation)

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change while it is open hints again that the menu scrolls.
  useEffect(() => {
    // The ref is still null until the scroll view has mounted, for instance while a surface holds
    // back its children, hence the optional call.
    if (isOpen) scroll.current?.flashScrollIndicators()
  }, [isOpen, navigationState])

  // InviteFriend stands outside the ScrollView, so it stays at the bottom while the links move
  // beneath it. With a bottom inset of 34 the content ends in 34 + 100 = 134 of padding.
  return (
    <MenuSurface isOpen={isOpen} close={close}>
      <ScrollView
        style={styles.full}
        ref={scroll}
        contentContainerStyle={{paddingTop: top, paddingRight: right, paddingBottom: bottom + BELOW_FOOTER}}
      >
        <View style={styles.header}>
          <DrawerHeader close={close} />
          <TouchableOpacity
            style={styles.close}
            accessibilityRole="button"
            accessibilityLabel={t('navigation.drawer.close')}
            onPress={close}
          >
            <Image source={ARROW_BACK} resizeMode="contain" style={styles.closeIcon} />
          </TouchableOpacity>
        </View>
        <DrawerItemList {...props} />
        <DrawerFooter />
      </ScrollView>
      <InviteFriend />
    </MenuSurface>
  )
}

/**
 * The close button is placed absolutely, so it keeps its corner even while DrawerHeader renders
 * nothing for want of an account.
 */
const styles = StyleSheet.create({
  header: {
    padding: metrics.spacing,
    paddingBottom: metrics.quarterSpacing,
  },
  close: {
    position: 'absolute',
    top: metrics.halfSpacing,
    right: metrics.halfSpacing,
    width: 44,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
  },
  full: {flex: 1},
  closeIcon: {width: 16, height: 16},
})
