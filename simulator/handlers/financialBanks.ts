import { groups } from '@/services/endpoints/groups'
import type { Call } from '../http/call'
import { round } from '../http/figures'
import { serve } from '../http/routes'
import { spanAgo, untilNow } from '../world/calendar'
import type { LoanStage } from '../world/finance'
import { savingsOf } from '../world/savings'
import { capacityOf } from '../world/stations'

const { financialBanks, electricity, electrovalence } = groups['2.0']

serve(financialBanks.getPeriodInfo, (call) => {
  const { world } = call
  const loans = world.loansOf(call.account)
  const at = (...stages: LoanStage[]) => loans.filter(({ stage }) => stages.includes(stage))
  const onGrid = at('onGrid').map(({ station }) => station)
  const systems = onGrid.flatMap((station) => station.systems)
  const profit = world.energy.tag('profitTotalTenant', systems, spanAgo(world.clock, 'month', 1)) ?? 0
  return {
    toCredit: {
      totalNum: at('todo', 'reviewing', 'passed').length,
      todoNum: at('todo').length,
      crediting: at('reviewing').length,
      passedNum: at('passed').length,
    },
    buildingCount: { totalNum: at('building').length, buildingNum: at('building').length },
    upGridCount: {
      totalNum: onGrid.length,
      upGridNum: onGrid.length,
      lastMontGenerateProfit: round(profit),
      generateQualifiedNum: onGrid.length - world.assessment.behind(onGrid).length,
    },
    endCount: { totalNum: at('rejected').length, rejectNum: at('rejected').length },
  }
})

serve(financialBanks.getBankCount, ({ world, account, picture }) => {
  const granted = world.loansOf(account).filter(({ stage }) => ['passed', 'building', 'onGrid'].includes(stage))
  return {
    financeTotal: granted.reduce((sum, { amount }) => sum + amount, 0),
    projectNum: new Set(granted.map(({ station }) => station.owner)).size,
    financeBankInfo: { name: account.company },
    logoUrl: picture('bank-logo'),
  }
})

const systemsOf = ({ stations }: Call) => stations.flatMap(({ systems }) => systems)

serve(electricity.getElectrityInfo, (call) => {
  const { energy, clock } = call.world
  const generation = energy.read('generation', systemsOf(call), untilNow(clock))
  return {
    carbonDioxide: round(savingsOf(generation).carbonDioxide),
    powerCapacity: 1000 * capacityOf(systemsOf(call), 'DistributedPV'),
    totalElectricity: round(generation),
  }
})

serve(electrovalence.runInfo, (call) => {
  const { energy, clock, condition } = call.world
  const statusOf = condition.statusOf(call.stations)
  const running = call.stations.filter(({ systems }) => systems.some(({ phase }) => phase === 'InService'))
  const inTrouble = running.filter((station) => !statusOf(station).includes(5000))
  const offline = inTrouble.filter((station) => statusOf(station).every((code) => code === 3002))
  return {
    normalNum: running.length - inTrouble.length,
    offlineNum: offline.length,
    abnormalNum: inTrouble.length - offline.length,
    todayElectricity: round(energy.read('generation', systemsOf(call), spanAgo(clock, 'day'))),
  }
})
