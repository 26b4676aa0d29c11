/*
 * Offers food or another product and opens the form that goes with the choice. Food goes through
 * `openFoodForm`, anything else straight to `openForm` with its kind. On arrival the screen also
 * takes its heading from the route and starts to load the collections.
 */
import {useNavigation} from '@react-navigation/native'
import {useLayoutEffect} from 'react'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch} from '@/core/store/hooks'
import {ArticleCategory, Subcategory} from '@/listing/state/kinds'
import {useParams} from '@/navigation/routeParams'
import {ICON_SECTION_FREE_FOOD, ICON_SECTION_FREE_PRODUCT} from '@/ui/images'
import {Layout} from '@/ui/Layout'
import {useEffectOnce} from '@/ui/useEffectOnce'
import {IconWithTextBlocks} from '../components/IconWithTextBlocks'
import {fetchAssignableCollections} from '../state/fetchAssignableCollections'
import {openFoodForm} from '../state/openFoodForm'
import {openForm} from '../state/openForm'

const log = logger('app:scenes:article-create-type')

/** Food or something else: the first choice of whoever gives something away. */
export function ArticleCreateType() {
  const t = useTexts('scenes.articleCreateType')
  const dispatch = useDispatch()
  const navigation = useNavigation<{setParams: (params: {title: string}) => void}>()
  const {articleCategory} = useParams('ArticleCreateType')
  // A category other than FREE gets an empty heading.
  const title = articleCategory === ArticleCategory.FREE ? t('title.free') : ''
  useLayoutEffect(() => navigation.setParams({title}), [navigation, title])
  useEffectOnce(() => {
    // Nothing waits for this, so both choices can be pressed while it loads. A failure is logged
    // and goes no further; without the catch it would be an unhandled rejection.
    dispatch(fetchAssignableCollections()).catch(() => log('Failed to load the collections'))
  })
  return (
    <Layout.Scroll>
      <IconWithTextBlocks
        name={t('free.food.title')}
        description={t('free.food.subtitle')}
        icon={ICON_SECTION_FREE_FOOD}
        iconSize={40}
        onPress={() => dispatch(openFoodForm())}
      />
      <IconWithTextBlocks
        name={t('free.product.title')}
        description={t('free.product.subtitle')}
        icon={ICON_SECTION_FREE_PRODUCT}
        iconSize={40}
        onPress={() => dispatch(openForm(Subcategory.FREE_PRODUCT))}
      />
    </Layout.Scroll>
  )
}
