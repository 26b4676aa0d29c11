/*
 * Looks a listing up by id, which is turned into text because the items have text keys.
 */
import type {RootState, Slice} from '@/core/store/types'

export const storedListing = (state: RootState, id: unknown) =>
  state.articles.getIn(['items', String(id)]) as Slice | undefined
