import { fireEvent, render, screen } from '@testing-library/react-native'
import { DailyTrendSwitch } from './DailyTrendSwitch'

jest.mock('@/platform/WebView', () => ({ WebView: () => null }))

test('temperatures that did not come are asked for again, not drawn as 0 ℃', async () => {
  const retry = jest.fn()
  await render(
    <DailyTrendSwitch
      irradiance={{
        request: { loading: false, error: undefined, data: { code: '00000', errorMsg: '', data: {} } },
        onRetry: jest.fn(),
      }}
      temperature={{ request: { loading: false, error: '系统繁忙', data: undefined }, onRetry: retry }}
    />,
  )
  expect(screen.queryByText('加载失败，点击重试')).toBeNull()
  await fireEvent.press(screen.getByText('温度'))
  await fireEvent.press(screen.getByText('加载失败，点击重试'))
  expect(retry).toHaveBeenCalledTimes(1)
})
