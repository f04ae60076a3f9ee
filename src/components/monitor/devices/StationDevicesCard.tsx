import { useNavigation } from '@react-navigation/native'
import { Pressable } from 'react-native'
import { Card } from '@/components/basic/Card'
import { holdsButtons } from '@/components/basic/holdsButtons'
import { LoadFrame } from '@/components/page/LoadFrame'
import { DEVICE_STATUS_COLOR_ENUM } from '@/utils/codes/status/colors'
import type { MonitorProps } from '../types'
import type { RunningStatus } from '../useRunningStatus'
import { countsOfStation } from './deviceCounts'
import { type DeviceTab, StatusGroup } from './StatusGroup'

interface Props extends Pick<MonitorProps, 'stationId'> {
  running: RunningStatus
}

/** The devices of a station by status. */
export function StationDevicesCard({ stationId, running: { status, request, load } }: Props) {
  const navigation = useNavigation()
  const openTab = (tab: DeviceTab) => navigation.navigate('DeviceList', { stationId, tab })
  return (
    <Pressable role="link" {...holdsButtons} aria-label="设备状态" onPress={() => openTab('Inverter')}>
      <Card titleMask title="设备状态">
        <LoadFrame request={{ ...request, data: status }} onRetry={load}>
          <StatusGroup
            data={status && countsOfStation(status)}
            dormancyColor={DEVICE_STATUS_COLOR_ENUM.GREY}
            onOpen={openTab}
          />
        </LoadFrame>
      </Card>
    </Pressable>
  )
}
