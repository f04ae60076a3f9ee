import { fireEvent, render, screen } from '@testing-library/react-native'
import { Toast } from '@/components/dialog/Toast'
import { clients } from '@/services/clients'
import { DeviceAlarmCard } from './DeviceAlarmCard'

jest.mock('@/platform/WebView', () => ({ WebView: () => null }))

test('a device opens with a press, but not with one on its alarm or a faded figure', async () => {
  const open = jest.fn()
  const send = jest.spyOn(clients['3.0'], 'send').mockRejectedValue('网络异常')
  await render(
    <>
      <DeviceAlarmCard
        deviceInfo={{ name: '3#逆变器', sn: 'SG110', deviceId: '7' }}
        state={[{ value: 12.5, unit: 'kW', label: '有功功率', isOffline: true }, { label: '温度' }]}
        alarm={{ message: '组串电流偏低', extraInfo: { stringNumber: 0 }, warningTime: '2026-06-15 10:20:31' }}
        pressEvent={open}
      />
      <Toast />
    </>,
  )
  expect(send.mock.calls[0]?.[1]).toEqual({
    deviceId: '7',
    tags: 'i0',
    beginDateTime: '2026-06-15 00:00:00',
    endDateTime: '2026-06-15 23:59:59',
  })

  await fireEvent.press(screen.getByText('组串电流偏低'))
  await fireEvent.press(screen.getByText('12.5'))
  expect(screen.getByText('测点已离线，数据仅供参考')).toBeTruthy()
  expect(open).not.toHaveBeenCalled()
  await fireEvent.press(screen.getByText('3#逆变器'))
  await fireEvent.press(screen.getByText('-'))
  expect(open).toHaveBeenCalledTimes(2)
})
