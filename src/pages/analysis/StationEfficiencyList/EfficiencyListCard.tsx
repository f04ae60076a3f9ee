import { StyleSheet } from 'react-native'
import { StationRow } from '@/components/station/StationRow'
import { useConvert } from '@/hooks/useConvert'
import { useNavigate } from '@/hooks/useNavigate'
import type { AnalysedStation } from '@/services/endpoints/efficiency.records'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'
import { FigureColumns } from '../health/FigureColumns'
import { type HealthColors, HealthTag } from '../health/HealthTag'
import { regionOf, writeRatio } from '../health/texts'

interface Props {
  station: AnalysedStation
  /** The thirty days that the list is about. */
  days: { beginDate: string; endDate: string }
}

/** How a station ran in thirty days; leads to the reasons. */
export function EfficiencyListCard({ station, days }: Props) {
  const { stationId, stationName, status, powerCapacity, actualE, performanceRatio } = station
  const navigate = useNavigate()
  const { powerConvert, generateTenConvert } = useConvert()
  const [energy, energyUnit] = generateTenConvert(actualE)
  const address = regionOf(station)
  return (
    <StationRow
      title={stationName || MISSING}
      titleLines={2}
      explainsTitle
      right={<HealthTag health={status} colors={StatusMap} unknown={[Colors.txtDark, 'rgba(33, 33, 33, 0.1)']} />}
      tags={[address, `装机容量${powerConvert(powerCapacity).join('')}`]}
      onPress={() =>
        navigate('InefficientPowerGenerationDetail', {
          stationId,
          stationName: stationName ?? undefined,
          ...days,
          address,
        })
      }
      style={styles.card}
    >
      <FigureColumns
        columns={[
          { label: '实际发电量', value: energy, unit: energyUnit },
          { label: '系统效率值(PR)', value: writeRatio(performanceRatio), unit: '%' },
        ]}
      />
    </StationRow>
  )
}

const StatusMap: HealthColors = {
  inefficient: ['rgba(237, 106, 12, 1)', 'rgba(237, 106, 12, 0.1)'],
  good: ['rgba(35, 184, 169, 1)', 'rgba(35, 184, 169, 0.1)'],
  excellent: ['rgba(0, 195, 216, 1)', 'rgba(0, 195, 216, 0.1)'],
  unableAnalyze: ['rgba(33, 33, 33, 1)', 'rgba(33, 33, 33, 0.1)'],
}

const styles = StyleSheet.create({ card: { marginTop: 12, marginHorizontal: 16 } })
