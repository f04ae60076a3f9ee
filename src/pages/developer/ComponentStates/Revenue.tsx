/*
 * Shows the revenue cards and charts with typical, extreme and absent data. Most samples are fed
 * straight from constants, and several components are rendered a second time with no data to show
 * their empty state. Only `Trend` has state: a selection in the chart goes back into the options
 * that draw it.
 */
import { useMemo, useState } from 'react'
import { Charts } from '@/components/chart/Charts'
import { abnormalOption, normalOption } from '@/components/chart/rings'
import { trendOptions } from '@/components/chart/trendOptions'
import { MonthIncomeCard } from '@/components/revenue/MonthIncomeCard'
import { Roi } from '@/components/revenue/Roi'
import { YearSelfUseChart } from '@/components/revenue/SelfUseTrendChart'
import { TodayCharts } from '@/components/revenue/TodayCharts'
import { TodayStat } from '@/components/revenue/TodayStat'
import { TotalCharts } from '@/components/revenue/TotalCharts'
import { TotalStat } from '@/components/revenue/TotalStat'
import { UseSelfCharts } from '@/components/revenue/UseSelfCharts'
import { boxes, Sample } from './Sample'

const ring = { width: 52, height: 52 }
/**
 * Four overdue and total pairs come first, then two normal rings. The pairs include none overdue,
 * all overdue and a total of zero. The empty tuple makes both arguments of `normalOption`
 * undefined.
 */
const rings = [
  ...(
    [
      [3, 12],
      [0, 12],
      [128, 128],
      [0, 0],
    ] as const
  ).map(([overdue, all]) => abnormalOption(overdue, all)),
  ...([[5, 20], []] as const).map(([value, total]) => normalOption(value, total)),
]

/**
 * One object feeds `TodayCharts`, `TodayStat` and `TotalStat`, so their figures can be compared
 * with each other.
 */
const detail = {
  selfUseRate: 85.3,
  selfUseE: 12345.6,
  selfUseProfit: 98765432.1,
  gridE: 2130,
  gridProfit: 842.5,
  carbonEmissionWeight: 8120,
  carbonEmissionProfit: 428.6,
}

/**
 * Only the rate and the finance flag vary between samples; 150 tries a return above 100. The
 * second segment has just a date, leaving its investment and profit undefined.
 */
const returns = (returnRate: number, financeFlag: boolean) => ({
  financeFlag,
  totalReturnInfo: { profit: 98765432.1, investment: 1234567890 },
  currMonthReturnInfo: { returnRate, profit: 98765432.1, investment: 12345678 },
  returnSegmentInfos: [{ date: '2026-05', investment: 12345678.9, profit: 9876543.21 }, { date: '2026-04' }],
})

/**
 * Zero and null are separate cases, a month with a rate of 0 and a month without one. 104.2 goes
 * beyond 100.
 */
const rates = [
  { dateTime: '2026-01-01 00:00:00', value: 62.5 },
  { dateTime: '2026-02-01 00:00:00', value: 0 },
  { dateTime: '2026-03-01 00:00:00', value: null },
  { dateTime: '2026-04-01 00:00:00', value: 104.2 },
  { dateTime: '2026-05-01 00:00:00', value: 85.3 },
]

/**
 * Each curve scales the same daily shares by its own size: 0.8 of 120,000 gives 96,000 on the
 * first day. `share &&` keeps the null day null, since multiplying null would give 0. The date has
 * a fixed leading zero, so the list must not grow past nine days.
 */
const week = [
  { tag: 'profitTotalPV', size: 120_000 },
  { tag: 'profitTotalSS', size: 42_000 },
].map(({ tag, size }) => ({
  tag,
  curves: [0.8, 1, 0.6, null, 0.3, 0.7, 0.85].map((share, day) => ({
    dateTime: `2026-06-0${day + 1} 00:00:00`,
    value: share && share * size,
  })),
}))

/**
 * The undefined rate needs the substitute key 'none', because a key of undefined counts as no key.
 * The rates in that list must stay distinct for the same reason.
 */
export function Revenue() {
  return (
    <>
      <Sample name="UseSelfCharts" style={[boxes.white, boxes.row]}>
        {[85.3, 130, undefined].map((rate) => (
          <UseSelfCharts key={rate ?? 'none'} rate={rate} />
        ))}
        <UseSelfCharts rate={100} size="large" />
        <UseSelfCharts size="large" />
      </Sample>
      <Sample name="TodayCharts、TodayStat" style={[boxes.white, { alignItems: 'center' }]}>
        <TodayCharts profitDetail={detail} expectE={18000} />
        <TodayStat detail={detail} style={{ alignSelf: 'stretch', marginTop: 20 }} />
        <TodayStat style={{ alignSelf: 'stretch', marginTop: 20 }} />
      </Sample>
      <Sample name="TotalStat" style={[boxes.white, { gap: 12 }]}>
        <TotalStat detail={detail} />
        <TotalStat />
      </Sample>
      <Sample name="Roi" style={[boxes.white, { gap: 24 }]}>
        <Roi summary={returns(59, true)} />
        <Roi summary={returns(150, false)} look="dusk" />
        <Roi />
      </Sample>
      <Sample name="MonthIncomeCard">
        <MonthIncomeCard income={98765432.1} generate={1234567} selfUse={rates} onRevenuePress={() => {}} />
        <MonthIncomeCard />
      </Sample>
      <Sample name="YearSelfUseChart" style={boxes.white}>
        <YearSelfUseChart months={rates} />
      </Sample>
      <Sample name="TotalCharts">
        <TotalCharts data={{ dataList: week }} />
      </Sample>
      <Sample name="trendOptions" style={boxes.white}>
        <Trend />
      </Sample>
      <Sample name="abnormalOption、normalOption" style={[boxes.white, boxes.row]}>
        {rings.map((option, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the rings never change places
          <Charts key={place} options={option} style={ring} />
        ))}
      </Sample>
    </>
  )
}

const months = ['7月', '8月', '9月', '10月', '11月', '12月']
/**
 * Matched to `months` by position, so both lists need the same length. It includes a gap and a
 * loss.
 */
const profits = [1.25, 3.4, null, 2.8, -0.6, 4.15]

/**
 * The chart reports a selection through `onSelected`, the state changes, and new options with that
 * `selected` go back to the chart. Nothing is selected at first.
 */
function Trend() {
  const [selected, setSelected] = useState<number>()
  // Options are rebuilt only when the selection changes; other renders reuse the same object. A
  // null profit also gets a null revenue, while the other points get 0.456. The largest point,
  // 4.15, stays below the axis maximum of 5.
  const option = useMemo(
    () =>
      trendOptions({
        currentChart: 'profit',
        unit: '万元',
        columns: months,
        points: profits.map((value) => ({ value, revenue: value && 0.456 })),
        max: 5,
        interval: 1,
        selected,
      }),
    [selected],
  )
  return <Charts options={option} height={250} onSelected={setSelected} />
}
