import { StyleSheet } from 'react-native'
import { Card } from '@/components/basic/Card'
import { Boundary } from '@/components/page/Boundary'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { RetryButton } from '@/components/page/RetryButton'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'
import { AssessedDeviceRow } from './AssessedDeviceRow'
import { type DevicesProps, deviceQuery, devicesOf, heights } from './devices'
import { useUnfolded } from './useUnfolded'

/** The repaired devices, all at once in a page that scrolls. */
export function AllDevicesCard({ taskId }: DevicesProps) {
  const query =
    taskId === undefined ? null : { ...deviceQuery, current: 1, size: -1, queryConditions: devicesOf(taskId) }
  const [{ data, loading }, load] = useLoad(useApi().maintainTask.page, query)
  const unfolded = useUnfolded()
  const devices = entriesOf(data?.data?.dataList)
  const isShort = data?.data?.total === 1 && unfolded.none
  return (
    <Card titleMask title="运维对象" style={{ minHeight: isShort ? heights.single : heights.least }}>
      {devices.map((device, index) => (
        <Boundary
          key={device.sn ?? index}
          subject={device}
          renderFailure={(retry) => <RetryButton onPress={retry} style={styles.lost} />}
        >
          <AssessedDeviceRow
            data={device}
            isFirst={index === 0}
            isOpen={unfolded.has(device)}
            onToggle={() => unfolded.toggle(device)}
          />
        </Boundary>
      ))}
      {data && devices.length === 0 && <Empty desc="暂无数据" />}
      {!data && <LoadState failed={!loading} onRetry={load} style={styles.waiting} />}
    </Card>
  )
}

const styles = StyleSheet.create({
  lost: { alignSelf: 'center', marginVertical: 16 },
  waiting: { minHeight: 240 },
})
