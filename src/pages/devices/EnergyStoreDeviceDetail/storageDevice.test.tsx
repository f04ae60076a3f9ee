import { fireEvent, render, screen } from '@testing-library/react-native'
import dayjs from 'dayjs'
import { StyleSheet } from 'react-native'
import type { BatteryCluster, BatteryPack } from '@/services/endpoints/storage.records'
import { strategyNames } from '@/utils/codes/device'
import { DEVICE_STATUS_COLOR_ENUM } from '@/utils/codes/status'
import { barLabel, barPeriod } from './barPeriod'
import { BatteryView } from './battery/BatteryView'
import { AssistCards } from './monitor/AssistCards'

const { RED, GREEN, GREY } = DEVICE_STATUS_COLOR_ENUM

test.each([
  [['DemandEnable', 'ECOModeEnable'], '需量模式,峰谷套利模式'],
  ['SelfSupplyEnabled', '自发自用模式'],
  [['DemandEnable', 'New'], '需量模式,'],
  ['New', '--'],
  [[], '--'],
  [undefined, '--'],
])('a cabinet set to %p works by %s', (workMode, names) => {
  expect(strategyNames(workMode)).toBe(names)
})

test.each([
  ['date', '2024/03/08', '2024/03/15', 'day', '03-09'],
  ['month', '2023/08', '2024/03', 'month', '03月'],
  ['year', '2020', '2024', 'year', '2024年'],
] as const)('bars by %s run from %s to %s', (kind, startTime, endTime, timeType, label) => {
  expect(barPeriod(kind, dayjs('2024-03-15'))).toEqual({ startTime, endTime, timeType })
  expect(barLabel(kind, '2024-03-09 00:00:00')).toBe(label)
})

const antiFire = { storeBmsSmokeStatus: true, cellPackAntiFires: [{ status: 0 }, { status: 1 }, {}] }

test.each([
  ['a working cabinet', true, antiFire, ['正常', '告警'], [GREEN, RED, GREEN]],
  ['a cabinet that stands', false, antiFire, ['--', '--'], [GREY, GREY, GREY]],
  ['a cabinet that has not answered yet', true, undefined, ['--', '--', '--'], []],
])('the fire protection of %s', async (_which, isWorking, answer, flags, packs) => {
  await render(<AssistCards systems={answer && { antiFire: answer }} isWorking={isWorking} />)
  expect(screen.getAllByText(/^(正常|告警|--)$/).map(({ props }) => props.children)).toEqual(flags)
  expect(screen.queryAllByText(/^\d#$/).map(({ props }) => StyleSheet.flatten(props.style).color)).toEqual(packs)
  expect(screen.queryByText('液冷')).toBeNull()
})

const pack = (number: number): BatteryPack => ({ number, soc: 85.5, storeCellList: [{ number: 7, voltage: 3.281 }] })
const cluster = (name: string, packs: number): BatteryCluster => ({
  name,
  storePackList: Array.from({ length: packs }, (_, index) => pack(index + 11)),
})

test('a battery in stacks shows the chosen one, or none', async () => {
  const stacks = ['甲', '乙'].map((name) => ({ id: name, name, storeBmsList: [cluster(`${name}簇`, 1)] }))
  await render(<BatteryView detailData={{ type: 1, storeStackList: stacks }} />)
  const choose = async (shown: string, wanted: string) => {
    await fireEvent.press(screen.getByText(shown))
    await fireEvent.press(screen.getByRole('option', { name: wanted }))
  }
  expect(screen.getByText('甲簇')).toBeTruthy()
  expect(screen.getByText('86%')).toBeTruthy()
  await choose('甲', '乙')
  expect([screen.queryByText('甲簇'), screen.getByText('乙簇')]).toEqual([null, expect.anything()])
  await choose('乙', '乙')
  expect(screen.queryByText(/簇/)).toBeNull()
  expect(screen.getAllByText('请选择电池堆').length).toBeGreaterThan(0)
})

test('without stacks each cluster shows seven packs until it is unfolded; a pack opens with its cells', async () => {
  await render(<BatteryView detailData={{ type: 2, storeBmsList: [cluster('大簇', 8), cluster('小簇', 7)] }} />)
  expect(screen.getAllByText('85.50%')).toHaveLength(14)
  await fireEvent.press(screen.getByLabelText('展开电池包'))
  expect(screen.getAllByText('85.50%')).toHaveLength(15)
  await fireEvent.press(screen.getByLabelText('8#电池包'))
  expect(screen.getByText('18#电池包')).toBeTruthy()
  await fireEvent.press(screen.getByText('确定'))
  expect(screen.queryByText('18#电池包')).toBeNull()
})
