/*
 * Checks the stars and the hint beside them, from the choice of a picture up to a press that
 * reaches the service. Most cases put a user into the real store, render both components together
 * and read the screen, so they also cover the conversion between the service's ten-point ratings
 * and the five stars shown. The store is shared by the whole run, which is why a case that renders
 * first dispatches the user it needs.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'
import {Alert, View} from 'react-native'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {renderApp} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {images} from '@/ui/images'
import {pictureOf, UserRating} from './UserRating'
import {UserRatingInformation} from './UserRatingInformation'

const TOM = 7
const RATE = 'POST /api/v2/users/7/rate'

/**
 * Goes through the action of a fetched list, so the reducers shape the user just as they would a
 * real answer.
 */
const know = (rating: object, has_interacted = true, id = TOM) =>
  store.dispatch({
    type: ACTION_TYPES.USERS_LIST_FETCH_SUCCESS,
    payload: [{id, first_name: 'Tom', has_interacted, rating}],
  })

const show = (id = TOM) =>
  renderApp(
    <View>
      <UserRating userId={id} />
      <UserRatingInformation userId={id} />
    </View>,
  )

beforeEach(() => signIn({}))

// A star is full up to the score and half when the score ends inside it: for 3.5, star 4 is half
// because 3 < 3.5 < 4, and for 4.9 only star 5 is.
test.each([
  [3.5, 'FFFHE'],
  [3, 'FFFEE'],
  [0, 'EEEEE'],
  [4.9, 'FFFFH'],
])('%s stars are drawn as %s', (score, drawn) => {
  const letters = new Map([
    [images.STAR_FILLED, 'F'],
    [images.STAR_HALF_FILLED, 'H'],
    [images.STAR_EMPTY, 'E'],
  ])
  expect([1, 2, 3, 4, 5].map((star) => letters.get(pictureOf(star, score))).join('')).toBe(drawn)
})

const STRANGER = false
const SHARED = true
// Ratings here are out of ten, so by_user 2 reads as 1 star and 8 as 4 stars. An average of 0
// counts as no rating yet, and the user's own rating decides the hint even when the average is
// null.
test.each([
  [{rating: null, by_user: null}, STRANGER, /hasn’t been rated yet/],
  [{rating: 0, by_user: null}, SHARED, /You can change your rating at any time/],
  [{rating: 8, by_user: null}, SHARED, 'Tap to give Tom a rating.'],
  [{rating: null, by_user: 2}, SHARED, 'You gave 1 star to Tom. Tap to change.'],
  [{rating: 8, by_user: 8}, SHARED, 'You gave 4 stars to Tom. Tap to change.'],
])('for %j, shared with: %s, the hint reads %s', async (rating, hasShared, hint) => {
  know(rating, hasShared)
  await show()
  expect(screen.getByText(hint)).toBeOnTheScreen()
  expect(screen.queryAllByRole('button')).toHaveLength(hasShared ? 5 : 0)
})

test('nobody rates themselves, or is told about their own stars', async () => {
  // Id 1 is the signed-in account in this case, so has_interacted being true must not be enough to
  // offer the buttons.
  know({rating: null}, true, 1)
  await show(1)
  expect(screen.queryByRole('button')).toBeNull()
  expect(screen.queryByText(/rated/)).toBeNull()
})

test('a rating that fails leaves the stars as they were, and asks for nothing', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {})
  const service = fakeService({[RATE]: {status: 500}})
  know({rating: 8, number: 4, by_user: null})
  await show()
  await fireEvent.press(screen.getByRole('button', {name: 'Give 5 stars'}))
  // Exactly one alert means that only the failure was reported and the invitation to rate the app
  // did not follow.
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1))
  expect(screen.getByText('Tap to give Tom a rating.')).toBeOnTheScreen()

  service.answer(RATE, {body: {rating: 9, number: 5, by_user: 10}})
  await fireEvent.press(screen.getByRole('button', {name: 'Give 5 stars'}))
  await screen.findByText('You gave 5 stars to Tom. Tap to change.')
  expect(screen.getByText('4.5 (5 ratings)')).toBeOnTheScreen()
  // The failed attempt went to the same route, so the last request is the one to read; its 10
  // stands for the 5 stars pressed.
  expect(await service.sent(RATE).at(-1)?.json()).toEqual({rating: 10})
})
