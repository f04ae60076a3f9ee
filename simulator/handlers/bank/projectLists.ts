import type { FinanceProjectRecord } from '@/services/endpoints/finance.records'
import { groups } from '@/services/endpoints/groups'
import { financePeriod, loanStatus } from '@/utils/codes/finance'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { pageOf } from '../../http/paging'
import { serve } from '../../http/routes'
import { untilNow } from '../../world/calendar'
import { dateText, dayOf, timeText } from '../../world/clock'
import { endOf, interestOf, type Loan, type LoanStage } from '../../world/finance'

const { financialBanks } = groups['2.0']

const waiting: Partial<Record<LoanStage, { status: number; statusStr: string }>> = {
  todo: { status: loanStatus.toReview, statusStr: '待处理' },
  reviewing: { status: loanStatus.toGrant, statusStr: '审核中' },
  passed: { status: loanStatus.granted, statusStr: '审核通过' },
}

/** The page of the user's projects at some stages, the newest first. */
const projectsAt =
  (stages: LoanStage[], tell: (loan: Loan, call: Call) => Omit<FinanceProjectRecord, 'id'>) => (call: Call) => {
    const loans = call.world.loansOf(call.account).filter(({ stage }) => stages.includes(stage))
    const { dataList, ...rest } = pageOf(
      loans.toSorted((one, other) => other.applied - one.applied),
      call.page,
    )
    const rows = dataList.map((loan) => ({ id: loan.id, name: loan.station.name, ...tell(loan, call) }))
    return { ...rest, dataList: rows }
  }

serve(
  financialBanks.getCreditList,
  projectsAt(['todo', 'reviewing', 'passed'], ({ stage, applied }) => ({
    periodId: financePeriod.credit,
    ...waiting[stage],
    createTimeStr: timeText(applied).slice(0, -3),
    creator: '许望舒',
  })),
)

serve(
  financialBanks.getBuildList,
  projectsAt(['building'], ({ station }, { world }) => ({
    periodId: financePeriod.building,
    statusDesc: '建设中',
    currentSpeedName: world.projects.openMatterOf(station)?.name,
  })),
)

serve(
  financialBanks.getGridList,
  projectsAt(['onGrid'], ({ station, amount }, { world: { clock, energy } }) => ({
    periodId: financePeriod.grid,
    stationId: station.id,
    runningDays: clock.today() - dayOf(Math.min(...station.systems.map(({ since }) => since))),
    electricityProfit: round(energy.tag('profitTotalPVTenant', station.systems, untilNow(clock))),
    financingAmount: amount,
  })),
)

serve(
  financialBanks.getTerminationList,
  projectsAt(['rejected', 'finished'], (loan) =>
    loan.stage === 'finished'
      ? {
          status: loanStatus.finished,
          profit: round(interestOf(loan)),
          createTime: timeText(loan.applied),
          finishedTime: timeText(endOf(loan)),
        }
      : {
          status: loanStatus.rejected,
          statusDesc: '已拒绝',
          endTime: dateText(dayOf(loan.decided ?? loan.applied)),
          rejectReason: loan.reason,
        },
  ),
)
