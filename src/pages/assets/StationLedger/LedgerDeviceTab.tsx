/*
 * Shows a station's device counts as cards and opens a modal with the devices behind a tapped
 * count. The summary goes through deviceGroups into the cards; a tap hands its DeviceCount to
 * list, which has devicesQuery build the query and puts the answer into the listed state. The open
 * state is kept apart from listed, so the modal can be hidden without losing its title and rows.
 * As long as listed has no devices, the modal counts as loading.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { Empty } from '@/components/page/Empty'
import type { LedgerDevice, LedgerDeviceSummary, LedgerSystem } from '@/services/endpoints/ledger.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { DEVICE_CODE_MAP } from '@/utils/codes/device'
import { entriesOf } from '@/utils/entriesOf'
import { CANCELED, reasonOf } from '@/utils/failures'
import { DeviceGroupCard } from './DeviceGroupCard'
import { type DeviceCount, deviceGroups, devicesQuery, devicesTitle, pvSystemIds } from './deviceGroups'
import { LedgerDeviceListModal } from './LedgerDeviceListModal'

interface Props {
  data: LedgerDeviceSummary
  system: readonly LedgerSystem[]
  stationId: string | number
}

/** The figure that was tapped, and the devices behind it as soon as they have come. */
interface Listed {
  count: DeviceCount
  devices?: LedgerDevice[]
}

/** The devices of a station by kind and maker; a figure opens the list behind it. */
export function LedgerDeviceTab({ data, system: systems, stationId }: Props) {
  const toast = useToast()
  const [, loadDevices, handle] = useRequest(useApi().ledgerV2.devicePage, { parallel: false })
  const [listed, setListed] = useState<Listed>()
  const [open, setOpen] = useState(false)
  const pvSystems = pvSystemIds(systems)
  const groups = deviceGroups(data, pvSystems.length > 0)

  async function list(count: DeviceCount) {
    // Dropping the former devices first gives the modal its new title and the loading state at
    // once, instead of the rows of the figure tapped before.
    setListed({ count })
    setOpen(true)
    try {
      const { data: page } = await loadDevices(devicesQuery(count, stationId, pvSystems))
      setListed({ count, devices: entriesOf(page?.dataList) })
    } catch (error) {
      // A canceled request ends without a toast and leaves the modal alone: closing it here could
      // also shut a list that a newer tap has opened.
      if (error === CANCELED) return
      setOpen(false)
      toast(reasonOf(error), SHORT)
    }
  }

  function close() {
    setOpen(false)
    handle.abort()
  }

  // Stands below the hooks, since React needs the same hooks in the same order on each render.
  if (groups.length === 0) return <Empty />
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.cards}>
      {groups.map((group) => (
        <DeviceGroupCard key={group.tag} {...group} onPress={list} />
      ))}
      <LedgerDeviceListModal
        visible={open}
        loading={!listed?.devices}
        title={listed ? devicesTitle(listed.count) : ''}
        devices={(listed?.devices ?? []).map(({ name, sn }) => ({
          name,
          code: sn,
          icon: DEVICE_CODE_MAP[listed?.count.deviceType ?? '']?.listIcon,
        }))}
        onClose={close}
      />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F5F9FC' },
  cards: { gap: 16, padding: 16, paddingBottom: 24 },
})
