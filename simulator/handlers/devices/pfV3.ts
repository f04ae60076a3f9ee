import type { PfNodeMonthDetail } from '@/services/endpoints/gates.records'
import { groups } from '@/services/endpoints/groups'
import type { PfMonthDetail } from '@/services/endpoints/monitoring.records'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { serve } from '../../http/routes'
import { type Span, spanAround } from '../../world/calendar'
import { dayOf, momentAt } from '../../world/clock'
import { type Gate, gatesOf, isRegulated, REQUIRED_POWER_FACTOR } from '../../world/gates'
import { siteAt } from '../../world/stations'

const { pfV3, stationMaintain } = groups['3.0']

/** The gates of a station, or of the one to which a system belongs, in a month. */
export function monthDetail(call: Call, id: string, month: string): PfMonthDetail {
  const station = siteAt(call.stations, id)?.station
  if (!station) throw failure('A0404', '电站不存在')
  const span = spanAround(dayOf(momentAt(`${month}-01 00:00:00`)), 'month')
  return {
    pfAdjustGridNodeBoList: gatesOf(station).map((gate) => {
      const verdict = verdictOn(gate, span, call)
      return {
        gridNodeId: gate.id,
        gridNodeName: gate.name,
        pfBefore: REQUIRED_POWER_FACTOR,
        powerFactor: verdict.pf,
        ...verdict,
      }
    }),
    pfEvaluation: REQUIRED_POWER_FACTOR,
  }
}

/** What is said about the power factor of a gate. */
export function verdictOn(gate: Gate, span: Span, { world }: Call): PfNodeMonthDetail {
  const reading = world.gates.read(gate, span)
  if (!reading) return { message: '关口电表数据缺失，暂无法分析' }
  const { powerFactor, isRisk } = reading
  return {
    pf: powerFactor,
    isRisk,
    message: isRisk ? '功率因数偏低，存在力调电费罚款风险' : '功率因数达标，无力调电费罚款风险',
    hoverMessage: isRegulated(gate.station) ? '逆变器正在参与功率因数改善' : undefined,
  }
}

serve(pfV3.detail, (call) => monthDetail(call, call.text('stationId'), call.text('monthTime')))
serve(stationMaintain.pfStationMonth, (call) => monthDetail(call, call.text('stationId'), call.text('month')))
