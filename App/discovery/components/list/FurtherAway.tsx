/*
 * Holds the pieces that lead from the near listings to those further away: a button that opens
 * them, a heading where they begin and a button for their next page. The heading is a row of the
 * list, while the buttons belong to its footer, which shows one of them at most. What a press does
 * is up to the callbacks passed in.
 */
import {StyleSheet, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {Button} from '@/ui/Button'
import {Image} from '@/ui/Image'
import {LOCATION} from '@/ui/images'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

/** Where the listings further away begin. */
export function FurtherAwayText() {
  const {t} = useTranslator()
  return (
    <View style={[styles.container, styles.heading]}>
      <Image source={LOCATION} style={styles.icon} />
      <Text size="small" color="grey">
        {t('components.furtherAway.header')}
      </Text>
    </View>
  )
}

/**
 * Offered once the near list has no more pages and the further one is not open yet.
 */
export function FurtherAwayButton({viewFurtherArticles}: {viewFurtherArticles: () => void}) {
  const {t} = useTranslator()
  return (
    <Layout.MaxWidth mobile style={styles.container}>
      <Button onPress={viewFurtherArticles}>{t('components.furtherAway.button')}</Button>
    </Layout.MaxWidth>
  )
}

/**
 * Near pages load when the user reaches the end, but further ones only when this is pressed.
 */
export function LoadMoreButton({loadMore}: {loadMore: () => void}) {
  const {t} = useTranslator()
  return (
    <Layout.MaxWidth mobile style={styles.container}>
      <Button onPress={loadMore}>{t('components.furtherAwayArticles.loadMore')}</Button>
    </Layout.MaxWidth>
  )
}

/**
 * The heading and both buttons share the container, so a change to its padding moves all three.
 */
const styles = StyleSheet.create({
  // The list's own padding leaves room for the shadow of its cards.
  container: {
    paddingTop: metrics.doubleSpacing,
    paddingHorizontal: metrics.shadow.spacing,
    paddingBottom: metrics.spacing,
  },
  heading: {flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  icon: {width: 11, height: 14, marginRight: metrics.halfSpacing},
})
