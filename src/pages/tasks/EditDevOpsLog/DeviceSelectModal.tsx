import { useState } from 'react'
import { FlatList, Image, Pressable, StyleSheet } from 'react-native'
import checked from '@/assets/img/common/checked.png'
import unchecked from '@/assets/img/common/unchecked.png'
import { TitleModal } from '@/components/dialog/TitleModal'
import { Empty } from '@/components/page/Empty'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { LoadState } from '@/components/page/LoadState'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import type { LoggedDevice } from '@/services/endpoints/tasks.records'
import { useApi } from '@/services/useApi'
import { Colors, Dimension } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'

interface Props {
  stationId: string | number
  /** Chosen so far. */
  devices: readonly LoggedDevice[]
  onConfirm: (devices: readonly LoggedDevice[]) => void
  onClose: () => void
}

const ROW = 40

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
  const height = Math.min(Dimension.deviceH - 200, Math.max(300, ROW * all.length))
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
            <DeviceRow
              name={item.name}
              isChosen={chosen.some(({ code }) => code === item.code)}
              onPress={() => toggle(item)}
            />
          )}
        />
      ) : (
        <LoadState failed={request.error !== undefined} onRetry={load} style={{ height }} />
      )}
      <FootBar>
        <FootButton type="primary" disabled={!request.data} onPress={() => onConfirm(chosen)}>
          确定
        </FootButton>
      </FootBar>
    </TitleModal>
  )
}

interface RowProps {
  name: string
  isChosen: boolean
  onPress: () => void
}

const DeviceRow = ({ name, isChosen, onPress }: RowProps) => (
  <Pressable role="checkbox" aria-checked={isChosen} style={styles.row} onPress={onPress}>
    <Text numberOfLines={1} style={[styles.name, isChosen && styles.chosen]}>
      {name}
    </Text>
    <Image source={isChosen ? checked : unchecked} fadeDuration={0} style={styles.tick} />
  </Pressable>
)

const styles = StyleSheet.create({
  row: { height: ROW, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  name: { flex: 1, fontSize: 14, color: Colors.txtDark },
  chosen: { color: Colors.blue },
  tick: { width: 17, height: 17 },
})
