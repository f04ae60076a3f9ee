import { StyleSheet } from 'react-native'
import { Footer } from '@/components/page/Footer'
import { FaultPage } from '@/pages/devices/FaultDetail/FaultPage'
import { useStationFaults } from '@/pages/devices/FaultDetail/useStationFaults'
import { fault } from '@/services/endpoints/devices'
import { FaultEntryCard } from './FaultEntryCard'
import { entriesIn, type FaultEntry } from './faultEntries'

/** What is wrong with a station: its warning, its hazards and its inverters. */
export default function FaultDetail() {
  const [request, load] = useStationFaults(fault.detail)
  return (
    <FaultPage
      request={request}
      load={load}
      unnamed="-"
      link="查看电站"
      rows={entriesIn(request.data?.data)}
      renderRow={renderEntry}
      footer={<Footer style={styles.footer} />}
    />
  )
}

const renderEntry = (entry: FaultEntry) => <FaultEntryCard data={entry} />

const styles = StyleSheet.create({ footer: { marginTop: 10, marginBottom: 42 } })
