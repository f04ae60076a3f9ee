/*
 * Lays out the ledger page: the station's name, construction state and optional note on top, then
 * the tabs and the content of the chosen one. The frame itself holds only which tab is chosen; the
 * request and the contents come from the caller. Without data it shows a loading or failed state,
 * or an empty page while the request neither runs nor has failed. As soon as there is data, it
 * takes precedence over loading and error.
 */
import { Fragment, type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ListTabs } from '@/components/basic/ListTabs'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useTrackTab } from '@/hooks/useTrackTab'
import type { LedgerStationHeader } from '@/services/endpoints/ledger.records'
import type { RequestState } from '@/services/useRequest'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'
import { useWorkspace } from '@/workspace/useWorkspace'
import { ConstructionState } from './ConstructionState'
import { type LedgerTab, ledgerLooks, trackedNames } from './ledgerLooks'

interface Props {
  /** Of the station's name and state. */
  request: RequestState<LedgerStationHeader>
  onRetry: () => void
  /** Below the name. */
  note?: string
  /** Each is drawn while its tab is in front, and begins anew with it. */
  contents: Record<LedgerTab, ReactNode>
}

/** The ledger of one station: its name above four tabs. */
export function LedgerFrame({ request: { data, loading, error }, onRetry, note, contents }: Props) {
  const { tabs } = ledgerLooks[useWorkspace().id]
  const [tab, setTab] = useState<LedgerTab>('stationBasicInfo')
  // Looked up by the key of the tab, not by its label, so a tab is tracked under the same name in
  // both workspaces.
  useTrackTab(trackedNames[tab])
  // An answer without a body leaves both values undefined. The name then reads MISSING, and the
  // construction state is still drawn, because undefined also differs from 'InService'.
  const { stationName, statusOfConstruction } = data?.data ?? {}
  return (
    <PageContainer title="资产台账" backgroundColor={Colors.white} safeAreaShown>
      {!data && (loading || error !== undefined) && <LoadState failed={!loading} onRetry={onRetry} />}
      {data && (
        <>
          <View style={styles.head}>
            <View style={styles.station}>
              <Text role="heading" style={styles.name}>
                {stationName || MISSING}
              </Text>
              {statusOfConstruction !== 'InService' && <ConstructionState code={statusOfConstruction} />}
            </View>
            {note ? <Text style={styles.note}>{note}</Text> : null}
          </View>
          <ListTabs tabs={tabs} activeKey={tab} onPress={({ key }) => setTab(key)} style={styles.tabs} />
          <Fragment key={tab}>{contents[tab]}</Fragment>
        </>
      )}
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  head: { padding: 16, borderBottomWidth: 10, borderBottomColor: '#F6F9FC' },
  station: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Colors.txtDark },
  note: { marginTop: 6, fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  tabs: { height: 50, marginTop: 12, paddingHorizontal: 16 },
})
