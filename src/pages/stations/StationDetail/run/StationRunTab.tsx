import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SystemSegment } from '@/components/station/SystemSegment'
import { useStationPermission } from '@/hooks/useStationPermission'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
import type { StationTabProps } from '../tabs'
import { PvSystemCard } from './PvSystemCard'
import { itemToOpen, type RunItem, runItems } from './runItems'
import { StorageSystemRun } from './storage/StorageSystemRun'
import { UsePower } from './usePower/UsePower'

/** How the systems of a station run, one at a time, and what the site uses. */
export function StationRunTab(props: StationTabProps) {
  const { station, systemId } = props
  const items = runItems(station.systems, useStationPermission())
  const [chosenKey, choose] = useState(systemId)
  const item = itemToOpen(items, chosenKey)
  return (
    <View style={styles.tab}>
      <SystemSegment items={items} activeKey={item?.key} onChange={choose} />
      <View style={styles.item}>{item && <ItemView {...props} item={item} />}</View>
    </View>
  )
}

function ItemView({ station, item: { system } }: StationTabProps & { item: RunItem }) {
  if (!system) return <UsePower stationId={station.id} />
  const { systemType, systemName } = system
  const systemId = String(system.systemId)
  switch (systemType) {
    case SYSTEM_TYPE_ENUM.DistributedPV:
      return (
        <PvSystemCard
          stationId={station.id}
          stationName={station.name}
          systemId={systemId}
          systemName={systemName}
          envMonitorStatus={station.environmentStatus}
        />
      )
    case SYSTEM_TYPE_ENUM.EssStation:
      return <StorageSystemRun id={systemId} systemName={systemName} />
    default:
      return null
  }
}

const styles = StyleSheet.create({ tab: { paddingHorizontal: 16, paddingTop: 12 }, item: { marginTop: 16 } })
