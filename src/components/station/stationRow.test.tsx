import { fireEvent, render, screen } from '@testing-library/react-native'
import { Toast } from '@/components/dialog/Toast'
import { StationRow } from './StationRow'

test('a missing figure explains itself, unless it opens the station like the rest of the row', async () => {
  const open = jest.fn()
  const figures = [{ label: '今日发电：', value: '--', unit: 'kWh' }]
  const hint = await render(<Toast />)
  const row = await render(<StationRow title="滨江一号" figures={figures} onPress={open} />)
  await fireEvent.press(screen.getByText('--'))
  expect(open).not.toHaveBeenCalled()
  expect(hint.getByText(/^数据核验中/)).toBeTruthy()

  await row.rerender(<StationRow title="滨江一号" figures={figures} explainsFigures={false} onPress={open} />)
  await fireEvent.press(screen.getByText('--'))
  expect(open).toHaveBeenCalledTimes(1)

  await row.rerender(<StationRow title="滨江一号" tags={['装机容量--W']} onPress={open} />)
  await fireEvent.press(screen.getByText('装机容量--W'))
  expect(open).toHaveBeenCalledTimes(1)
})
