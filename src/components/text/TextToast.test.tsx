import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet, Text, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { pressBackKey } from '@/components/dialog/modal/pressBackKey'
import { Toast } from '@/components/dialog/Toast'
import { useTextOverflow } from '@/platform/textOverflow'
import { AdjustText } from './AdjustText'
import { TextNumber } from './TextNumber'
import { TextNumberToast } from './TextNumberToast'

// As wide as the screen that sizes are drawn for.
jest.mock('@/platform/textOverflow', () => ({ useTextOverflow: jest.fn() }))
jest.mock('@/platform/screen', () => ({ screen: { width: 375, height: 812, pixelRatio: 2, statusBarHeight: 0 } }))

const tip = () => screen.queryByText('数据核验中，完成后数据将自动更新')

beforeEach(() => {
  jest.useFakeTimers()
})

test.each([
  ['a missing figure', '--', {}, true],
  ['a missing figure with its unit', ['--', 'kWh'], {}, true],
  ['a figure', 12.5, {}, false],
  ['a figure that is to be explained', 12.5, { openToast: true }, true],
  ['nothing', undefined, {}, false],
])('%s explains itself: %#', async (_, children, props, explains) => {
  await render(
    <View>
      <TextNumberToast {...props} testID="figure">
        {children}
      </TextNumberToast>
      <Toast />
    </View>,
  )
  await fireEvent.press(screen.getByTestId('figure'))
  expect(tip() !== null).toBe(explains)
})

test('a tip stays for its whole time, also when it is opened again', async () => {
  const openCard = jest.fn()
  await render(
    <Card title="发电量" onPress={openCard}>
      <TextNumberToast testID="figure">--</TextNumberToast>
      <Toast />
    </Card>,
  )
  await fireEvent.press(screen.getByTestId('figure'))
  await act(() => jest.advanceTimersByTime(1000))
  await pressBackKey()
  expect(tip()).toBeNull()
  await fireEvent.press(screen.getByTestId('figure'))
  await act(() => jest.advanceTimersByTime(1400))
  expect(tip()).not.toBeNull()
  await act(() => jest.advanceTimersByTime(100))
  expect(tip()).toBeNull()
  expect(openCard).not.toHaveBeenCalled()
})

test('a text shrinks where the system leaves that to the app, but not beyond reading', async () => {
  const { rerender } = await render(<AdjustText testID="text">123456</AdjustText>)
  const size = () => StyleSheet.flatten(screen.getByTestId('text').props.style).fontSize
  const overflow = () => act(() => jest.mocked(useTextOverflow).mock.lastCall?.[1]())
  await overflow()
  await overflow()
  expect(size()).toBe(19)
  for (let times = 0; times < 40; times++) await overflow()
  expect(size()).toBe(8)
  await rerender(<AdjustText testID="text">12</AdjustText>)
  expect(size()).toBe(20)
})

test('a figure keeps the line height of its owner and has none of its own', async () => {
  await render(
    <Text>
      <TextNumber testID="free">1</TextNumber>
      <TextNumber testID="given" style={{ lineHeight: 30 }}>
        1
      </TextNumber>
    </Text>,
  )
  expect(screen.getByTestId('free').props.style).toMatchObject({ fontSize: 14, lineHeight: undefined })
  expect(screen.getByTestId('given').props.style).toMatchObject({ fontSize: 14, lineHeight: 30 })
})
