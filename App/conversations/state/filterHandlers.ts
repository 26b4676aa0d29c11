/*
 * Keeps the filters of the conversation list in the store, along with the choices offered for
 * them. Changing a filter fetches nothing: `fetchConversations` reads the current parameters when
 * it next asks for a first page.
 */
import type {List} from 'immutable'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Handlers, Slice} from '@/core/store/types'

const log = logger('app:redux:modules:conversations:filter')

const CURRENT = ['parameters', 'current']

/** Choices only grow, in the order in which they were first heard of. */
const addChoices = (state: Slice, kind: 'articles' | 'users', records: readonly {id?: unknown}[] | null) =>
  state.updateIn(['filters', kind], (known) =>
    (known as List<number>)
      .concat((records ?? []).map(({id}) => Number.parseInt(String(id), 10)))
      .toOrderedSet()
      .toList(),
  )

/** What the list is narrowed to, and what it can be narrowed to. */
export const filterHandlers: Handlers<Slice> = {
  // Flips whatever is stored and ignores the `active` of the payload.
  [ACTION_TYPES.CONVERSATION_FILTER_ARCHIVE_TOGGLE]: (state) =>
    state.updateIn([...CURRENT, 'archived'], (archived) => !archived),
  // A null payload takes the filter away, since the query leaves out an empty id.
  [ACTION_TYPES.CONVERSATION_FILTER_BY_USER]: (state, {payload}) => state.setIn([...CURRENT, 'userId'], payload),
  [ACTION_TYPES.CONVERSATION_FILTER_BY_ARTICLE]: (state, {payload}) => state.setIn([...CURRENT, 'articleId'], payload),
  [ACTION_TYPES.CONVERSATION_FILTER_ARTICLES](state, {payload}) {
    log('Handling articles filter results')
    // Ids already known keep their place: 3 and 5 followed by 5 and 8 give 3, 5, 8. A null payload
    // adds nothing.
    return addChoices(state, 'articles', payload)
  },
  [ACTION_TYPES.CONVERSATION_FILTER_USERS](state, {payload}) {
    log('Handling users filter results')
    return addChoices(state, 'users', payload)
  },
}
