import { useMemo, useState } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { CardLink } from '@/components/basic/CardLink'
import { Charts } from '@/components/chart/Charts'
import { Empty } from '@/components/page/Empty'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'
import type { Words } from '@/workspace/words'
import { getMonthIncomeOption, type MonthLine } from './getMonthIncomeOption'
import { type MonthFigure, useMonthCurves } from './useMonthCurves'

interface Props {
  stationId: string
  /** Leads on to the revenue analysis. */
  onRevenuePress: () => void
}

interface Tab {
  label: string
  unit: string
  /** `legend` stands below the chart, `name` in its tooltip. */
  lines: readonly (MonthLine & { legend: string })[]
}

const BLUE = '#4E51D4'
const RED = '#C84773'

const order: readonly MonthFigure[] = ['profit', 'gen', 'rate']

const tabsIn = (words: Words): Record<MonthFigure, Tab> => ({
  profit: {
    label: '收益',
    unit: '元',
    lines: [
      { name: words.selfUse, legend: words.selfUseProfit, color: BLUE },
      { name: '上网', legend: '上网收益', color: RED },
    ],
  },
  gen: {
    label: '发电量',
    unit: 'kWh',
    lines: [
      { name: words.selfUse, legend: words.selfUseEnergy, color: BLUE },
      { name: '上网', legend: '上网电量', color: RED },
    ],
  },
  rate: {
    label: words.selfUseRate,
    unit: '%',
    lines: [{ name: words.selfUseRate, legend: words.selfUseRate, color: RED }],
  },
})

/** A station month by month: what it earned, what it made, or how much of that was used on site. */
export function MonthIncomeCard({ stationId, onRevenuePress }: Props) {
  const { words } = useWorkspace()
  const tabs = useMemo(() => tabsIn(words), [words])
  const [active, setActive] = useState<MonthFigure>('profit')
  const { label, unit, lines } = tabs[active]
  const { request, load, curves } = useMonthCurves(stationId, active)
  const option = useMemo(
    () => (curves?.some(({ length }) => length) ? getMonthIncomeOption(curves, lines, unit) : undefined),
    [curves, lines, unit],
  )
  return (
    <Card
      titleMask
      title={`月${label}`}
      titleDesc="(截至昨日)"
      options={[<CardLink key="analysis" text="营收分析" onPress={onRevenuePress} />]}
    >
      <LoadFrame request={request} onRetry={load}>
        <View style={styles.chart}>
          {curves && !option && <Empty />}
          {option && <Charts key={active} options={option} height={HEIGHT} windowMountVar="windowVariable" />}
        </View>
        <View style={styles.legend}>
          {lines.map((line) => (
            <View key={line.legend} style={styles.entry}>
              <View style={[styles.mark, { backgroundColor: line.color }]} />
              <Text style={styles.legendText}>{line.legend}</Text>
            </View>
          ))}
        </View>
      </LoadFrame>
      <View role="tablist" style={styles.tabs}>
        {order.map((key) => (
          <TouchableOpacity
            key={key}
            role="tab"
            aria-selected={key === active}
            onPress={() => setActive(key)}
            style={[styles.tab, key === active && styles.activeTab]}
          >
            <Text style={[styles.tabText, key === active && styles.activeText]}>{tabs[key].label}</Text>
          </TouchableOpacity>
        ))}
      </View>
    </Card>
  )
}

const HEIGHT = 200

const styles = StyleSheet.create({
  chart: { height: HEIGHT },
  legend: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: 8 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  mark: { width: 14, height: 6, borderRadius: 3 },
  legendText: { fontSize: 12, lineHeight: 16, color: Colors.txtDesc },
  tabs: { flexDirection: 'row', gap: 8, marginTop: 16 },
  tab: {
    flex: 1,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: '#F8F8F8',
  },
  activeTab: { backgroundColor: 'rgba(10, 117, 238, 0.10)' },
  tabText: { fontSize: 12, lineHeight: 18, color: '#666666' },
  activeText: { fontWeight: '500', color: Colors.primary },
})
