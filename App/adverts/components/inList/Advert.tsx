import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {ArticleCategory} from '@/listing/state/kinds'
import {cardOutline} from '@/ui/Card'
import {Image} from '@/ui/Image'
import {ROUND_CLOSE, ROUND_CLOSE_BLACK} from '@/ui/images'
import {Layout} from '@/ui/Layout'
import {Pressable} from '@/ui/Pressable'
import {type ColorName, metrics, namedColor} from '@/ui/theme/metrics'
import {readableOn} from '@/ui/theme/readableOn'
import {hideArticleAdverts} from '../../state/hideArticleAdverts'

interface HideButtonProps {
  /** Whose adverts it takes away. */
  articleCategory?: ArticleCategory
  blackClose?: boolean
  /** Draws the button in white. */
  isOnDark?: boolean
}

export function HideButton({articleCategory = ArticleCategory.FREE, blackClose, isOnDark}: HideButtonProps) {
  const t = useTexts('components.articleAdverts')
  const dispatch = useDispatch()
  return (
    <Pressable
      accessibilityLabel={t('hide')}
      onPress={() => dispatch(hideArticleAdverts(articleCategory))}
      style={styles.hide}
    >
      <Image
        source={blackClose ? ROUND_CLOSE_BLACK : ROUND_CLOSE}
        tintColor={isOnDark ? metrics.colors.white : undefined}
        style={styles.cross}
      />
    </Pressable>
  )
}

interface AdvertProps extends Omit<HideButtonProps, 'isOnDark'> {
  /** What a press anywhere on the card does; without it only the buttons inside do anything. */
  onPress?: () => void
  /** Whether the card dims while it is pressed. */
  triggerOpacity?: boolean
  backgroundColor?: ColorName
  /** Wins over `backgroundColor`. */
  backgroundColorHex?: string
  hideClose?: boolean
  /** Whose words are the card's name to screen readers, too. */
  children: ReactNode
}

/** The card that all adverts in lists share. */
export function Advert({onPress, backgroundColor = 'white', hideClose, children, ...props}: AdvertProps) {
  const {backgroundColorHex, triggerOpacity, ...hiding} = props
  const ground = backgroundColorHex || namedColor(backgroundColor)
  return (
    <Layout.MaxWidth style={styles.frame}>
      <View style={[styles.card, ground === metrics.colors.white && cardOutline, {backgroundColor: ground}]}>
        {onPress ? (
          <Pressable onPress={onPress} triggerOpacity={triggerOpacity} style={styles.content}>
            {children}
          </Pressable>
        ) : (
          <View style={styles.content}>{children}</View>
        )}
        {/* Beside the card's own button, not inside it: a press must not do both. */}
        {!hideClose && <HideButton {...hiding} isOnDark={readableOn(ground) === 'white'} />}
      </View>
    </Layout.MaxWidth>
  )
}

const {spacing, threeQuarterSpacing, shadow, borderRadius} = metrics

const styles = StyleSheet.create({
  // Like the listings below it, the card keeps a margin for its shadow.
  frame: {flexGrow: 1, paddingTop: spacing, paddingHorizontal: shadow.spacing},
  card: {flexGrow: 1, borderRadius: borderRadius.normal, ...shadow.default},
  content: {flexGrow: 1, justifyContent: 'center', padding: spacing, borderRadius: borderRadius.normal},
  // The room around the cross can be pressed, too.
  hide: {position: 'absolute', top: 0, right: 0, padding: threeQuarterSpacing},
  cross: {width: 18, height: 18},
})
