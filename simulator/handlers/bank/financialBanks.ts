import { groups } from '@/services/endpoints/groups'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { spanAgo, untilNow } from '../../world/calendar'
import type { LoanStage } from '../../world/finance'
import { savingsOf } from '../../world/savings'
import { capacityOf } from '../../world/stations'

const { financialBanks, electricity, electrovalence } = groups['2.0']

serve(financialBanks.getPeriodInfo, ({ world, account }) => {
  const loans = world.loansOf(account)
  const at = (...stages: LoanStage[]) => loans.filter(({ stage }) => stages.includes(stage))
  const onGrid = at('onGrid').map(({ station }) => station)
  const systems = onGrid.flatMap((station) => station.systems)
  const profit = world.energy.tag('profitTotalPVTenant', systems, spanAgo(world.clock, 'month', 1))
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
    endCount: { totalNum: at('rejected', 'finished').length, rejectNum: at('rejected').length },
  }
})

serve(financialBanks.getBankCount, ({ world, account, picture }) => {
  const granted = world
    .loansOf(account)
    .filter(({ stage }) => ['passed', 'building', 'onGrid', 'finished'].includes(stage))
  return {
    financeTotal: granted.reduce((sum, { amount }) => sum + amount, 0),
    projectNum: new Set(granted.map(({ station }) => station.owner)).size,
    financeBankInfo: { name: account.company },
    logoUrl: picture('bank-logo'),
  }
})

serve(electricity.getElectrityInfo, ({ world, systems, total }) => {
  const generation = total('eTotalHold', untilNow(world.clock))
  return {
    carbonDioxide: round(savingsOf(generation).carbonDioxide),
    powerCapacity: 1000 * capacityOf(systems, 'DistributedPV'),
    totalElectricity: generation,
  }
})

serve(electrovalence.runInfo, ({ world, stations, total }) => {
  const states = stations.map(world.condition.runStateOf(stations))
  const count = (wanted: string) => states.filter((state) => state === wanted).length
  return {
    normalNum: count('normal'),
    offlineNum: count('offline'),
    abnormalNum: count('abnormal'),
    todayElectricity: total('eTotalHold', spanAgo(world.clock, 'day')),
  }
})
