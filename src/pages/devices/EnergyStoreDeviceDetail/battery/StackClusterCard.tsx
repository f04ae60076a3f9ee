/*
 * Shows a cluster of a stack by giving ClusterBody a title bar with icon, name and status, and
 * pack charges without decimals. It passes a copy of the cluster whose `normal` is forced to a
 * boolean, so the marker is drawn in every case, as the error one when the flag is missing.
 */
import { Image, StyleSheet, View } from 'react-native'
import clusterIcon from '@/assets/img/storage/cluster.png'
import { Text } from '@/components/text/Text'
import type { BatteryCluster } from '@/services/endpoints/storage.records'
import { ClusterBody } from './ClusterBody'
import { statusColorMap } from './statusColorMap'

/** A cluster below a stack. */
export function StackClusterCard({ detail }: { detail: BatteryCluster }) {
  // Undefined for a missing or unlisted status, and the bar then ends with the name.
  const state = statusColorMap[detail.deviceStatus?.statisticStatus ?? '']
  return (
    <ClusterBody
      detail={{ ...detail, normal: Boolean(detail.normal) }}
      socDecimals={0}
      title={
        <View style={styles.bar}>
          <Image source={clusterIcon} fadeDuration={0} style={styles.icon} />
          <Text numberOfLines={1} style={styles.name}>
            {detail.name}
          </Text>
          {state && <Text style={[styles.state, { color: state.color }]}>{state.label}</Text>}
        </View>
      }
    />
  )
}

/**
 * `name` takes all the free width, which pushes the status to the right end and cuts a long name
 * short.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 38,
    paddingLeft: 14,
    paddingRight: 16,
    borderBottomWidth: 1,
    borderBottomColor: '#DFE3EB',
    backgroundColor: '#FCFCFF',
  },
  icon: { width: 15, height: 15, marginRight: 8 },
  name: { flex: 1, fontSize: 12, lineHeight: 16, fontWeight: 'bold', color: '#191C26' },
  state: { marginLeft: 8, fontSize: 12, lineHeight: 16, fontWeight: 'bold' },
})
