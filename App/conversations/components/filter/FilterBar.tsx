/*
 * Renders a sideways scrolling bar with a chip that opens the filters, followed by a thumbnail for
 * each listing id in the conversations state. A press on a thumbnail writes its id to the current
 * parameters and then loads the conversations again, so the effect is immediate, unlike a choice
 * in `FilterModal`. The bar loads no ids itself: it draws what `filters.articles` holds, the same
 * list that the modal shows.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {ArticleImage} from '@/listing/components/ArticleImage'
import {readArticles} from '@/listing/state/article'
import {Chip} from '@/ui/Chip'
import {Image} from '@/ui/Image'
import {FILTER} from '@/ui/images'
import {Layout} from '@/ui/Layout'
import {Pressable} from '@/ui/Pressable'
import {SideScroll} from '@/ui/SideScroll'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {readConversations} from '../../state/conversations'
import {fetchConversations} from '../../state/fetchConversations'
import {setArticle} from '../../state/filters'

const log = logger('app:components:conversations:filter-bar')

/** A press leaves only the conversations about this listing. */
function ArticleFilter({id, last}: {id: number; last: boolean}) {
  const dispatch = useDispatch()
  const title = useSelector((state) => readArticles(state, 'items', id, 'title'))
  // The comparison sits inside the selector, so the component subscribes to a boolean and not to
  // the id. When the filter moves from listing 5 to listing 8, this selector changes its result
  // for those two thumbnails and for no other.
  const isActive = useSelector((state) => readConversations(state, 'parameters', 'current', 'articleId') === id)
  const choose = () => {
    // The id goes into the store first, as the fetch gets no argument that would name the listing.
    // A failed fetch is logged without a message to the user, and the choice is not taken back.
    dispatch(setArticle(id))
    dispatch(fetchConversations()).catch((failure: unknown) => log('Failed to filter by a listing', failure))
  }
  return (
    <Pressable
      accessibilityLabel={title}
      aria-pressed={isActive}
      onPress={choose}
      style={[styles.thumbnail, isActive && styles.active, last && styles.last]}
    >
      <ArticleImage id={id} small />
    </Pressable>
  )
}

/** Above the inbox: opens the filters, and offers every listing there is a conversation about. */
export function FilterBar({openFilters}: {openFilters: () => void}) {
  const t = useTexts('components.conversations.filterModal')
  // An empty list is fine: the chip then stands alone. The position in this list also decides
  // which thumbnail gets the wider margin at the end.
  const articleIds = useSelector((state) => readConversations(state, 'filters', 'articles'))
  return (
    <View style={styles.bar}>
      <Layout.MaxWidth>
        <SideScroll>
          <Chip
            icon={<Image source={FILTER} resizeMode="contain" style={styles.icon} />}
            accessibilityLabel={t('accessibilityLabel')}
            onPress={openFilters}
            style={styles.filter}
          />
          {articleIds.map((id, index) => (
            <ArticleFilter key={`article-filter-${id}`} id={id} last={index === articleIds.length - 1} />
          ))}
        </SideScroll>
      </Layout.MaxWidth>
    </View>
  )
}

const {spacing, halfSpacing, borderRadius} = metrics
/**
 * Serves as both border width and padding of a thumbnail. The border is there in transparent even
 * when the listing is not chosen, so choosing one changes a colour and shifts nothing. The margin
 * is reduced by the same amount: with a `halfSpacing` of 8 it would be 6, and the invisible border
 * of 2 makes up the rest.
 */
const RING = 2

const styles = StyleSheet.create({
  bar: {
    paddingVertical: halfSpacing,
    borderBottomWidth: 1,
    borderBottomColor: metrics.colors.lighterGrey,
    backgroundColor: metrics.colors.white,
  },
  filter: {alignSelf: 'center', marginLeft: spacing, marginRight: halfSpacing, paddingHorizontal: halfSpacing},
  icon: {width: 32, height: 32},
  thumbnail: {
    alignSelf: 'center',
    marginRight: halfSpacing - RING,
    padding: RING,
    borderWidth: RING,
    borderColor: metrics.colors.transparent,
    borderRadius: borderRadius.normal,
  },
  active: {borderColor: colors.core.primary},
  last: {marginRight: spacing},
})
