import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Hint } from '@/components/dialog/tooltip/Hint'
import { offlineDataToast } from '@/components/dialog/tooltip/hints'
import { G6Graph } from '@/components/graph/G6Graph'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { useConvert } from '@/hooks/useConvert'
import { useDevicePage } from '@/hooks/useOpenDevice'
import { source, useSource } from '@/hooks/useSource'
import { groups } from '@/services/endpoints/groups'
import type { DeviceTopology } from '@/services/endpoints/monitoring.records'
import { Colors } from '@/theme'
import { deviceTree, type TreeNode } from './deviceTree'

interface Props {
  /** Of a system, in "2.0" of a station. */
  id?: string | number
}

const nodesOf = ({ topologyDeviceNodes }: DeviceTopology) => topologyDeviceNodes

const topology = {
  '3.0': source(groups['3.0'].pvTopology.devices, ({ id }: Props) => ({ id }), nodesOf),
  '2.0': source(groups['2.0'].appVersion.topology, ({ id }: Props) => ({ stationId: id }), nodesOf),
}

/** How devices are connected, and how each of them is. */
export default function DeviceTopologyView({ id }: Props) {
  const [nodes, { data, loading, error }, load] = useSource(topology, id === undefined ? null : { id })
  const convert = useConvert()
  const tree = useMemo(() => deviceTree(nodes, convert), [nodes, convert])
  const pageOf = useDevicePage()
  const [explains, setExplains] = useState(false)

  const press = ({ deviceThing, device }: TreeNode, place = -1) => {
    const { needJudgeOfflineFlag, offlineFlag } = deviceThing?.rRealTimeTagInfos?.[place]?.data ?? {}
    if (needJudgeOfflineFlag && offlineFlag) setExplains(true)
    else if (device) pageOf(device)?.()
  }

  if (!data) return <LoadState request={{ loading, error }} onRetry={load} />
  if (!tree) return <Empty style={styles.place} desc="暂无数据" />
  return (
    <View style={styles.place}>
      <G6Graph kind="devices" tree={tree} onPress={press} />
      {explains && <Hint text={offlineDataToast} onClose={() => setExplains(false)} />}
    </View>
  )
}

const styles = StyleSheet.create({ place: { flex: 1, backgroundColor: Colors.white } })
