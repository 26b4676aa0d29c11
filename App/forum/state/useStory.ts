import {useCallback, useState} from 'react'
import {CLIENT_ERROR, errorType} from '@/core/api/errors'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {useEffectOnce} from '@/ui/useEffectOnce'
import {fetchStory} from './fetchStory'
import {getStory} from './stories'

const log = logger('scenes:story-detail')

/** A post, which is asked for when the store lacks it. A newer version takes its place when it arrives. */
export function useStory(id: number) {
  const dispatch = useDispatch()
  const story = useSelector((state) => getStory(state, id))
  const [failure, setFailure] = useState<string>()
  const load = useCallback(() => {
    setFailure(undefined)
    dispatch(fetchStory(id)).catch((reason: unknown) => {
      log('Failed to load the story', reason)
      // A post that is gone gives way to the feed.
      if (errorType(reason) !== CLIENT_ERROR) setFailure(errorType(reason))
    })
  }, [dispatch, id])
  useEffectOnce(() => {
    if (!story) load()
  })
  return {story, failure: story ? undefined : failure, load}
}
