import { StyleSheet, View } from 'react-native'
import alarms from '@/assets/img/capital-index/alarms.png'
import bills from '@/assets/img/capital-index/bills.png'
import brain from '@/assets/img/capital-index/brain.png'
import newGrid from '@/assets/img/capital-index/new-grid.png'
import stations from '@/assets/img/capital-index/stations.png'
import { EntryCard, type EntryCardProps } from '@/components/home/EntryCard'
import { LoadFrame } from '@/components/page/LoadFrame'
import { type ScreenName, useNavigate } from '@/hooks/useNavigate'
import type { MaintainTaskOverview } from '@/services/endpoints/tasks.records'
import type { RequestState } from '@/services/useRequest'
import { checkPermission } from '@/store/checkPermission'
import { convertPower } from '@/utils/convert'
import { sumOf } from '@/utils/number'
import { BannerCard } from './BannerCard'
import { countOf, figure, moneyOf, type Statistics, type Totals } from './figures'
import { NewGridHelp } from './NewGridHelp'
import { OverdueRing } from './OverdueRing'
import { powerFactorOf } from './powerFactorOf'
import { CARD } from './sizes'

/** A request, and how it is made again. */
export type Load = readonly [request: RequestState<unknown>, load: () => unknown]

interface Props extends Pick<Totals, 'summary'> {
  statistics: Statistics
  /** Nothing until somebody has counted them. */
  tasks?: MaintainTaskOverview
  loads: Record<'overview' | 'statistics' | 'tasks', Load>
}

interface Entry extends EntryCardProps {
  /** Without this permission there is no card. */
  id: string
  /** Of its figures. */
  load: Load
  route: ScreenName
}

/** What there is of everything; each card leads to the thing itself. A banner fills the last row. */
export function OverviewCardGrid({ summary, statistics, tasks, loads }: Props) {
  const navigate = useNavigate()
  const capacity = figure(convertPower(summary.totalPowerCapacity))
  const newProfit = moneyOf(statistics.newGrid.stationTotalProfit)
  const stationCount = countOf(summary.stationCount, '座')
  const newCount = countOf(statistics.newGrid.stationCount, '座')
  const overdue = sumOf(tasks?.overdueNotCompletedNum, tasks?.overdueNotReceivedNum) ?? 0
  const open = overdue + (sumOf(tasks?.pendingNum, tasks?.processingNum) ?? 0)
  const { count: stationsByFactor, picture: factorPicture } = powerFactorOf(statistics.powerFactor)

  const entries: Entry[] = [
    {
      id: 'StationOperation',
      title: '资产列表',
      ...stationCount,
      desc: `装机容量：${capacity.value}${capacity.unit}`,
      imageConfig: picture(stations),
      load: loads.overview,
      route: 'OverviewStations',
    },
    {
      id: 'SuperOM',
      title: '运维超脑',
      value: statistics.abnormalStationCount,
      unit: '座',
      desc: '异常电站',
      imageConfig: picture(brain),
      load: loads.statistics,
      route: 'OMDuverAveri',
    },
    {
      id: 'NewGridConnection',
      title: '新并网',
      help: <NewGridHelp />,
      ...newCount,
      explains: false,
      desc: `发电收益：${newProfit.value}${newProfit.unit}`,
      imageConfig: picture(newGrid),
      load: loads.statistics,
      route: 'nearlyGrid',
    },
    {
      id: 'OMStats',
      title: '运维任务',
      value: tasks && open,
      unit: '个',
      desc: '待办',
      imageConfig: { component: <OverdueRing overdue={overdue} total={open} /> },
      load: loads.tasks,
      route: 'OmTasks',
    },
    {
      id: 'SettlementStats',
      title: '结算统计',
      value: statistics.bills?.unpaidNum,
      unit: '单',
      desc: '未支付',
      imageConfig: picture(bills),
      load: loads.statistics,
      route: 'SettlementBill',
    },
    {
      id: 'AlarmPage',
      title: '告警管理',
      value: statistics.alarmCount,
      unit: '个',
      desc: '当前告警',
      imageConfig: picture(alarms),
      load: loads.statistics,
      route: 'AlarmPage',
    },
    {
      id: 'PowerFactor',
      title: '功率因数',
      value: stationsByFactor,
      unit: '场站',
      imageConfig: picture(factorPicture),
      load: loads.statistics,
      route: 'PowerFactor',
    },
  ]
  const hasBills = !statistics.bills || Object.keys(statistics.bills).length > 0
  const shown = entries.filter(({ id }) => checkPermission(id) === true && (id !== 'SettlementStats' || hasBills))

  return (
    <View style={styles.grid}>
      {shown.map(({ id, load: [request, load], route, ...card }) => (
        <LoadFrame key={id} request={request} onRetry={load}>
          <EntryCard {...card} onPress={() => navigate(route)} style={styles.card} />
        </LoadFrame>
      ))}
      {checkPermission('Banner') === true && <BannerCard type={shown.length % 2 === 0 ? 'long' : 'short'} />}
    </View>
  )
}

const picture = (source: number) => ({ source, width: 56, height: 56 })

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 16 },
  card: { ...CARD, marginBottom: 0 },
})
