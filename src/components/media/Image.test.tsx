import { fireEvent, render, screen } from '@testing-library/react-native'
import { Image } from './Image'

test('a placeholder lies over a picture until that has loaded, and the owner still learns where the picture is', async () => {
  const [onLoad, onLayout] = [jest.fn(), jest.fn()]
  await render(<Image testID="picture" source={1} defaultSource={2} onLoad={onLoad} onLayout={onLayout} />)
  const pictures = () => screen.getAllByTestId('picture').map(({ props }) => props.source)
  expect(pictures()).toEqual([1, 2])
  const [picture = screen.container] = screen.getAllByTestId('picture')
  await fireEvent.layout(picture, { width: 20, height: 20 })
  await fireEvent(picture, 'load')
  expect(pictures()).toEqual([1])
  expect([onLoad, onLayout].map((handler) => handler.mock.calls.length)).toEqual([1, 1])
})
