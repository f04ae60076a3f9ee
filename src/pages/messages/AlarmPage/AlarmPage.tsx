import { useEffect, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { List } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import { useEvent } from '@/hooks/useEvent'
import { useFlush } from '@/hooks/useFlush'
import { useLastKnown } from '@/hooks/useLastKnown'
import { useLoad } from '@/hooks/useLoad'
import { useOpenSearch } from '@/hooks/useOpenSearch'
import { useParams } from '@/hooks/useParams'
import type { AlarmRecord } from '@/services/endpoints/messages.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { checkPermission } from '@/store/checkPermission'
import { Colors } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'
import { AlarmListCard } from './AlarmListCard'
import { AlarmListHeader, SEARCH_HINT } from './AlarmListHeader'
import { type AlarmQuery, type AlarmTab, allOf, conditionsOf } from './alarmQuery'
import { alarmRules } from './alarmRules'
import { FoundAlarm } from './FoundAlarm'
import { RelieveModal } from './RelieveModal'
import { SelectionBar, Tick } from './SelectionBar'
import { useRelief } from './useRelief'
import { useSelection } from './useSelection'

export interface AlarmPageParams {
  /** Opens the search for it. */
  alarmName?: string
}

/** The alarms of all devices that the user may see. They can be relieved one by one or together. */
export default function AlarmPage() {
  const { permissions } = alarmRules[useWorkspace().id]
  const { alarmStatic } = useApi()
  const [, loadAlarms] = useRequest(alarmStatic.index, { parallel: false })
  const [, relieveAll] = useRequest(alarmStatic.batch)
  const [query, setQuery] = useState(allOf('false'))
  const [counts, loadCounts] = useLoad(alarmStatic.count, { isResolvedFlag: query.tab })
  const [relieved, setRelieved] = useState(0)
  const refreshTrigger = useFlush() + relieved
  const selection = useSelection()
  /** What the dialog is about, whatever becomes of the list below it. */
  const [asked, setAsked] = useState(selection.chosen)
  const count = useLastKnown(asked.length || undefined)

  const conditions = useMemo(() => conditionsOf(query), [query])
  const extraQueryParams = useMemo(() => ({ resolvedFlag: query.tab }), [query.tab])
  const change = (next: AlarmQuery) => {
    selection.forget()
    setQuery(next)
  }
  const search = useAlarmSearch(query.tab, () => query.tab === 'false' || change(allOf('false')))
  const refresh = () => setRelieved((before) => before + 1)
  const relieve = useRelief(asked, (over) => {
    setAsked((before) => before.filter((id) => !over.includes(id)))
    refresh()
  })
  const mayRelieveAll =
    query.tab === 'false' && (!permissions.relieveAll || checkPermission(permissions.relieveAll) === true)

  return (
    <PageContainer title="告警" safeAreaShown backgroundColor="#F6F8FD">
      <AlarmListHeader query={query} onChange={change} counts={counts.data?.data?.levelDataList} onSearch={search} />
      <List<AlarmRecord>
        key={query.tab}
        pagination
        getData={loadAlarms}
        queryConditions={conditions}
        extraQueryParams={extraQueryParams}
        orders={NO_ORDERS}
        refreshTrigger={refreshTrigger}
        beforeRefresh={loadCounts}
        covered={asked.length > 0}
        afterFech={selection.follow}
        keyExtractor={keyOf}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
        extraData={selection}
        renderItem={({ item }) => (
          <View style={styles.row}>
            {selection.canTick(item) && (
              <Tick
                label={`选择${item.deviceName ?? ''}`}
                ticked={selection.chosen.includes(item.alarmId)}
                onPress={() => selection.toggle(item.alarmId)}
              />
            )}
            <AlarmListCard
              data={item}
              activeTab={query.tab}
              refreshList={() => {
                selection.clear()
                refresh()
              }}
            />
          </View>
        )}
      />
      {mayRelieveAll && (
        <SelectionBar
          selection={selection}
          operateText="批量解除告警"
          onConfirm={() => {
            setAsked(selection.chosen)
            selection.clear()
          }}
        />
      )}
      <RelieveModal
        visible={asked.length > 0}
        question="确认是否全部解除当前告警？"
        subject={`已选${count}条`}
        remark="批量解除"
        onClose={() => setAsked([])}
        onRelieve={(remark) => relieve(() => relieveAll({ alarmIds: asked, remark }))}
      />
    </PageContainer>
  )
}

/** Opens the search, at once for whatever other screens want to know of: that is about the present alarms. */
function useAlarmSearch(shown: AlarmTab, showPresent: () => unknown) {
  const link = useParams<'AlarmPage'>()
  const open = useOpenSearch()
  const [, findAlarms] = useRequest(useApi().alarmStatic.index, { parallel: false })
  const search = useEvent((tab: AlarmTab, text?: string) =>
    open({
      getData: findAlarms,
      renderItem: ({ item }: { item: AlarmRecord }) => <FoundAlarm key={item.alarmId} data={item} activeTab={tab} />,
      placeholder: SEARCH_HINT,
      queryCondition: { column: 'keyword', matchType: 'Like' },
      extraQueryParams: { resolvedFlag: tab === 'true' },
      reloadsOnReturn: true,
      ...(text && { defaultSearchValue: text }),
    }),
  )
  const follow = useEvent(({ alarmName }: AlarmPageParams) => {
    if (!alarmName) return
    showPresent()
    search('false', alarmName)
  })
  // Each way here brings new params, also while the list is open.
  useEffect(() => follow(link), [link, follow])
  return () => search(shown)
}

const NO_ORDERS = [] as const

const keyOf = ({ alarmId }: AlarmRecord) => String(alarmId)

const styles = StyleSheet.create({
  rows: { paddingTop: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
})
