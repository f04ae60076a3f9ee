import dayjs from 'dayjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { ThinLine } from '@/components/basic/ThinLine'
import { Slider } from '@/components/form/Slider'
import { EarningsLine } from '@/components/revenue/EarningsLine'
import { TodayCharts } from '@/components/revenue/TodayCharts'
import { TodayStat } from '@/components/revenue/TodayStat'
import { WeatherIcon } from '@/components/station/WeatherIcon'
import { useConvert } from '@/hooks/useConvert'
import type { DailyProfitSegment } from '@/services/endpoints/profit.records'
import { Colors } from '@/theme'
import { getMoment } from '@/utils/dates'
import { entriesOf } from '@/utils/entriesOf'
import { s2n } from '@/utils/number'

/** The place of today among its week. */
const TODAY = 6
const FORMAT = 'MM/DD'

/** The last seven days, one at a time. */
export function DayCard({ days }: { days?: readonly DailyProfitSegment[] }) {
  const { generateConvert } = useConvert()
  const [chosen, choose] = useState(TODAY)
  const week = entriesOf(days)
  const { profitDetail, expectE } = week[chosen] ?? {}
  const detail = profitDetail ?? {}
  const today = dayjs().format(FORMAT)
  const dates = week.map(({ date }) => getMoment(date, FORMAT)).map((date) => (date === today ? '今天' : date))
  return (
    <Card titleMask title="每日收益">
      <EarningsLine
        sign="¥ "
        amount={s2n(detail.totalProfit)?.toFixed(2) ?? ''}
        energy={detail.totalE ? `今日发电：${generateConvert(detail.totalE).join(' ')}` : '等待黎明的第一束光'}
      />
      <View style={styles.divider}>
        <ThinLine color={Colors.borderLight} />
      </View>
      <View style={styles.rings}>
        <TodayCharts profitDetail={detail} expectE={expectE} />
      </View>
      <TodayStat detail={detail} style={styles.figures} />
      <Slider
        initIndex={TODAY}
        onChange={choose}
        axis={{
          above: dates,
          below: week.map(({ date, weatherInfo }) => <WeatherIcon key={date} type={weatherInfo?.icon} />),
        }}
      />
    </Card>
  )
}

const styles = StyleSheet.create({
  divider: { flexDirection: 'row', marginTop: 12, marginBottom: 8 },
  rings: { height: 120, alignItems: 'center', justifyContent: 'flex-end' },
  figures: { marginTop: 20, marginBottom: 10 },
})
