/*
 * Runs a card against a faked service, from the first request for its conversation to the archived
 * state. The steps depend on each other: the card must have loaded before it can be found by its
 * title and archived.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {GestureHandlerRootView as Gestures} from 'react-native-gesture-handler'
import {fakeService} from '@/core/testing/fakeService'
import {renderApp} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {ConversationCard} from './ConversationCard'

const ARCHIVE = 'PUT /api/v2/conversations/7/archive'

test('a card loads its conversation, and archives it once', async () => {
  signIn({id: 1})
  const message = {id: 9, user_id: 5, body: 'See you at six', created_at: '2030-01-01T10:00:00Z'}
  const service = fakeService({
    'GET /api/v2/conversations/7': {body: {id: 7, title: 'Street party', participants: [], last_message: message}},
    [ARCHIVE]: {body: {}},
  })
  renderApp(
    <Gestures>
      <ConversationCard id={7} />
    </Gestures>,
  )
  await screen.findByText('See you at six')
  const archive = () => fireEvent(screen.getByRole('button', {name: /Street party/}), 'accessibilityAction')
  // Called twice without waiting, as a double press would be. The second call comes while the
  // first request is under way and must not send another.
  archive()
  archive()
  await screen.findByText('Archived')
  expect(service.sent(ARCHIVE)).toHaveLength(1)
  // The button's label has turned round along with the conversation.
  screen.getByRole('button', {name: 'Restore'})
})
