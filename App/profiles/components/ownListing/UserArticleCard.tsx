/*
 * Draws a card from nothing but a listing's id. The title, the number of requests and the kind are
 * read from the store, and a listing that is not there yet is asked for. Picture, price and likes
 * are left to components that take the same id. The memo spares the card a redraw when its parent
 * renders with the same id, while changes in the store still arrive through the selectors.
 */
import {memo} from 'react'
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {ArticleImage} from '@/listing/components/ArticleImage'
import {ArticleLike} from '@/listing/components/ArticleLike'
import {Price} from '@/listing/components/Price'
import {getArticle, readArticles} from '@/listing/state/article'
import {isSell, isWanted} from '@/listing/state/kinds'
import {subcategoryFromArticle} from '@/listing/state/subcategory'
import {useFetchArticle} from '@/listing/state/useArticle'
import {Card, cardOutline} from '@/ui/Card'
import {Image} from '@/ui/Image'
import {PEOPLE} from '@/ui/images'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

/** One of the user's own listings: how it stands, and how many have asked for it. */
export const UserArticleCard = memo(function UserArticleCard({id}: {id: number}) {
  const t = useTexts('components.userArticleCard')
  // Reduced to a boolean, so this selector changes its answer when the listing comes or goes, not
  // with every change inside it.
  const isStored = useSelector((state) => getArticle(state, id) !== undefined)
  const title = useSelector((state) => readArticles(state, 'items', id, 'title'))
  // Undefined while the listing is not stored or has no conversations; the text below then counts
  // 0.
  const requests = useSelector((state) => readArticles(state, 'items', id, 'conversations')?.linked)
  // Rendering does not wait for the listing: until it is stored, the kind is worked out from
  // undefined.
  const kind = useSelector((state) => subcategoryFromArticle(getArticle(state, id)))
  // The hook is called on every render, as hooks must be, and the flag says whether there is
  // anything to fetch.
  useFetchArticle(id, !isStored)
  return (
    <Card flush>
      <View style={styles.row}>
        <View style={styles.picture}>
          <ArticleImage id={id} inCard pickupStatusVisible />
        </View>
        <View style={styles.content}>
          {isWanted(kind) && (
            <Text size="xsmall" weight="medium" hexColor={colors.core.primary}>
              {t('wanted')}
            </Text>
          )}
          <Text size={isSell(kind) ? 'small' : 'normal'} weight="medium" numberOfLines={1}>
            {title}
          </Text>
          <Price articleId={id} color="dark" weight="bold" size="normal" noBackgroundStyles />
          <View style={styles.figures}>
            <ArticleLike id={id} size="small" />
            <View style={styles.requests}>
              <Image source={PEOPLE} resizeMode="contain" style={styles.people} />
              <Text size="xsmall" color="grey">
                {t('requests.pluralise', {count: requests ?? 0})}
              </Text>
            </View>
          </View>
        </View>
      </View>
    </Card>
  )
})

const {spacing, halfSpacing, quarterSpacing} = metrics

/**
 * The row has a fixed height, which is why the title is held to one line: a longer one would take
 * the room that the price and the figures need.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', height: 95, ...cardOutline},
  picture: {width: 100},
  content: {flex: 1, justifyContent: 'center', paddingHorizontal: spacing},
  figures: {flexDirection: 'row', alignItems: 'center', gap: halfSpacing},
  requests: {flexDirection: 'row', alignItems: 'center', gap: quarterSpacing},
  people: {width: 18, height: 18},
})
