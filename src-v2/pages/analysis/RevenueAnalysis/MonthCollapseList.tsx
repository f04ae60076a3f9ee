import { Fragment, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { CollapsePanel } from '@/components/basic/CollapsePanel'
import { Text } from '@/components/text/Text'
import { useConvert } from '@/hooks/useConvert'
import {
  CollapseTable,
  ColumnTitle,
  RowFigure,
  RowTitle,
  TableRow,
} from '@/pages/analysis/RevenueAnalysis/CollapseTable'
import { Colors } from '@/theme/index'
import { s2n } from '@/utils/number'
import { HoursTitle } from './HoursTitle'
import type { Month, Subject } from './subjects'
import { TouSplitPanel } from './TouSplitPanel'

interface Props {
  months?: readonly Month[]
  subject: Subject
  /** Each change opens the first row again. */
  refreshes: number
}

const none: readonly Month[] = []

/** The months of a station, the newest first and open. */
export function MonthCollapseList({ months = none, subject: { unit, names }, refreshes }: Props) {
  const newestFirst = useMemo(() => [...months].sort((one, other) => other.date.localeCompare(one.date)), [months])
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new list of keys opens its rows.
  const firstOpen = useMemo(() => ['1'], [refreshes])
  const { currencyConvertKV, generateConvert } = useConvert()

  const figure = (value?: number | null) => {
    if (unit === '元') return <RowFigure value={`￥${currencyConvertKV(value).value}`} />
    const [text, energyUnit] = generateConvert(value)
    return <RowFigure value={text} unit={energyUnit} />
  }

  return (
    <CollapseTable
      activeKey={firstOpen}
      titles={
        <TableRow widths={widths[unit]}>
          <ColumnTitle text="月份" />
          <ColumnTitle text={names.self} />
          <ColumnTitle text={names.grid} />
          {unit === 'kWh' && <HoursTitle />}
        </TableRow>
      }
    >
      {newestFirst.map((month) => {
        const [year, number] = month.date.split('-')
        return (
          <Fragment key={month.date}>
            {number === '12' && <YearDivider year={year} />}
            <CollapsePanel
              item={month}
              header={
                <TableRow widths={widths[unit]}>
                  <RowTitle text={`${number}月`} />
                  {figure(month.self)}
                  {figure(month.grid)}
                  {unit === 'kWh' && <Hours value={month.hours} />}
                </TableRow>
              }
            >
              <TouSplitPanel data={month} unit={unit} />
            </CollapsePanel>
          </Fragment>
        )
      })}
    </CollapseTable>
  )
}

const widths = { 元: [48, 120, 120], kWh: [36, 82, 88, 82] }

/** Without trailing zeros. */
function Hours({ value }: { value?: number | null }) {
  const hours = s2n(value)
  return <RowFigure value={hours === undefined ? '-' : String(Number(hours.toFixed(2)))} unit="h" />
}

const YearDivider = ({ year }: { year?: string }) => (
  <View style={styles.year}>
    <View style={styles.line} />
    <Text style={styles.yearText}>{year}年</Text>
    <View style={styles.line} />
  </View>
)

const styles = StyleSheet.create({
  year: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 24,
    backgroundColor: '#F9F9F9',
  },
  line: { width: 50, height: StyleSheet.hairlineWidth, backgroundColor: '#AEAFAF' },
  yearText: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
})
