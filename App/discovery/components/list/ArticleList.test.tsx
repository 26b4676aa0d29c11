import {fireEvent, screen} from '@testing-library/react-native'
import {fakeService} from '@/core/testing/fakeService'
import {renderApp} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {ArticleList} from './ArticleList'

const SEARCH = 'GET /api/v2/articles/search'

test('pulling the list down brings what has been added since', async () => {
  signIn({notifications: {home: {latitude: 51.5, longitude: -0.1}}})
  const bread = {id: 1, title: 'Sourdough loaf', status: 'active'}
  const service = fakeService({[SEARCH]: {body: [bread]}})
  renderApp(<ArticleList />)
  await screen.findByText('Sourdough loaf')
  service.answer(SEARCH, {body: [{id: 2, title: 'Apple pie', status: 'active'}, bread]})
  fireEvent(screen.getByTestId('flatlist'), 'refresh')
  expect(await screen.findByText('Apple pie')).toBeOnTheScreen()
})
