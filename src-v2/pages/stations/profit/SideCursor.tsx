import { StyleSheet, View } from 'react-native'
import { HelpModal } from '@/components/dialog/HelpModal'
import { LoadFrame } from '@/components/page/LoadFrame'
import { AdjustText } from '@/components/text/AdjustText'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { figureStyles } from '@/pages/stations/StationDetail/profit/figureStyles'
import type { PeriodKey } from '@/pages/stations/StationDetail/profit/periods'
import { SummaryBox, SummaryLine } from '@/pages/stations/StationDetail/profit/SummaryBox'
import type { PeriodProfitInfo } from '@/services/endpoints/profit.records'
import { useApi } from '@/services/useApi'
import { Atomic, columnOf } from '@/theme'
import { type SummaryFigure, summaryFigures } from './summary'

interface Props {
  stationId: string
  active: PeriodKey
  onChange: (period: PeriodKey) => void
}

const periods = [
  { key: 'd', label: '日' },
  { key: 'm', label: '月' },
  { key: 't', label: '总' },
] as const

/** What a station makes and earns today, this month and in all. */
export function SideCursor({ stationId, active, onChange }: Props) {
  const { stationProfit } = useApi()
  const [today, loadToday] = useLoad(stationProfit.today, { stationId })
  const [month, loadMonth] = useLoad(stationProfit.month, { stationId })
  const [total, loadTotal] = useLoad(stationProfit.total, { stationId })
  const [request, load] = {
    d: [today, loadToday] as const,
    m: [month, loadMonth] as const,
    t: [total, loadTotal] as const,
  }[active]
  const info = request.data?.data
  const figures = summaryFigures[active]
  return (
    <LoadFrame request={request} onRetry={load}>
      <SummaryBox periods={periods} active={active} onChange={onChange}>
        {active === 't' ? (
          <View style={styles.cells}>
            {figures.map((figure) => (
              <Cell key={figure.label} {...figure} info={info} />
            ))}
          </View>
        ) : (
          figures.map((figure) => (
            <SummaryLine key={figure.label} {...figure}>
              <Value {...figure} info={info} />
            </SummaryLine>
          ))
        )}
      </SummaryBox>
    </LoadFrame>
  )
}

interface FigureProps extends SummaryFigure {
  /** Missing until it has come. */
  info?: PeriodProfitInfo
}

function Value({ figure, info }: Pick<FigureProps, 'figure' | 'info'>) {
  const [value, unit] = info ? figure(info) : []
  return (
    <View style={styles.figure}>
      <AdjustText initFontSize={16} style={styles.value}>
        {value}
      </AdjustText>
      <Text style={styles.unit}>{unit}</Text>
    </View>
  )
}

const Cell = ({ label, help, ...figure }: FigureProps) => (
  <View style={styles.cell}>
    <Value {...figure} />
    <View style={styles.label}>
      <Text style={figureStyles.name}>{label}</Text>
      {help && <HelpModal help={help} />}
    </View>
  </View>
)

const styles = StyleSheet.create({
  figure: { maxWidth: '100%', flexDirection: 'row', alignItems: 'baseline', gap: 3 },
  value: { ...figureStyles.value, ...Atomic.fontFamilyDIN, flexShrink: 1 },
  unit: { ...figureStyles.unit, flexShrink: 0 },
  cells: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -8 },
  cell: {
    width: columnOf(3),
    paddingHorizontal: 2,
    height: '50%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
  },
  label: { flexDirection: 'row', alignItems: 'center' },
})
