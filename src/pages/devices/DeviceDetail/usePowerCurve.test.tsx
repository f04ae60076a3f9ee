import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { act, renderHook } from '@testing-library/react-native'
import dayjs from 'dayjs'
import { clients } from '@/services/clients'
import { usePowerCurve } from './usePowerCurve'

const DAY = 24 * 60

test('without a curve of the first day the present one is shown, also to who comes back to the page', async () => {
  const send = jest.spyOn(clients['3.0'], 'send').mockRejectedValue('无数据')
  const detail = { data: { code: '00000', errorMsg: '', data: { faultDuration: 2 * DAY } }, loading: false } as never
  for (const isFocused of [true, false]) {
    const tell = jest.fn()
    const navigation = { isFocused: () => isFocused } as NavigationProp<ParamListBase>
    const { result } = await renderHook(() => usePowerCurve('SN1', detail, tell), {
      wrapper: ({ children }) => <NavigationContext value={navigation}>{children}</NavigationContext>,
    })
    await act(async () => {})
    expect(send.mock.calls.at(-2)?.[1]).toMatchObject({ date: dayjs().subtract(2, 'day').format('YYYY-MM-DD') })
    expect(result.current.day).toBe(dayjs().format('YYYY-MM-DD'))
    expect(tell).toHaveBeenCalledTimes(isFocused ? 1 : 0)
  }
})
