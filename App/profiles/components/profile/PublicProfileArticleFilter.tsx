/*
 * Hands the shared filter bar the choices from articleFilters with translated labels, together
 * with the analytics event and origin of this page. The selected value and its change handler come
 * from the parent and pass through unchanged, so no selection is kept here.
 */
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {origin} from '@/analytics/vocabulary'
import {useTexts} from '@/core/i18n/t'
import {FilterBar} from '@/discovery/components/search/FilterBar'
import {filters} from '../../state/articleFilters'

interface PublicProfileArticleFilterProps {
  sceneView: string
  onChange: (sceneView: string) => void
}

/** What somebody's listings can be narrowed down to. */
export function PublicProfileArticleFilter(props: PublicProfileArticleFilterProps) {
  const t = useTexts('components.search.filter')
  return (
    <FilterBar
      {...props}
      filterOptions={filters.map(({value, name}) => ({value, label: t(name)}))}
      event={ANALYTICS_EVENTS.SELECT_SECTION_CATEGORY}
      eventParams={{origin: origin.PUBLIC_PROFILE}}
    />
  )
}
