import { fireEvent, render, screen } from '@testing-library/react-native'
import { Image } from './Image'

test('a placeholder lies over a picture until that has loaded, and the owner still learns where the picture is', () => {
  const [onLoad, onLayout] = [jest.fn(), jest.fn()]
  render(<Image testID="picture" source={1} defaultSource={2} onLoad={onLoad} onLayout={onLayout} />)
  const pictures = () => screen.getAllByTestId('picture').map(({ props }) => props.source)
  expect(pictures()).toEqual([1, 2])
  const [picture = screen.root] = screen.getAllByTestId('picture')
  fireEvent(picture, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 20, height: 20 } } })
  fireEvent(picture, 'load')
  expect(pictures()).toEqual([1])
  expect([onLoad, onLayout].map((handler) => handler.mock.calls.length)).toEqual([1, 1])
})
