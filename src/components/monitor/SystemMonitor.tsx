import { StyleSheet, View } from 'react-native'
import energy from '@/assets/img/monitor/energy.png'
import power from '@/assets/img/monitor/power.png'
import ratio from '@/assets/img/monitor/power-ratio.png'
import theoreticalPower from '@/assets/img/monitor/theoretical-power.png'
import { Card } from '@/components/basic/Card'
import { LoadFrame } from '@/components/page/LoadFrame'
import { StatusTitle } from '@/components/storage/StatusTitle'
import { useLoad } from '@/hooks/useLoad'
import type { MetricValue } from '@/services/endpoints/metric'
import { useApi } from '@/services/useApi'
import { s2n } from '@/utils/number'
import { MonitorStatCell } from './MonitorStatCell'
import type { MonitorProps } from './types'

/** What a PV system gives now, and whether anything is wrong with it. */
export function SystemMonitor({ systemId }: MonitorProps) {
  const { pvMonitor, storageMonitor } = useApi()
  const system = systemId ? { id: systemId } : null
  const [running, loadRunning] = useLoad(pvMonitor.sysRunningData, system)
  const [status, loadStatus] = useLoad(storageMonitor.statusSummary, system)
  const load = () => {
    void loadRunning()
    void loadStatus()
  }
  const { todayE, p, theoryP, currPowerNormalizationPercent } = running.data?.data ?? {}
  return (
    <Card titleMask title={<StatusTitle title="系统监测" summary={status.data?.data ?? undefined} />}>
      <LoadFrame request={running} onRetry={load} style={styles.frame}>
        <View style={styles.row}>
          <MonitorStatCell img={energy} value={todayE} unit="kWh" desc="今日发电量" />
          <MonitorStatCell img={power} value={inKilo(p)} unit="kW" desc="当前功率" />
        </View>
        <View style={[styles.row, styles.second]}>
          <MonitorStatCell img={theoreticalPower} value={inKilo(theoryP)} unit="kW" desc="理论功率" />
          <MonitorStatCell img={ratio} value={currPowerNormalizationPercent} unit="%" desc="实时功率归一化" />
        </View>
      </LoadFrame>
    </Card>
  )
}

function inKilo(metric?: MetricValue) {
  const value = s2n(metric?.value)
  return { value: value === undefined ? undefined : value / 1000 }
}

const styles = StyleSheet.create({
  frame: { marginBottom: -4 },
  row: { flexDirection: 'row', gap: 8 },
  second: { marginTop: 8 },
})
