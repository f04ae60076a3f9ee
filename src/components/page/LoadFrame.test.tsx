import { fireEvent, render, screen } from '@testing-library/react-native'
import { LoadFrame } from './LoadFrame'

test('one tap asks again for all that could not be loaded, and once for what several frames show', async () => {
  const [device, curve, alarms] = [jest.fn(), jest.fn(), jest.fn()]
  const lost = { loading: false, error: '网络异常' }
  await render(
    <>
      <LoadFrame request={lost} onRetry={device} />
      <LoadFrame request={lost} onRetry={device} />
      <LoadFrame request={lost} onRetry={curve} />
      <LoadFrame request={{ ...lost, data: [] }} onRetry={alarms} />
    </>,
  )
  const [retry] = screen.getAllByText('加载失败，点击重试')
  if (retry) await fireEvent.press(retry)
  expect([device, curve, alarms].map((load) => load.mock.calls.length)).toEqual([1, 1, 0])
})
