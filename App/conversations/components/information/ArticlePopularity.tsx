/*
 * Draws three flames for a listing and lights as many as the popularity level that `getPopularity`
 * derives from its count of linked conversations.
 */
import {StyleSheet, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {readArticles} from '@/listing/state/article'
import {Image} from '@/ui/Image'
import {images} from '@/ui/images'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {getPopularity, POPULAR, SLIGHTLY_POPULAR, VERY_POPULAR} from './popularity'

/** A row of flames, of which more are lit the more people ask for a listing. */
export function ArticlePopularity({articleId}: {articleId: number}) {
  const {t} = useTranslator()
  // The level is worked out inside the selector, so a count going from 3 to 4 stays at level 2 and
  // causes no new render. Four conversations light the first two flames. A listing without a count
  // falls back to 0, and no flame is lit.
  const popularity = useSelector((state) =>
    getPopularity(readArticles(state, 'items', articleId, 'conversations')?.linked),
  )
  return (
    <View style={styles.row}>
      <Text size="small" color="grey">
        {t('components.article.popularity')}
      </Text>
      {[SLIGHTLY_POPULAR, POPULAR, VERY_POPULAR].map((level) => (
        <Image key={level} source={popularity >= level ? images.FLAME_RED : images.FLAME} style={styles.flame} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: metrics.quarterSpacing},
  flame: {width: 16, height: 16},
})
