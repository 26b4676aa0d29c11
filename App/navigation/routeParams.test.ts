import {NavigationRouteContext} from '@react-navigation/native'
import {renderHook} from '@testing-library/react-native'
import {createElement, type ReactNode} from 'react'
import {redirect} from './redirects/redirect'
import {useParams} from './routeParams'

const paramsOf = (params?: object) =>
  renderHook(() => useParams('ReadStatus'), {
    // `useRoute` reads this context, so no navigator is needed.
    wrapper: ({children}: {children: ReactNode}) =>
      createElement(NavigationRouteContext.Provider, {value: {key: 'r', name: 'ReadStatus', params}}, children),
  }).result.current

test('ids are numbers, whether they come from an address or from another screen', () => {
  // Begins with digits, but `title` is no id name, so it must stay a text.
  const title = '12 apples'
  expect(paramsOf({conversationId: '7', messageId: 8, title})).toEqual({conversationId: 7, messageId: 8, title})
  expect(paramsOf()).toEqual({})
})

test('a wrong parameter or route does not compile', () => {
  // A text passes for `conversationId`, because `Given` lets every id be a string too.
  redirect('ReadStatus', {conversationId: '7', messageId: 8})
  // @ts-expect-error One is missing.
  redirect('ReadStatus', {conversationId: '7'})
  // @ts-expect-error They are all missing.
  redirect('ReadStatus')
  // @ts-expect-error It takes nothing.
  redirect('Landing', {id: 1})
  // @ts-expect-error There is no such route.
  redirect('Landings')
})
