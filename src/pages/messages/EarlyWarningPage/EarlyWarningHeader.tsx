import { StyleSheet, View } from 'react-native'
import { ListTabs } from '@/components/basic/ListTabs'
import { SearchEntry } from '@/components/form/SearchEntry'
import { useListSearch } from '@/hooks/useListSearch'
import { useTrackTab } from '@/hooks/useTrackTab'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { EarlyWarningCard } from './EarlyWarningCard'
import { relieved, type WarningTab, warningTabs } from './warningTabs'

const SEARCH_HINT = '请输入电站名称'

interface Props {
  activeTab: WarningTab
  onChange: (tab: WarningTab) => void
}

export function EarlyWarningHeader({ activeTab, onChange }: Props) {
  useTrackTab(activeTab === 'false' ? 'EarlyWarningPage-Tab-Current' : 'EarlyWarningPage-Tab-History')
  const search = useListSearch(useApi().warning.index, {
    placeholder: SEARCH_HINT,
    column: 'stationName',
    renderItem: ({ item }) => <EarlyWarningCard data={item} />,
    extraQueryConditions: relieved(activeTab),
  })
  return (
    <View style={styles.header}>
      <ListTabs tabs={warningTabs} activeKey={activeTab} onPress={({ key }) => onChange(key)} style={styles.tabs} />
      <SearchEntry placeholder={SEARCH_HINT} onPress={search} />
    </View>
  )
}

const styles = StyleSheet.create({
  header: { gap: 12, paddingHorizontal: 16, paddingVertical: 12, backgroundColor: Colors.white },
  tabs: { justifyContent: 'space-around' },
})
