/*
 * Walks through one round trip: swipe the gallery to its second photo, open it full-screen, swipe
 * there to the fourth and close. The gallery must then scroll to the fourth photo.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {ScrollView} from 'react-native'
import {ZoomableImage} from './ImageGallery'
import {Text} from './Text'

// Its gestures run on a thread that only phones have.
jest.mock('@/platform/imageViewer/ZoomablePicture', () => ({ZoomablePicture: () => null}))

const WIDTH = 750
const photos = ['a', 'b', 'c', 'd'].map((name) => ({uri: `https://pictures.test/${name}.jpg`}))
const draw = ({uri}: {uri: string}) => <Text>{uri}</Text>

/**
 * Places among the scroll views in tree order. The gallery draws its viewer before its pager, so
 * the first belongs to the viewer while it is open and the last to the gallery.
 */
const inViewer = 0
const inGallery = -1
const pager = (place: number) => screen.UNSAFE_getAllByType(ScrollView).at(place) as never
const swipeTo = (page: number, place: number) =>
  fireEvent.scroll(pager(place), {
    nativeEvent: {contentOffset: {x: page * WIDTH, y: 0}, layoutMeasurement: {width: WIDTH, height: 400}},
  })

test('the photo last seen full-screen is in front again after closing', async () => {
  const onOpen = jest.fn()
  const scrollTo = jest.spyOn(ScrollView.prototype as never, 'scrollTo')
  render(<ZoomableImage uris={photos} component={draw} onOpen={onOpen} />)
  swipeTo(1, inGallery)
  fireEvent.press(screen.getByLabelText('Picture 2 of 4, open full screen'))
  expect(onOpen).toHaveBeenCalledTimes(1)

  const close = await screen.findByLabelText('Close', {}, {timeout: 10_000})
  swipeTo(3, inViewer)
  fireEvent.press(close)
  expect(screen.queryByLabelText('Close')).toBeNull()
  // Page 3 counts from zero, so the offset is 3 * 750 = 2250.
  expect(scrollTo).toHaveBeenLastCalledWith({x: 3 * WIDTH, y: 0, animated: true})
})
