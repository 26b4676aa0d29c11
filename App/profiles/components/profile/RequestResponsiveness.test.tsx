/*
 * Stores one user per case, renders the component and compares the lines it shows, for figures
 * given as numbers, as texts, as null or not at all.
 */
import {screen} from '@testing-library/react-native'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {renderApp} from '@/core/testing/renderApp'
import {RequestResponsiveness} from './RequestResponsiveness'

const NONE = 'Responsiveness data not yet available'

// A rate of 0.875 is 87.5 per cent and rounds to 88. A rate of 0 is a figure too and must not read
// as missing.
test.each([
  [{'response-rate': '0.875', 'response-time': 43_200}, ['Replies to 88% of requests', 'Typically replies in 1 day']],
  [{'response-rate': 0, 'response-time': null}, ['Replies to 0% of requests']],
  [{'response-time': '20'}, ['Typically replies in 0 minutes']],
  [{'response-rate': null, 'response-time': null}, [NONE]],
  [undefined, [NONE]],
])('%j reads %j', async (statistics, lines) => {
  // The cases share one store and the same user 7, so what the case before has left is cleared
  // first.
  store.dispatch({type: ACTION_TYPES.CLEAN_CACHED_DATA})
  store.dispatch({type: ACTION_TYPES.USERS_LIST_FETCH_SUCCESS, payload: [{id: 7, statistics}]})
  await renderApp(<RequestResponsiveness userId={7} padded={false} />)
  for (const line of lines) expect(screen.getByText(line)).toBeOnTheScreen()
  // Counting all matching lines also catches one too many, such as the empty text beside a figure.
  expect(screen.queryAllByText(/repli|yet available/i)).toHaveLength(lines.length)
})
