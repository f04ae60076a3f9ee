import { dayOf, monthText } from '../../simulator/world/clock'
import { reportedMonths } from '../../simulator/world/reports'
import type { SampleParams } from '../visits'

const params: SampleParams = ({ world, stations }) => {
  const [latest] = reportedMonths(
    world,
    stations.flatMap(({ systems }) => systems),
  )
  return {
    MonthlyReportDetail: { id: latest && monthText(dayOf(latest.from)).replace('-', '') },
    ZeloSuggestion: {
      title: '发电',
      desc: 'Zelo发现如下电站需要尽快安排清洗',
      list: stations.map(({ name }) => ({ name, value: '2026/05/20' })),
    },
  }
}
export default params
