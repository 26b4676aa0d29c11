/*
 * Draws a banner with two cards, litres of water and listings, for the whole neighbourhood. Both
 * totals come out of the store in one selector call, and nothing here asks the service for them.
 * Each total is used twice: as the printed figure, and through `levelOf` as the height of the
 * picture below it. The only local state is whether the explanation is open, which the information
 * icon and the tray change through the same function.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {shallowEqual} from 'react-redux'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {formatNumber} from '@/listing/format'
import {isAndroid} from '@/platform/checks'
import {Image} from '@/ui/Image'
import {ImageBackground} from '@/ui/ImageBackground'
import {INFORMATION_WHITE} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import type {Picture} from '@/ui/picture'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {getCommunityImpactTotals} from '../../state/communityImpact'
import {ImpactGridItem} from '../impact/ImpactGridItem'
import {levelOf} from '../impact/Rise'
import {InformationModal} from './InformationModal'

/**
 * The paths must stay literal strings, since the bundler resolves each `require` at build time.
 * For each card, the plain picture is the small icon and the `Rise` one is drawn below the figure.
 */
const BACKGROUND: Picture = require('../../../Assets/CommunityImpact/background.png')
const WATER: Picture = require('../../../Assets/CommunityImpact/water.png')
const WATER_RISE: Picture = require('../../../Assets/CommunityImpact/waterRise.png')
const ARTICLES: Picture = require('../../../Assets/CommunityImpact/articles.png')
const ARTICLES_RISE: Picture = require('../../../Assets/CommunityImpact/articlesRise.png')

/** What a busy neighbourhood comes to. */
const FULL = {water: 100_000, articles: 1000}

/** What the neighbourhood has saved and given away since it began. */
export function Impact() {
  const t = useTexts('components.communityImpact')
  const [visible, setVisible] = useState(false)
  // The comparison goes field by field, so a new object with the same two totals doesn't draw the
  // banner again.
  const {water, articles} = useSelector(getCommunityImpactTotals, shallowEqual)
  // Working from the previous value lets one function serve both to open and to close, whichever
  // render it was taken from.
  const toggle = () => setVisible((isVisible) => !isVisible)
  // The levels are logarithmic: 1000 litres against 100,000 give ln 1001 / ln 100,001, about 0.6,
  // and anything from 100,000 up stays at 1. Only the printed water is rounded, while its level
  // uses the exact amount.
  return (
    <ImageBackground source={BACKGROUND} resizeMode={isAndroid() ? 'cover' : 'repeat'} style={styles.block}>
      <View style={styles.header}>
        <Text accessibilityRole="header" weight="bold" color="white" size="medium" align="center">
          {t('impact.header')}
        </Text>
        <Pressable accessibilityLabel={t('informationModal.header')} hitSlop={metrics.halfSpacing} onPress={toggle}>
          <Image source={INFORMATION_WHITE} style={styles.information} />
        </Pressable>
      </View>
      <View style={styles.cards}>
        <ImpactGridItem
          isWhite
          icon={WATER}
          title={formatNumber(Math.round(water))}
          description={t('impact.water')}
          picture={WATER_RISE}
          level={levelOf(water, FULL.water)}
        />
        <ImpactGridItem
          isWhite
          wideIcon
          icon={ARTICLES}
          title={formatNumber(articles)}
          description={t('impact.articles')}
          picture={ARTICLES_RISE}
          level={levelOf(articles, FULL.articles)}
        />
      </View>
      <InformationModal visible={visible} toggle={toggle} />
    </ImageBackground>
  )
}

const {spacing, halfSpacing, oneAndAHalfSpacing} = metrics

const styles = StyleSheet.create({
  block: {paddingHorizontal: spacing, paddingVertical: oneAndAHalfSpacing, marginBottom: spacing},
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: halfSpacing,
    marginBottom: spacing,
  },
  information: {width: 24, height: 24},
  cards: {flexDirection: 'row', justifyContent: 'space-between'},
})
