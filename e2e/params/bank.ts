import type { SampleParams } from '../visits'

const params: SampleParams = ({ world, account }) => {
  const loans = world.loansOf(account)
  const of = (wanted: string) => {
    const loan = loans.find(({ stage }) => stage === wanted)
    return loan && { id: loan.id, name: loan.station.name }
  }
  const onGrid = loans.find(({ stage }) => stage === 'onGrid')
  return {
    BankProjectDetail: { ...of('onGrid'), stationId: onGrid?.station.id, periodId: 30 },
    CreditReview: { ...of('todo'), periodId: 10 },
    LimitApproval: { ...of('reviewing'), periodId: 10 },
  }
}
export default params
