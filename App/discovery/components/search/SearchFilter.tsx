/*
 * Connects the filter bar to the store: the stored preference marks the active chip, and a press
 * dispatches a search that names only the section.
 */
import {useDispatch, useSelector} from '@/core/store/hooks'
import {selectPreferences} from '@/core/store/preferences'
import {search} from '../../state/searchActions'
import {FilterBar} from './FilterBar'

/** Repeats the last search in another section. */
export function SearchFilter() {
  const dispatch = useDispatch()
  const {activeSceneView} = useSelector(selectPreferences).search
  return <FilterBar sceneView={activeSceneView} onChange={(sceneView) => dispatch(search({sceneView}))} />
}
