/*
 * Draws the coloured banners that HeaderImage puts above the photos. Both exported banners only
 * choose texts, icon and colours, and leave the layout to one private component.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {Image, type ImageSourcePropType} from '@/ui/Image'
import {CLOCK, LUCKY_DIP_BAG} from '@/ui/images'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {expiringFaces} from '../ExpiringSoonLabel'

/**
 * Texts arrive translated and colours as plain values, so the layout knows nothing of the reason
 * for a banner.
 */
interface ListingBannerProps {
  title: string
  description: string
  icon: ImageSourcePropType
  /** Draws the picture in the colour of the text. */
  tinted?: boolean
  background: string
  color: string
}

/**
 * Both texts ignore the font scale set on the device, which keeps the banner's height from growing
 * at the expense of the photos below it.
 */
const ListingBanner = ({title, description, icon, tinted, background, color}: ListingBannerProps) => (
  <View style={[styles.banner, {backgroundColor: background}]}>
    <View style={styles.title}>
      <Text weight="bold" hexColor={color} maxFontSizeMultiplier={1}>
        {title}
      </Text>
      <Image source={icon} resizeMode="contain" tintColor={tinted ? color : undefined} style={styles.icon} />
    </View>
    <Text size="small" weight="medium" hexColor={color} maxFontSizeMultiplier={1}>
      {description}
    </Text>
  </View>
)

/** Says that a listing is about to end. Food asks to be rescued. */
export function ExpiringSoonBanner({isFood}: {isFood: boolean}) {
  const t = useTexts('components.expiringSoonBanner')
  // One key picks both words and colours: for food it is `rescueMe`, which reads `rescueMe.title`
  // and `rescueMe.description` and spreads the matching entry of `expiringFaces` as background and
  // text colour. A new face needs all of these.
  const face = isFood ? 'rescueMe' : 'expiringSoon'
  return (
    <ListingBanner
      title={t(`${face}.title`)}
      description={t(`${face}.description`)}
      icon={CLOCK}
      tinted
      {...expiringFaces[face]}
    />
  )
}

/** Says that the content of a listing is a surprise. */
export function LuckyDipBanner() {
  // Without `tinted` the bag keeps the colours of its picture, unlike the clock.
  const t = useTexts('components.luckyDipBanner')
  return (
    <ListingBanner
      title={t('title')}
      description={t('description')}
      icon={LUCKY_DIP_BAG}
      background={colors.system.alertForeground}
      color={colors.core.primary}
    />
  )
}

const styles = StyleSheet.create({
  banner: {paddingVertical: metrics.threeQuarterSpacing, paddingHorizontal: metrics.spacing},
  title: {flexDirection: 'row', alignItems: 'center', gap: metrics.halfSpacing},
  icon: {width: 16, height: 16},
})
