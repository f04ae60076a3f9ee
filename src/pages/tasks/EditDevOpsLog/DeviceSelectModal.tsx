import { useState } from 'react'
import { FlatList } from 'react-native'
import { TitleModal } from '@/components/dialog/TitleModal'
import { CHECK_ROW, CheckRow } from '@/components/form/CheckRow'
import { Empty } from '@/components/page/Empty'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { LoadState } from '@/components/page/LoadState'
import { useLoad } from '@/hooks/useLoad'
import type { LoggedDevice } from '@/services/endpoints/tasks.records'
import { useApi } from '@/services/useApi'
import { Dimension } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'

interface Props {
  stationId: string | number
  /** Chosen so far. */
  devices: readonly LoggedDevice[]
  onConfirm: (devices: readonly LoggedDevice[]) => void
  onClose: () => void
}

/** The devices of a station, of which any number can be chosen. */
export function DeviceSelectModal({ stationId, devices, onConfirm, onClose }: Props) {
  const [request, load] = useLoad(useApi().devOpsLog.getsceneMaintainDevices, { id: stationId })
  const all = entriesOf(request.data?.data?.dataList)
  const [chosen, setChosen] = useState(devices)
  const toggle = ({ code, name }: LoggedDevice) =>
    setChosen((last) =>
      last.some((device) => device.code === code)
        ? last.filter((device) => device.code !== code)
        : [...last, { code, name }],
    )
  const height = Math.min(Dimension.deviceH - 200, Math.max(300, CHECK_ROW * all.length))
  return (
    <TitleModal visible title="请选择设备" isSafeArea onClose={onClose}>
      {request.data ? (
        <FlatList
          data={all}
          extraData={chosen}
          keyExtractor={({ code }) => code}
          style={{ height }}
          ListEmptyComponent={<Empty />}
          renderItem={({ item }) => (
            <CheckRow
              name={item.name}
              isChosen={chosen.some(({ code }) => code === item.code)}
              onPress={() => toggle(item)}
            />
          )}
        />
      ) : (
        <LoadState request={request} onRetry={load} style={{ height }} />
      )}
      <FootBar>
        <FootButton type="primary" disabled={!request.data} onPress={() => onConfirm(chosen)}>
          确定
        </FootButton>
      </FootBar>
    </TitleModal>
  )
}
