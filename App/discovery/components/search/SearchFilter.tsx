import {useState} from 'react'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {selectPreferences} from '@/core/store/preferences'
import {getSearch} from '../../state/articleLists'
import {fetchArticles} from '../../state/fetchArticles'
import {FilterBar} from './FilterBar'

const log = logger('app:components:search:filter')

/** Repeats the last search in another section. */
export function SearchFilter() {
  const dispatch = useDispatch()
  const {terms} = useSelector(getSearch)
  const [sceneView, setSceneView] = useState(useSelector(selectPreferences).search.activeSceneView)
  const change = (chosen: string) => {
    setSceneView(chosen)
    dispatch(fetchArticles({sceneView: chosen, terms})).catch((failure: unknown) => log('Failed search', failure))
  }
  return <FilterBar sceneView={sceneView} onChange={change} />
}
