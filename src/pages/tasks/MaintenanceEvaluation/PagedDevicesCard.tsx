import { useMemo, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Card } from '@/components/basic/Card'
import { List } from '@/components/list/List'
import type { AssessedDevice } from '@/services/endpoints/tasks.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { AssessedDeviceRow } from './AssessedDeviceRow'
import { type DevicesProps, deviceQuery, devicesOf, heights } from './devices'
import { useUnfolded } from './useUnfolded'

/** The card stands in the middle of the page. */
const NoFooter = () => null

/** The repaired devices, page by page in what is left of the screen. */
export function PagedDevicesCard({ taskId = '' }: DevicesProps) {
  const [, loadDevices] = useRequest(useApi().maintainTask.page, { parallel: false })
  const conditions = useMemo(() => devicesOf(taskId), [taskId])
  const [total, setTotal] = useState<number>()
  const unfolded = useUnfolded()
  const isShort = total === 1 && unfolded.none
  return (
    <Card
      titleMask
      title="运维对象"
      style={isShort ? { height: heights.single } : [styles.rest, { minHeight: heights.leastScrolling }]}
      blockStyle={styles.rest}
      contentStyle={styles.rest}
    >
      <List<AssessedDevice>
        pagination
        getData={loadDevices}
        queryConditions={conditions}
        extraQueryParams={deviceQuery}
        fetchResponse={({ data }) => setTotal(data?.total)}
        ListFooterComponent={NoFooter}
        keyExtractor={({ sn }, index) => String(sn ?? index)}
        extraData={unfolded}
        renderItem={({ item, index }) => (
          <AssessedDeviceRow
            data={item}
            isFirst={index === 0}
            isOpen={unfolded.has(item)}
            onToggle={() => unfolded.toggle(item)}
          />
        )}
      />
    </Card>
  )
}

const styles = StyleSheet.create({ rest: { flex: 1 } })
