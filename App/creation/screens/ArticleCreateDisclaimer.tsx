/*
 * Shows the rules of selling under a banner, with a button that opens the form for a product to
 * sell. The button carries the event for accepting them, while a listener on the navigation tracks
 * the one for rejecting them.
 */
import {useNavigation} from '@react-navigation/native'
import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {Subcategory} from '@/listing/state/kinds'
import {Button} from '@/ui/Button'
import {Image} from '@/ui/Image'
import {TICK_DARK} from '@/ui/images'
import {Layout} from '@/ui/Layout'
import type {Picture} from '@/ui/picture'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {openForm} from '../state/openForm'

/**
 * The bundler resolves this path when the app is built, so it has to stay a literal string.
 */
export const BANNER: Picture = require('../../Assets/ArticleCreateDisclaimerSell.png')

/**
 * Each entry is both the key of a text and the React key of its row. A further rule needs a text
 * of the same name under `scenes.articleCreateDisclaimer`.
 */
const RULES = ['listItem1', 'listItem2', 'listItem3'] as const

/** The rules of selling, which people accept before they sell something. */
export function ArticleCreateDisclaimer() {
  const t = useTexts('scenes.articleCreateDisclaimer')
  const dispatch = useDispatch()
  const navigation = useNavigation()
  // `beforeRemove` fires when the screen is about to be taken off the stack, not when another one
  // covers it. The listener only tracks and does not hold the screen. `addListener` returns the
  // function that unsubscribes, which the effect passes on as its clean-up.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () =>
        MixPanel.trackWithProperties(ANALYTICS_EVENTS.SELLING_DISCLAIMER_REJECT),
      ),
    [navigation],
  )
  return (
    <>
      <Layout.Scroll full style={styles.scroll} contentContainerStyle={styles.content}>
        <Image source={BANNER} resizeMode="contain" style={styles.banner} />
        <Text accessibilityRole="header" size="xxlarge" weight="medium" align="center">
          {t('title')}
        </Text>
        <Text color="grey" align="center" style={styles.subtitle}>
          {t('subtitle')}
        </Text>
        {RULES.map((rule) => (
          <View key={rule} style={styles.rule}>
            <Image source={TICK_DARK} resizeMode="contain" style={styles.tick} />
            <Text color="grey" style={styles.words}>
              {t(rule)}
            </Text>
          </View>
        ))}
      </Layout.Scroll>
      <Layout.MaxWidth mobile padded>
        <Button
          event={ANALYTICS_EVENTS.SELLING_DISCLAIMER_ACCEPT}
          onPress={() => dispatch(openForm(Subcategory.SELL_PRODUCT))}
        >
          {t('button')}
        </Button>
      </Layout.MaxWidth>
    </>
  )
}

/**
 * On a screen 400 wide the content takes all 400; on one 800 wide it stops at 480 and stays
 * centred.
 */
const styles = StyleSheet.create({
  scroll: {flex: 1},
  content: {
    justifyContent: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    padding: metrics.oneAndAHalfSpacing,
  },
  banner: {alignSelf: 'center', width: 260, height: 190, marginBottom: metrics.spacing},
  subtitle: {marginTop: metrics.halfSpacing, marginBottom: metrics.oneAndAHalfSpacing},
  rule: {flexDirection: 'row', marginBottom: metrics.spacing},
  tick: {width: 20, height: 20, marginTop: 2, marginRight: metrics.threeQuarterSpacing},
  words: {flex: 1},
})
