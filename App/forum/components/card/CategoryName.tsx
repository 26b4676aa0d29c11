/*
 * Shows a category's name from the store and fetches the category if nobody has asked for it yet.
 * The text stays empty until the name arrives, and a failed load is only logged.
 */
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {NOT_LOADED} from '@/core/store/loadStatus'
import {Text, type TextProps} from '@/ui/Text'
import {useEffectOnce} from '@/ui/useEffectOnce'
import {fetchStoryCategory} from '../../state/fetchCategories'
import {readStories} from '../../state/stories'

const log = logger('app:components:category-name')

/** The name of a forum category, which is asked for when the store lacks it. */
export function CategoryName({id, size, weight}: {id: number} & Pick<TextProps, 'size' | 'weight'>) {
  const dispatch = useDispatch()
  const name = useSelector((state) => readStories(state, 'categories', id, 'name'))
  // A category without an entry in the store has no status, which counts as not loaded.
  const loadStatus = useSelector((state) => readStories(state, 'categories', id, 'loadStatus') ?? NOT_LOADED)
  useEffectOnce(() => {
    // Many cards can share a category; with any other status, this one sends no request of its
    // own.
    if (loadStatus !== NOT_LOADED) return
    dispatch(fetchStoryCategory(id)).catch((failure: unknown) => log('Failed to load the category', failure))
  })
  return (
    <Text size={size} weight={weight}>
      {name ?? ''}
    </Text>
  )
}
