import type {ComponentProps} from 'react'
import {useWindowDimensions} from 'react-native'
import {isWeb} from '@/platform/checks'
import {FlatList} from '@/ui/List'
import {metrics} from '@/ui/theme/metrics'

/** In browsers two cards share a row, unless the window is as narrow as a phone. */
const useColumns = () => (useWindowDimensions().width >= metrics.widescreen.minWidth && isWeb() ? 2 : 1)

// Rows that are no listings may share a number, so their place tells them apart.
const keyOf = (id: number, index: number) => (id > 0 ? String(id) : `${id} at ${index}`)

/** The list of listing cards, by their ids. */
export function RecyclerListView(props: Omit<ComponentProps<typeof FlatList<number>>, 'numColumns'>) {
  const columns = useColumns()
  // The platform's list cannot change its columns.
  return <FlatList key={columns} numColumns={columns} keyExtractor={keyOf} padded web {...props} />
}
