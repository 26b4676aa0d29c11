/*
 * Draws one translated call to action in the look its caller names, and passes each press to the
 * share callback without knowing what is shared.
 */
import {Pressable, StyleSheet} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {Button} from '@/ui/Button'
import {Image} from '@/ui/Image'
import {ARROW_RIGHT, SHARE} from '@/ui/images'
import {MenuItem} from '@/ui/MenuItem'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

/**
 * ArticleShare keys its analytics origins by the type made from these, so a new look does not
 * compile until it has an origin there.
 */
export const DISPLAY_LINK = 'link'
export const DISPLAY_BUTTON = 'button'
export const DISPLAY_MENU = 'menu'
export type DisplayType = typeof DISPLAY_LINK | typeof DISPLAY_BUTTON | typeof DISPLAY_MENU

interface ShareProps {
  type: DisplayType
  share: () => void
}

/** The invitation to share something, as a link, a button or a row of a menu. */
export function Share({type, share}: ShareProps) {
  const {t} = useTranslator()
  const label = t('components.share.callToAction')
  if (type === DISPLAY_BUTTON) {
    // The arrow goes to the left of the label, which is why it can use the link icon's right
    // margin.
    const arrow = <Image source={ARROW_RIGHT} resizeMode="contain" style={styles.icon} />
    return (
      <Button onPress={share} leftContent={arrow}>
        {label}
      </Button>
    )
  }
  if (type === DISPLAY_MENU) return <MenuItem icon="share" label={label} onPress={share} />
  // The link is what remains when the type is neither button nor menu.
  return (
    <Pressable accessibilityRole="button" onPress={share} style={styles.link}>
      <Image source={SHARE} resizeMode="contain" style={styles.icon} />
      <Text size="small" weight="medium" color="darkGrey">
        {label}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  link: {flexDirection: 'row', alignItems: 'center'},
  icon: {width: 22, height: 22, marginRight: metrics.halfSpacing},
})
