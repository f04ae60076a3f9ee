import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { AlarmRecord } from '@/services/endpoints/messages.records'
import { Colors } from '@/theme'
import { AlarmListCard } from './AlarmListCard'
import type { AlarmTab } from './alarmQuery'

interface Props {
  data: AlarmRecord
  activeTab: AlarmTab
}

/** An alarm among the results of a search: one that was relieved there stays for now, without its buttons. */
export function FoundAlarm({ data, activeTab }: Props) {
  const [tab, setTab] = useState(activeTab)
  return (
    <View style={styles.card}>
      <AlarmListCard data={data} activeTab={tab} refreshList={() => setTab('true')} />
    </View>
  )
}

const styles = StyleSheet.create({
  card: { marginTop: 16, marginHorizontal: 16, padding: 16, borderRadius: 8, backgroundColor: Colors.white },
})
