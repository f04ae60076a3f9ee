import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SystemSegment } from '@/components/station/SystemSegment'
import type { StationTabProps } from '../tabs'
import { BasicFeeAnalysis } from './BasicFeeAnalysis'
import { EnergyFeeAnalysis } from './EnergyFeeAnalysis'
import { PowerFactorFeeAnalysis } from './PowerFactorFeeAnalysis'

const analyses = [
  { key: '1', label: '基本电费分析', Analysis: BasicFeeAnalysis },
  { key: '2', label: '电度电费分析', Analysis: EnergyFeeAnalysis },
  { key: '3', label: '力调电费分析', Analysis: PowerFactorFeeAnalysis },
]

/** What a park paid for its electricity in a month, and why. */
export function EfficiencyTab({ station, month }: StationTabProps) {
  const [active, setActive] = useState('1')
  return (
    <View style={styles.tab}>
      <SystemSegment items={analyses} activeKey={active} onChange={setActive} style={styles.segment} />
      {analyses.map(
        ({ key, Analysis }) => key === active && <Analysis key={key} stationId={station.id} month={month} />,
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  tab: { paddingTop: 12, paddingHorizontal: 16 },
  segment: { marginBottom: 20 },
})
