import { useNavigation } from '@react-navigation/native'
import { Pressable, StyleSheet, TouchableOpacity } from 'react-native'
import { Card } from '@/components/basic/Card'
import { LoadFrame } from '@/components/page/LoadFrame'
import { StatusTag } from '@/components/text/StatusTag'
import { useLoad } from '@/hooks/useLoad'
import { useOpenDevices } from '@/hooks/useOpenDevices'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import { useApi } from '@/services/useApi'
import { MISSING } from '@/utils/number'
import type { MonitorProps } from '../types'
import { countsOfSystem } from './deviceCounts'
import { StatusGroup } from './StatusGroup'

/** The devices of a PV system by status, and its alarms. */
export function SystemDevicesCard({ systemId, systemName, refreshFlag }: MonitorProps) {
  const { pvMonitor } = useApi()
  const system = systemId ? { id: systemId } : null
  const [devices, loadDevices] = useLoad(pvMonitor.devicesRunningData, system)
  const [alarms, loadAlarms] = useLoad(pvMonitor.pvMonitorAlarmCount, system)
  const load = () => {
    void loadDevices()
    void loadAlarms()
  }
  useUpdateEffect(load, [refreshFlag])
  const openDevices = useOpenDevices()
  const summary = devices.data?.data
  return (
    <Pressable role="link" aria-label="设备状态" onPress={() => openDevices()}>
      <Card
        titleMask
        title="设备状态"
        options={[<AlarmTag key="alarms" count={alarms.data?.data} systemName={systemName} />]}
      >
        <LoadFrame request={devices} onRetry={load}>
          <StatusGroup data={summary && countsOfSystem(summary)} />
        </LoadFrame>
      </Card>
    </Pressable>
  )
}

function AlarmTag({ count, systemName }: { count?: number; systemName?: string }) {
  const navigation = useNavigation()
  return (
    <TouchableOpacity role="link" onPress={() => navigation.navigate('AlarmPage', { alarmName: systemName })}>
      <StatusTag
        text={`告警 ${count ?? MISSING}`}
        color="rgba(238, 10, 36, 1)"
        backgroundColor="rgba(238, 10, 36, 0.08)"
        borderColor="transparent"
        textStyle={styles.alarms}
      />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({ alarms: { fontWeight: '400' } })
