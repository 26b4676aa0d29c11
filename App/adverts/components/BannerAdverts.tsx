/*
 * Places adverts at three spots of the app: between listings, at the end of a listing and below
 * the inbox. The two single places ask useBanners with their own switch and unit, and render
 * nothing until it agrees. The row makes no such check itself and only chooses between two banner
 * formats, each with its own unit.
 */
import {StyleSheet} from 'react-native'
import {
  areArticleBannersEnabled,
  isConversationsBannerEnabled,
  showInlineAdaptiveBanners,
} from '@/core/config/featureFlags'
import {Banner} from '@/platform/adverts/Banner'
import {metrics} from '@/ui/theme/metrics'
import {useBanners} from '../state/consent'
import {
  getArticleBannerAdUnitId,
  getBrowseBannerAdUnitId,
  getBrowseInlineBannerAdUnitId,
  getConversationsBannerAdUnitId,
} from '../state/placements'

/**
 * The four units are looked up once, when the module loads, and not again at each render.
 */
const browseUnit = getBrowseBannerAdUnitId()
const browseInlineUnit = getBrowseInlineBannerAdUnitId()
const articleUnit = getArticleBannerAdUnitId()
const conversationsUnit = getConversationsBannerAdUnitId()

/** A row between the listings. Their list only has such rows while banners may show. */
export const AdBanner = () =>
  showInlineAdaptiveBanners() ? (
    <Banner unitId={browseInlineUnit} size="inlineAdaptive" style={styles.row} keepsPlace />
  ) : (
    <Banner unitId={browseUnit} size="large" style={styles.row} keepsPlace />
  )

/** Stands at the end of a listing's page. */
export const ArticleAdBanner = () =>
  useBanners(areArticleBannersEnabled(), articleUnit) && (
    <Banner unitId={articleUnit} size="mediumRectangle" style={styles.article} />
  )

/** Stands below the inbox. */
export const ConversationsAdBanner = () =>
  useBanners(isConversationsBannerEnabled(), conversationsUnit) && (
    <Banner unitId={conversationsUnit} size="anchoredAdaptive" />
  )

/**
 * Standing below the components is fine, because they read the styles only when they render, after
 * the whole module has run.
 */
const {spacing, oneAndAHalfSpacing, doubleSpacing} = metrics

/**
 * Height of the large banner. The row's minimum height adds its top and bottom padding to it,
 * since minHeight includes padding, so the list does not jump when the advert arrives.
 */
const LARGE_BANNER = 100

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    minHeight: LARGE_BANNER + spacing + oneAndAHalfSpacing,
    padding: spacing,
    paddingTop: oneAndAHalfSpacing,
  },
  article: {alignItems: 'center', padding: spacing, paddingBottom: doubleSpacing},
})
