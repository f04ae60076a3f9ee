import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { AlarmTagItem } from '@/components/alarm/AlarmTagItem'
import { ListTabs } from '@/components/basic/ListTabs'
import { GeneralFilterModal } from '@/components/form/GeneralFilterModal'
import { SearchEntry } from '@/components/form/SearchEntry'
import { useLoad } from '@/hooks/useLoad'
import { useTrackTab } from '@/hooks/useTrackTab'
import type { AlarmLevelCount } from '@/services/endpoints/messages.records'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { alarmListCardTagMap, filterConfig } from '@/utils/codes/alarm'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'
import { toggled } from '@/utils/toggled'
import { useWorkspace } from '@/workspace/useWorkspace'
import { type AlarmQuery, type AlarmTab, allOf } from './alarmQuery'
import { alarmRules } from './alarmRules'

export const SEARCH_HINT = '请输入电站/设备/故障名称等'

const tabs: readonly { key: AlarmTab; label: string }[] = [
  { key: 'false', label: '当前告警' },
  { key: 'true', label: '历史告警' },
]

const allLevels = [0, 1, 2, 3]

interface Props {
  query: AlarmQuery
  onChange: (query: AlarmQuery) => void
  /** Of each level; nothing until somebody has counted. */
  counts?: readonly AlarmLevelCount[]
  onSearch: () => void
}

/** What the list is about: which alarms, how grave, of which devices. */
export function AlarmListHeader({ query, onChange, counts, onSearch }: Props) {
  useTrackTab(query.tab === 'false' ? 'AlarmPage-Tab-Current' : 'AlarmPage-Tab-History')
  const { sortsLevels } = alarmRules[useWorkspace().id]
  const deviceTypes = useDeviceTypes()
  const chosenTypes = useMemo(() => [{ key: 'deviceTemplateCode', value: [...query.types] }], [query.types])
  const known = entriesOf(counts)
  const levels = known.length > 0 ? known : allLevels.map((level) => ({ level, count: counts ? 0 : MISSING }))
  return (
    <View style={styles.header}>
      <ListTabs
        tabs={tabs}
        activeKey={query.tab}
        onPress={({ key }) => key === query.tab || onChange(allOf(key))}
        style={styles.tabs}
      />
      <View style={styles.levels}>
        {(sortsLevels ? [...levels].sort((one, other) => one.level - other.level) : levels).map(({ level, count }) => {
          const { label, textColor, bgColor } = alarmListCardTagMap[level] ?? {}
          const isChosen = query.levels.includes(level)
          return (
            <AlarmTagItem
              key={level}
              type={level}
              value={count}
              label={label}
              textColor={textColor}
              backgroundColor={isChosen ? bgColor : '#F1F1F1'}
              borderColor={isChosen ? textColor : 'transparent'}
              onSelect={() => onChange({ ...query, levels: toggled(query.levels, level) })}
            />
          )
        })}
      </View>
      <View style={styles.search}>
        <SearchEntry placeholder={SEARCH_HINT} onPress={onSearch} style={styles.entry} />
        <GeneralFilterModal
          filterConfig={deviceTypes}
          defaultValue={chosenTypes}
          onConfirm={([group]) => onChange({ ...query, types: group?.value ?? [] })}
        />
      </View>
    </View>
  )
}

function useDeviceTypes() {
  const { listsDeviceTypes } = alarmRules[useWorkspace().id]
  const [{ data }] = useLoad(useApi().device.type, listsDeviceTypes ? {} : null)
  return useMemo(() => {
    if (!listsDeviceTypes) return filterConfig
    const types = entriesOf(data?.data?.dataList)
    const filterOptions = types.map(({ deviceName = '', deviceCode = '' }) => ({
      label: deviceName,
      value: deviceCode,
    }))
    return types.length > 0 ? [{ title: '设备类型', key: 'deviceTemplateCode', filterOptions }] : []
  }, [listsDeviceTypes, data])
}

const styles = StyleSheet.create({
  header: { paddingBottom: 12, backgroundColor: Colors.white },
  tabs: { justifyContent: 'space-around', marginTop: 12 },
  levels: { flexDirection: 'row', marginTop: 12, marginHorizontal: 11 },
  search: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 12, marginHorizontal: 16 },
  entry: { flex: 1 },
})
