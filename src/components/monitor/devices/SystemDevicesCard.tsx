import { Pressable } from 'react-native'
import { AlarmLink } from '@/components/alarm/AlarmLink'
import { Card } from '@/components/basic/Card'
import { holdsButtons } from '@/components/basic/holdsButtons'
import { LoadFrame } from '@/components/page/LoadFrame'
import { useLoad } from '@/hooks/useLoad'
import { useOpenDevices } from '@/hooks/useOpenDevices'
import { useApi } from '@/services/useApi'
import { MISSING } from '@/utils/number'
import type { MonitorProps } from '../types'
import { countsOfSystem } from './deviceCounts'
import { StatusGroup } from './StatusGroup'

/** The devices of a PV system by status, and its alarms. */
export function SystemDevicesCard({ systemId, systemName }: MonitorProps) {
  const { pvMonitor } = useApi()
  const system = systemId ? { id: systemId } : null
  const [devices, loadDevices] = useLoad(pvMonitor.devicesRunningData, system)
  const [alarms, loadAlarms] = useLoad(pvMonitor.pvMonitorAlarmCount, system)
  const load = () => {
    void loadDevices()
    void loadAlarms()
  }
  const openDevices = useOpenDevices()
  const summary = devices.data?.data
  return (
    <Pressable role="link" {...holdsButtons} aria-label="设备状态" onPress={() => openDevices()}>
      <Card
        titleMask
        title="设备状态"
        options={[
          <AlarmLink
            key="alarms"
            text={`告警 ${alarms.data?.data ?? MISSING}`}
            systemName={systemName}
            borderColor="transparent"
          />,
        ]}
      >
        <LoadFrame request={devices} onRetry={load}>
          <StatusGroup data={summary && countsOfSystem(summary)} />
        </LoadFrame>
      </Card>
    </Pressable>
  )
}
