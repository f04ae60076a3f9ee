import { render, screen } from '@testing-library/react-native'
import { Text } from './Text'

jest.mock('@/platform/screen', () => ({ screen: { width: 360, height: 780, pixelRatio: 3, statusBarHeight: 24 } }))

test('a text is drawn once at the size that fits the screen, whatever the system’s font setting', async () => {
  await render(
    <Text
      style={[
        { fontSize: 12, fontFamily: 'DIN' },
        { fontSize: 16, lineHeight: 24 },
      ]}
    >
      发电
    </Text>,
  )
  expect(screen.getByText('发电').props).toMatchObject({
    allowFontScaling: false,
    style: { fontSize: 46 / 3, lineHeight: 69 / 3, fontFamily: 'DIN' },
  })
})

test('a size of 0 is no size', async () => {
  await render(<Text style={{ fontSize: 0, color: 'red' }}>用电</Text>)
  expect(screen.getByText('用电')).toHaveProp('style', { color: 'red' })
})
