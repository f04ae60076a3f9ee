import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { G6Graph } from '@/components/graph/G6Graph'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { Colors } from '@/theme'
import { DEVICE_TYPE_MAP } from '@/utils/constants'
import { entriesOf } from '@/utils/entriesOf'
import { useBuild } from '../useBuild'
import { MountModal } from './MountModal'
import { type Change, type MountNode, mountTree } from './mounts'

/** The third step: which device hangs on which node of the topology. */
export function BindDevice() {
  const { stationName, content } = useBuild()
  const { deviceMountInfos, topologyDraftInfo } = content ?? {}
  const draft = topologyDraftInfo?.draftNodeInfo
  const tree = useMemo(() => draft && mountTree(draft), [draft])
  const [node, setNode] = useState<MountNode>()
  const [change, setChange] = useState<Change>()
  const [open, setOpen] = useState(false)
  const edit = (pressed: MountNode) => {
    setNode(pressed)
    setChange(undefined)
    setOpen(true)
  }

  return (
    <View style={styles.step}>
      <Text numberOfLines={2} style={styles.station}>
        {stationName}
      </Text>
      <View style={styles.counts}>
        {entriesOf(deviceMountInfos).map(({ type, mountedCount, inputCount }) => (
          <Text key={type} style={styles.count}>
            {`${(type && DEVICE_TYPE_MAP[type]) ?? '设备'}已录入：`}
            <TextNumber style={styles.mounted}>{mountedCount ?? 0}</TextNumber>
            {`台/${inputCount ?? 0}台`}
          </Text>
        ))}
      </View>
      <View style={styles.graph}>
        <G6Graph kind="mounting" tree={tree} onPress={edit} />
      </View>
      <Text style={styles.hint}>
        请根据电站电气图纸，点击节点录入设备；最下方节点均支持录入多台逆变器，其它节点允许录入二台电表（主表+辅助表），不允许直接挂载辅助表
      </Text>
      <MountModal
        visible={open}
        draftId={topologyDraftInfo?.id}
        node={node}
        change={change}
        onChange={setChange}
        onClose={() => setOpen(false)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  station: {
    marginTop: 16,
    marginHorizontal: 16,
    fontSize: 16,
    lineHeight: 24,
    fontWeight: 'bold',
    textAlign: 'center',
    color: Colors.txtDark,
  },
  counts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 4, marginTop: 8, marginHorizontal: 16 },
  count: { fontSize: 12, lineHeight: 20, color: Colors.txtLight },
  mounted: { fontSize: 16, fontWeight: 'bold', color: Colors.txtDark },
  graph: { flex: 1, marginTop: 8, marginHorizontal: 16 },
  hint: { paddingHorizontal: 16, paddingVertical: 8, fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})
