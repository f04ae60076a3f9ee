import type { MpptInfo, SingleSeriesData } from '@/services/endpoints/devices.records'
import { groups } from '@/services/endpoints/groups'
import { codes, failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { timeText } from '../../world/clock'
import { deviceStatus } from '../../world/condition'
import { findDevice } from '../../world/devices'

const { series } = groups['3.0']

/** V at an input while its strings give anything. */
const VOLTAGE = 628

/** No inverter takes more strings. */
const MOST = 100

export function inverterIn({ systems, text }: Call) {
  const inverter = findDevice(systems, text('inverterId'))
  if (inverter?.type !== 'Inverter') throw failure(codes.refused, '逆变器不存在')
  return inverter
}

serve(series.data, (call) => {
  const { strings, condition, clock } = call.world
  const inverter = inverterIn(call)
  const isOffline = condition.deviceStatus()(inverter).communicateStatus === deviceStatus.offline
  const weak = strings.weakIn(inverter)
  const mppts = strings.of(inverter).map((mppt) => {
    const singleSeriesDatas = mppt.strings.map(({ number, isOn }): SingleSeriesData => {
      const [current = 0] = strings.currents(inverter, number, [clock.now()])
      return {
        number,
        enable: isOn,
        fallingApartFlag: isOn && weak.includes(number),
        current: round(current),
        isOffline,
      }
    })
    const current = singleSeriesDatas.reduce((sum, string) => sum + (string.current ?? 0), 0)
    return {
      mpptNo: mppt.number,
      current: round(current),
      voltage: current > 0 ? VOLTAGE - mppt.number : 0,
      currentIsOffline: isOffline,
      voltageIsOffline: isOffline,
      singleSeriesDatas,
    }
  })
  const all = mppts.flatMap(({ singleSeriesDatas }) => singleSeriesDatas)
  const count = (isCounted: (string: SingleSeriesData) => unknown) => all.filter(isCounted).length
  return {
    normalCount: count(({ enable, fallingApartFlag }) => enable && !fallingApartFlag),
    fallingApartCount: count(({ fallingApartFlag }) => fallingApartFlag),
    unconnectedCount: count(({ enable }) => !enable),
    inverterMPPTDataList: mppts,
  }
})

serve(series.logs, (call) => ({
  configurationLogInfos: call.world.strings.log(inverterIn(call)).map(({ at, by, on, off }) => ({
    updateTime: timeText(at),
    updater: by,
    switchOnNumbers: on,
    switchOffNumbers: off,
  })),
}))

serve(series.smartConfigurations, (call) => {
  inverterIn(call)
  const count = call.number('seriesCount')
  if (!(count <= MOST)) throw failure(codes.refused, '组串数超出范围')
  const proposed = call.world.strings.connected(count)
  return { smartConfigureSeriesInfos: proposed.map(({ number, isOn }) => ({ number, switchFlag: isOn })) }
})

serve(series.configurations, (call) => {
  const mppts = call.list('mpptInfoList') as MpptInfo[]
  call.world.strings.configure(
    inverterIn(call),
    mppts.map(({ mpptNo, seriesEnableInfoList }) => ({
      number: mpptNo,
      strings: seriesEnableInfoList.map(({ number, switchFlag }) => ({ number, isOn: switchFlag })),
    })),
    call.account,
  )
})
