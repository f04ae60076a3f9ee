import { renderHook } from '@testing-library/react-native'
import { sumOfTasks } from '@/components/task/taskTiles'
import { clients } from '@/services/clients'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
import { countGroups } from './CareHome/deviceGroups'
import { YEAR_MONTH_DAY_ENUM } from './ChartCard/curves'
import { useCurves } from './ChartCard/useCurves'
import { countsOf } from './EntryCard/useCardsInfo'
import { rankItem } from './RankingCard/useRank'
import { convertSeconds, mergeStations } from './StationStatusCard/stationStatus'

test.each([
  [0, '--'],
  [59, '59秒'],
  [90, '1分30秒'],
  [3600, '1小时'],
  [86_430, '1天0小时0分30秒'],
  [90_061, '1天1小时1分1秒'],
  [Number.NaN, '--'],
])('trouble of %d seconds has lasted %s', (seconds, text) => {
  expect(convertSeconds(seconds)).toBe(text)
})

test('systems are told by station, and a station by id and name', () => {
  const system = (stationId: number, stationName: string, systemId: number) => ({
    stationId,
    stationName,
    systemId,
    systemName: `系统${systemId}`,
    faultContinueSeconds: 60,
    faultDevicesCount: 1,
    allDevicesCount: 8,
  })
  const groups = mergeStations([
    system(1, '东站', 1),
    system(2, '西站', 2),
    system(1, '东站', 3),
    system(1, '新东站', 4),
  ])
  expect(groups.map(({ stationName, stations }) => [stationName, stations.map(({ systemId }) => systemId)])).toEqual([
    ['东站', [1, 3]],
    ['西站', [2]],
    ['新东站', [4]],
  ])
})

const { DistributedPV, EssStation } = SYSTEM_TYPE_ENUM
test.each([
  [0.5, DistributedPV, true, '0.50', '度电收益(元/kWh)'],
  [3, DistributedPV, false, '3.00', '日均等效发电小时数(h)'],
  [null, EssStation, false, '--', '日均充放电循环次数(次)'],
] as const)('a ranked figure of %p (%s, by profit: %s) reads %s %s', (value, type, isProfit, income, incomeUnit) => {
  const entry = { stationId: 7, stationName: '东站', systemId: 9, systemName: '屋顶光伏', value }
  expect(rankItem(entry, type, isProfit)).toMatchObject({ stationId: '7', systemId: '9', income, incomeUnit, isProfit })
})

test('a tile without an answer has no count, one with 0 has', () => {
  const applicationCards = [{ applicationCode: 'SettlementStats', data: { bill: { pendingPaymentCount: 0 } } }]
  expect(countsOf(['OMStats', 'SettlementStats'], { applicationCards })).toEqual({ SettlementStats: 0 })
  expect(countsOf(['OMStats'], null)).toEqual({})
})

test('devices in a status without a tile count among the others', () => {
  const counts = (...summary: [status: number, totalCount: number][]) =>
    countGroups(summary.map(([status, totalCount]) => ({ status, totalCount }))).map(({ count }) => count)
  expect(counts()).toEqual([0, 0, 0, 0])
  expect(counts([1001, 2], [1005, 3])).toEqual([0, 0, 0, 5])
  expect(counts([1011, 4], [1000, 7], [1002, 1], [1003, 1], [1000, 9])).toEqual([9, 1, 4, 1])
})

test('overdue tasks add to the others, and an unknown count is no 0', () => {
  const counts = ['overdueNotReceivedNum', 'pendingNum'] as const
  expect(sumOfTasks({ overdueNotReceivedNum: 2, pendingNum: 3 }, counts)).toBe(5)
  expect(sumOfTasks({ pendingNum: 3 }, counts)).toBe(3)
  expect(sumOfTasks({ completedNum: 3 }, counts)).toBe('--')
})

test('the curves can be asked for again when only the share beside them has not come', async () => {
  jest.spyOn(clients['3.0'], 'send').mockImplementation(async (_endpoint, params) => {
    if (params && 'dateType' in params && params.dateType === 'total') throw '网络异常'
    return { code: '00000', data: {} } as never
  })
  const { result } = await renderHook(() => useCurves(SYSTEM_TYPE_ENUM.DistributedPV, YEAR_MONTH_DAY_ENUM.day))
  expect(result.current.request).toEqual({ data: undefined, loading: false, error: '网络异常' })
})
