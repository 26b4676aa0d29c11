/*
 * Celebrates the level that the store gives for the user now, not one passed in by the route. The
 * level pops in within a circle, with sparkles that follow a moment later. The claim button and
 * Escape both run close, which does nothing unless this modal is open.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {navigationService} from '@/navigation/navigationService'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {Button} from '@/ui/Button'
import {Image} from '@/ui/Image'
import {LEVEL_UP_MODAL_SPARKLES} from '@/ui/illustrations'
import {SafeArea} from '@/ui/SafeArea'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {useCloseOnEscape} from '@/ui/useCloseOnEscape'
import {LevelTitle} from '../components/LevelTitle'
import {PopIn} from '../components/PopIn'
import {useCurrentLevelId} from '../state/levels'

/** Another celebration may lie above this one. */
function close() {
  if (navigationService.isModalOpen(ROUTE_NAMES.MODAL_LEVEL_UP)) navigationService.back()
}

/** Celebrates the level that the user has just reached. */
export function LevelUpModal() {
  const t = useTexts('components.levelUpModal')
  const levelId = useCurrentLevelId()
  useCloseOnEscape(close)
  // The level may not be known, and then nothing is drawn. The return stands below the hooks so
  // that their order stays the same when the level arrives.
  if (levelId === undefined) return null
  return (
    <SafeArea style={styles.screen}>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" size="xxlarge" weight="bold" color="black" align="center">
          {t('title')}
        </Text>
        <Text weight="medium" color="black" align="center">
          {t('subtitle')}
        </Text>
        <PopIn style={styles.circle}>
          <PopIn delay={150} turn="-40deg" style={StyleSheet.absoluteFill}>
            <Image source={LEVEL_UP_MODAL_SPARKLES} resizeMode="contain" style={styles.sparkles} />
          </PopIn>
          <View style={styles.level}>
            <LevelTitle id={levelId} customMargin={metrics.spacing} />
          </View>
        </PopIn>
      </ScrollView>
      <View style={styles.footer}>
        <Button onPress={close}>{t('claimButton')}</Button>
      </View>
    </SafeArea>
  )
}

/**
 * Half of this, 150, is the corner radius, which makes the 300 by 300 box round. On a screen with
 * less room maxWidth narrows the box, while its height stays 300.
 */
const CIRCLE = 300

/**
 * The component above reads these styles only when it renders, by which time the whole module has
 * run. The scroll area does not grow, so short content stays centred together with the button, but
 * it may shrink when the window is low. The scale on the level enlarges only the drawing: the
 * layout still counts its original size, and the circle leaves room for the rest.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', backgroundColor: colors.tonal.darkLilac_50},
  // Where there is little room this scrolls, and the button below stays in sight.
  scroll: {flexGrow: 0, flexShrink: 1},
  content: {alignItems: 'center', padding: metrics.oneAndAHalfSpacing, paddingBottom: 0},
  footer: {
    width: '100%',
    maxWidth: metrics.widescreen.minWidth,
    alignSelf: 'center',
    paddingHorizontal: metrics.oneAndAHalfSpacing,
    paddingVertical: metrics.spacing,
  },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    maxWidth: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: metrics.doubleSpacing,
    borderRadius: CIRCLE / 2,
    backgroundColor: metrics.colors.white,
  },
  // Larger than anywhere else.
  level: {transform: [{scale: 1.35}]},
  sparkles: {width: '100%', height: '100%'},
})
