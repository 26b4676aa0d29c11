/*
 * Reads a listing's value from the store and shows it as a formatted price, without asking for a
 * listing that is missing.
 */
import {StyleSheet, View} from 'react-native'
import {useSelector} from '@/core/store/hooks'
import {Text, type TextProps} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {readArticles} from '../state/article'
import {getPrice} from '../state/price'

interface PriceProps extends Pick<TextProps, 'color' | 'size' | 'weight'> {
  articleId: number
  noBackgroundStyles?: boolean
}

/** What a listing costs; nothing for one that is free. */
export function Price({articleId, color = 'white', size = 'small', weight, noBackgroundStyles}: PriceProps) {
  const value = useSelector((state) => readArticles(state, 'items', articleId, 'value'))
  const price = getPrice(value)
  // Leaving here, before the badge is drawn, avoids an empty pill on the picture.
  if (!price) return null
  // With noBackgroundStyles the style is false, which React Native ignores, so the text stands
  // bare.
  return (
    <View style={!noBackgroundStyles && styles.badge}>
      <Text color={color} size={size} weight={weight}>
        {price}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  badge: {
    paddingVertical: metrics.eighthSpacing,
    paddingHorizontal: metrics.halfSpacing,
    borderRadius: metrics.quarterSpacing,
    backgroundColor: metrics.colors.backdrop.normal,
  },
})
