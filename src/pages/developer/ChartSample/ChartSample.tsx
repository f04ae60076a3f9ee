import { useMemo, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { Charts, type ChartsHandle } from '@/components/chart/Charts'
import { pageFunction } from '@/components/chart/pageFunction'
import { rowsTooltip } from '@/components/chart/tooltip'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { SharedCharts } from './SharedCharts'

/** The first name would run a script if it ever became markup. */
const stations = ['"><img src=x onerror=alert(1)>', '锦溪电子屋顶光伏']

const moments = Array.from({ length: 24 }, (_, hour) => `2026-06-15 ${String(hour).padStart(2, '0')}:00`)

const chartOf = (round: number) => ({
  // A tap finds its bar at once.
  animation: false,
  tooltip: rowsTooltip({ heading: 'MM月DD日 HH:mm', decimals: 2 }),
  legend: {},
  dataZoom: [{ type: 'slider', bottom: 10 }],
  xAxis: { type: 'category', data: moments, axisLabel: { formatter: pageFunction('timeLabel', 'MM-DD HH:mm') } },
  yAxis: { type: 'value', name: 'kW' },
  series: stations.map((name, index) => ({
    name,
    type: index === 0 ? 'bar' : 'line',
    data: moments.map((_, hour) => ({ value: 100 * round + hour + 10 * index, unit: 'kW' })),
  })),
})

/** A chart that is tapped, zoomed and given new figures, and what it tells the app of that. */
export default function ChartSample() {
  const chart = useRef<ChartsHandle>(null)
  const [round, setRound] = useState(1)
  const [heard, setHeard] = useState('')
  const options = useMemo(() => chartOf(round), [round])
  return (
    <PageContainer title="图表示例" safeAreaShown>
      <ScrollView>
        <Charts
          ref={chart}
          options={options}
          height={320}
          restoreDataZoom={false}
          onPress={({ name, seriesName }) => setHeard(`${name} ${seriesName}`)}
          onLengendClick={({ selected }) => setHeard(`图例 ${Object.values(selected).join()}`)}
        />
        <View style={styles.foot}>
          <Text style={styles.heard}>{heard || '点一点图表'}</Text>
          <Button size="base" onPress={() => setRound(round + 1)}>
            新的数据
          </Button>
          <Button size="base" onPress={() => chart.current?.reload()}>
            重新绘制
          </Button>
        </View>
        <SharedCharts />
      </ScrollView>
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  foot: { padding: 16 },
  heard: { marginBottom: 16, fontSize: 14, lineHeight: 20, color: Colors.txtLight },
})
