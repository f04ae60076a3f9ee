import { useMemo, useState } from 'react'
import { StyleSheet } from 'react-native'
import { List } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import type { EarlyWarningRecord } from '@/services/endpoints/messages.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { EarlyWarningCard } from './EarlyWarningCard'
import { EarlyWarningHeader } from './EarlyWarningHeader'
import { relieved, type WarningTab } from './warningTabs'

/** Stations that make too little of their sun, now or earlier. */
export default function EarlyWarningPage() {
  const [, load] = useRequest(useApi().warning.index, { parallel: false })
  // A new record with each press: also the tab in front loads anew.
  const [chosen, setChosen] = useState<{ tab: WarningTab }>({ tab: 'false' })
  const getData = useMemo(
    () => () => load({ orders: [], queryConditions: relieved(chosen.tab), resolvedFlag: chosen.tab }),
    [load, chosen],
  )
  return (
    <PageContainer title="预警列表" backgroundColor="#F6F8FD">
      <EarlyWarningHeader activeTab={chosen.tab} onChange={(tab) => setChosen({ tab })} />
      <List<EarlyWarningRecord>
        key={chosen.tab}
        getData={getData}
        keyExtractor={({ warningId }, index) => `${warningId}-${index}`}
        contentContainerStyle={styles.rows}
        renderItem={({ item }) => <EarlyWarningCard data={item} />}
      />
    </PageContainer>
  )
}

const styles = StyleSheet.create({ rows: { flexGrow: 1, paddingBottom: 16 } })
