/*
 * Builds the header options of the challenges screen: a pressable title on the left, the trophy
 * and, outside browsers, the menu button on the right. The title sits in the left slot, so the
 * middle one is emptied to keep a default title from appearing.
 */
import type {NavigationProp, ParamListBase} from '@react-navigation/native'
import type {StackNavigationOptions} from '@react-navigation/stack'
import {useTexts} from '@/core/i18n/t'
import {DrawerButton} from '@/navigation/headerOptions'
import {isWeb} from '@/platform/checks'
import {HeaderButtons} from '@/ui/HeaderButtons'
import {HeaderTitle} from '@/ui/HeaderTitle'
import {Pressable} from '@/ui/Pressable'
import {Trophy} from './Trophy'
import {useSection} from './useSection'

/**
 * Pressing the title switches the section just as the trophy does, as both take change from the
 * same hook.
 */
function ChallengesHeaderTitle() {
  const t = useTexts('scenes.challenges')
  const {change} = useSection()
  return (
    <Pressable triggerOpacity={false} onPress={change}>
      <HeaderTitle tabScene title={t('title')} />
    </Pressable>
  )
}

/** In browsers the bar above the screens takes the trophy in, and has a title and a menu already. */
export const ChallengesOptions = (navigation: NavigationProp<ParamListBase>): StackNavigationOptions => ({
  headerLeft: () => <ChallengesHeaderTitle />,
  headerTitle: () => null,
  headerRight: () => (
    <HeaderButtons>
      <Trophy navigation={navigation} />
      {!isWeb() && <DrawerButton />}
    </HeaderButtons>
  ),
})
