import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { ListRow } from '@/components/list/ListRow'
import { openRow } from '@/components/list/openRow'
import { SwipeRow } from '@/components/list/SwipeRow'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { useBackDataCallback } from '@/hooks/useBackDataCallback'
import { useSend } from '@/hooks/useSend'
import type { DeviceEntry } from '@/services/endpoints/builds.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { AddButton } from '../AddButton'
import { useBuild } from '../useBuild'
import { DeviceCard } from './DeviceCard'
import type { DeviceKind } from './devices'
import { InputCollector } from './InputCollector'
import { InputInverter } from './InputInverter'
import { InputMeter } from './InputMeter'

/** The first step: the devices of the station, by their serial numbers. */
export function DeviceList() {
  const { stationId, content, reload, unlessOver, requireOpen } = useBuild()
  const inverters = entriesOf(content?.inverters)
  const meters = entriesOf(content?.electricMeters)
  const navigation = useNavigation()
  const [shown, show] = useState<DeviceKind>()
  const underLoading = useUnderLoading()
  const [, sendDeletion] = useRequest(useApi().stationBuild.delete)
  const [, remove] = useSend(async (id: DeviceEntry['id']) => {
    try {
      await requireOpen()
      await underLoading(sendDeletion({ id, stationId }))
    } finally {
      // Also after a failure: perhaps only the answer was lost.
      await reload()
    }
  })
  // Both pages of a meter change what its card says.
  const actionCode = useBackDataCallback(() => void reload())

  const open = (kind: DeviceKind) => unlessOver(() => show(kind))
  const sheet = (kind: DeviceKind) => ({
    visible: shown === kind,
    onOpen: () => show(kind),
    onClose: () => show(undefined),
  })
  const renderDevice = ({ item }: { item: DeviceEntry }) => {
    const { id, templateCode } = item
    return (
      <SwipeRow width={48} onDelete={unlessOver(() => remove(id))} style={styles.row}>
        <DeviceCard
          device={item}
          onConfigure={unlessOver(() =>
            navigation.navigate('MeterConfigure', { id, stationId, actionCode, templateCode }),
          )}
          onCheck={unlessOver(() => navigation.navigate('MeterData', { id, stationId, actionCode }))}
        />
      </SwipeRow>
    )
  }

  return (
    <>
      <FlatList
        data={[...meters, ...inverters]}
        keyExtractor={({ id }) => String(id)}
        renderItem={(row) => <ListRow {...row} draw={renderDevice} />}
        onScroll={openRow.close}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <>
            <View style={styles.buttons}>
              <AddButton label="逆变器SN录入" onPress={open('inverter')} style={styles.button} />
              <AddButton label="电能表SN录入" onPress={open('meter')} style={styles.button} />
            </View>
            <View style={styles.buttons}>
              <AddButton label="红外数据采集器SN录入" onPress={open('collector')} style={styles.button} />
            </View>
            <View style={styles.counts}>
              <Count label="逆变器已录入： " count={inverters.length} />
              <Count label="数据采集器已录入： " count={meters.length} />
            </View>
          </>
        }
      />
      <InputInverter {...sheet('inverter')} />
      <InputMeter {...sheet('meter')} />
      <InputCollector {...sheet('collector')} />
    </>
  )
}

const Count = ({ label, count }: { label: string; count: number }) => (
  <Text style={styles.count}>
    {label}
    <TextNumber style={styles.figure}>{count}</TextNumber> 台
  </Text>
)

const styles = StyleSheet.create({
  list: { paddingVertical: 16 },
  buttons: { flexDirection: 'row', gap: 12, marginHorizontal: 16, marginBottom: 12 },
  button: { flex: 1, height: 64 },
  counts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, marginHorizontal: 16, marginBottom: 8 },
  count: { fontSize: 12, lineHeight: 24, color: Colors.txtLight },
  figure: { fontSize: 16, color: Colors.txtDark },
  row: { marginTop: 8 },
})
