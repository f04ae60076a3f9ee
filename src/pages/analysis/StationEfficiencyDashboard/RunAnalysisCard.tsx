import { Image, StyleSheet, View } from 'react-native'
import pv from '@/assets/img/station-detail/pv.png'
import { StationRow } from '@/components/station/StationRow'
import { StationTags } from '@/components/station/StationTags'
import { Text } from '@/components/text/Text'
import { useConvert } from '@/hooks/useConvert'
import { useNavigate } from '@/hooks/useNavigate'
import type { AnalysedSystem } from '@/services/endpoints/efficiency.records'
import type { MetricValue } from '@/services/endpoints/metric'
import { Colors } from '@/theme'
import { MISSING, s2n, withDecimals } from '@/utils/number'
import { FigureColumns } from '../health/FigureColumns'
import { HealthTag } from '../health/HealthTag'
import { regionOf } from '../health/texts'
import { STATUS, unableColor } from './classes'

interface Props {
  system: AnalysedSystem
  /** The thirty days that the list is about. */
  days: { beginDate: string; endDate: string }
}

const DATA_CONFIG = [
  { key: 'actualE', label: '发电量', unit: 'kWh', times: 1 },
  { key: 'equivalentHours', label: '等效发电小时数', unit: 'h', times: 1 },
  { key: 'performanceRatio', label: '系统效率(PR)', unit: '%', times: 100 },
] as const

/** How a PV system ran in thirty days; leads to the reasons. */
export function RunAnalysisCard({ system, days }: Props) {
  const { stationId, stationName, systemId, systemName, healthyStatus, powerCapacity } = system
  const navigate = useNavigate()
  const { powerConvert } = useConvert()
  const address = system.firstLevelName || system.secondLevelName ? regionOf(system) : MISSING
  const open = () =>
    navigate('InefficientPowerGenerationDetail', {
      stationId,
      stationName: stationName ?? undefined,
      systemId,
      ...days,
      address,
    })
  return (
    <StationRow title={stationName || MISSING} titleLines={2} onPress={open} style={styles.card}>
      <View style={styles.system}>
        <Image source={pv} fadeDuration={0} style={styles.picture} />
        <Text numberOfLines={1} style={styles.name}>
          {systemName || MISSING}
        </Text>
        <HealthTag health={healthyStatus} colors={STATUS} unknown={unableColor} />
      </View>
      <StationTags tags={[`装机容量${powerConvert(powerCapacity).join('')}`, address]} />
      <FigureColumns
        columns={DATA_CONFIG.map(({ key, label, unit, times }) => ({ label, ...written(system[key], times, unit) }))}
      />
    </StationRow>
  )
}

/** Neither nothing nor 0 has a unit. */
function written(metric: MetricValue | null | undefined, times: number, unit: string) {
  const value = s2n(metric?.value)
  return { value: withDecimals(value && times * value), unit: value ? unit : undefined }
}

const styles = StyleSheet.create({
  card: { marginTop: 12, marginHorizontal: 16 },
  system: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingTop: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#EAEAEA',
  },
  picture: { width: 16, height: 16, tintColor: Colors.blue },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
})
