/*
 * Offers the categories in which the user may post as one group of radio tiles. The hook fetches
 * the subscriptions and reduces them to ids, while each tile looks up its own name and icon. The
 * choice and its error are kept in the story state, so an error set there appears below the grid.
 */
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {errorType} from '@/core/api/errors'
import {useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {InputError} from '@/ui/InputError'
import {chooseByArrows} from '@/ui/keyboard'
import {LoadFailure} from '@/ui/LoadFailure'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {fetchSubscriptions} from '../../state/fetchCategories'
import {readStories, SUBSCRIPTION} from '../../state/stories'
import {readStory} from '../../state/story'
import {StoryCategory} from './StoryCategory'

const log = logger('app:components:story-categories')

/** The categories in which the user may post; nothing until that is known. */
function usePostingCategories(hasError: boolean) {
  const dispatch = useDispatch()
  const subscriptions = useSelector((state) => readStories(state, 'subscriptions'))
  const [failure, setFailure] = useState<string>()
  // Clears the old failure first, so the message goes away while a retry runs. The braces keep the
  // promise from being returned, since an effect may return nothing but a cleanup function.
  const load = () => {
    setFailure(undefined)
    dispatch(fetchSubscriptions()).catch((reason: unknown) => {
      log('Failed to load the subscriptions', reason)
      setFailure(errorType(reason))
    })
  }
  // True when the post lacks a category and there is nothing to choose from. Turning true runs the
  // effect again, so the user need not press retry.
  const isMissed = hasError && !subscriptions
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each post, and again when it cannot do without.
  useEffect(load, [isMissed])
  // Undefined until the subscriptions are there, but an empty list when none of them lets the user
  // publish. If 4 is subscribed as PUBLISHER and 7 in another way, the result is [4].
  const ids = subscriptions?.filter(({status}) => status === SUBSCRIPTION.PUBLISHER).map(({categoryId}) => categoryId)
  // Once the ids are known, a failed reload is kept quiet, because the grid can still be used.
  return {ids, failure: ids ? undefined : failure, load}
}

/** What the post is about. */
export function StoryCategories() {
  const {t} = useTranslator()
  const error = useSelector((state) => readStory(state, 'categoryId', 'error'))
  // Without ids the group is drawn empty, and its header stays in place while they load.
  const {ids = [], failure, load} = usePostingCategories(Boolean(error))
  const header = t('components.storyCategories.header')
  return (
    <>
      <Text>{header}</Text>
      {failure ? <LoadFailure reason={failure} onRetry={load} /> : null}
      <View {...chooseByArrows} role="radiogroup" aria-label={header} style={styles.grid}>
        {ids.map((id, index) => (
          <StoryCategory key={`story-category-${id}`} id={id} index={index} />
        ))}
      </View>
      <InputError text={error ? t('global.error.story.category') : undefined} />
    </>
  )
}

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', marginTop: metrics.halfSpacing},
})
