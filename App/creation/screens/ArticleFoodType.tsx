/*
 * Offers two sources of food and tracks which one is chosen. The first leads on to the choice of a
 * collection, while the second puts the form on the default collection and opens it at once.
 */
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {DEFAULT_COLLECTION_ID} from '@/listing/state/article'
import {Subcategory} from '@/listing/state/kinds'
import {redirectToArticleChooseCollection} from '@/navigation/redirects/articles'
import {ICON_SECTION_FREE_FOOD, SHOPPING_BASKET_ICON} from '@/ui/images'
import {Layout} from '@/ui/Layout'
import {colors} from '@/ui/theme/colors'
import {IconWithTextBlocks} from '../components/IconWithTextBlocks'
import {setCollectionSlot} from '../state/collectionSlot'
import {openForm} from '../state/openForm'

/**
 * The union keeps the tracked values to these two spellings, so a mistyped one does not compile.
 */
const track = (type: 'Collection' | 'Personal') =>
  MixPanel.trackWithProperties(ANALYTICS_EVENTS.PK_SELECT_LISTING_TYPE, {type})

/** Asks Pantry Keepers whether the food comes from a business or from their own kitchen. */
export function ArticleFoodType() {
  const t = useTexts('scenes.foodListingType')
  const dispatch = useDispatch()
  return (
    <Layout.Scroll>
      <IconWithTextBlocks
        name={t('collection.name')}
        description={t('collection.description')}
        icon={SHOPPING_BASKET_ICON}
        iconSize={40}
        iconBackgroundColor={colors.tonal.darkLilac}
        onPress={() => {
          track('Collection')
          redirectToArticleChooseCollection()
        }}
      />
      <IconWithTextBlocks
        name={t('personal.name')}
        description={t('personal.description')}
        icon={ICON_SECTION_FREE_FOOD}
        iconSize={40}
        onPress={() => {
          track('Personal')
          // Comes before the form opens, so that it starts on the default collection. Without this
          // step, a collection picked earlier could still be on it.
          dispatch(setCollectionSlot(DEFAULT_COLLECTION_ID))
          dispatch(openForm(Subcategory.FREE_FOOD))
        }}
      />
    </Layout.Scroll>
  )
}
