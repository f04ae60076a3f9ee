import { useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { Card } from '@/components/basic/Card'
import { CardLink } from '@/components/basic/CardLink'
import { Charts } from '@/components/chart/Charts'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import type { MetricCurves } from '@/services/endpoints/profit.records'
import { Colors } from '@/theme/index'
import { getTotalOption } from './getTotalOption'

interface Props {
  data?: MetricCurves
  stationId?: string
  systemId?: string
  systemType?: string
  productionTime?: string
}

/** What the PV systems and the storages of a station have earned in the last seven days. */
export function TotalCharts({ data, ...system }: Props) {
  const navigate = useNavigate()
  const option = useMemo(() => getTotalOption(data?.dataList ?? []), [data])
  return (
    <Card
      titleMask
      title="近7日收益趋势"
      titleDesc="(截至昨日)"
      options={[
        <CardLink
          key="analysis"
          text="营收分析"
          color={Colors.offlineStatus}
          onPress={() => navigate('RevenueAnalysis', system)}
        />,
      ]}
    >
      <Text style={styles.text}>总收益概览图表,</Text>
      <Charts options={option} height={200} />
    </Card>
  )
}

const styles = StyleSheet.create({ text: { fontSize: 14, color: Colors.txtDark } })
