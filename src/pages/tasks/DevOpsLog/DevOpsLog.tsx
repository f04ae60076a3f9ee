import { useMemo, useState } from 'react'
import { Image, Pressable, StyleSheet } from 'react-native'
import down from '@/assets/img/components/icon-arrow-bottom.png'
import add from '@/assets/img/task/add.png'
import { ActionSheetOptions } from '@/components/dialog/ActionSheetOptions'
import { ListSearchInput } from '@/components/form/ListSearchInput'
import { List } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useFlush } from '@/hooks/useFlush'
import { useLastKnown } from '@/hooks/useLastKnown'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import { useParams } from '@/hooks/useParams'
import type { QueryCondition } from '@/services/endpoints/paging'
import type { DevOpsLogRecord, LoggedDevice } from '@/services/endpoints/tasks.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { ANY_TYPE, typeFilter } from '../logs/logTypes'
import { DevOpsBrieflyCard } from './DevOpsBrieflyCard'
import { DevOpsLogCard } from './DevOpsLogCard'
import { conditionsFor, orders } from './logQuery'

export interface DevOpsLogParams {
  /** Narrows the list, such as to one device. */
  outQuery?: readonly QueryCondition[]
  /** For a new record. */
  stationId?: string | number
  stationName?: string
  deviceSimpleInfoList?: readonly LoggedDevice[]
  from?: string
}

/** Records of the work that was done at stations. */
export default function DevOpsLog() {
  const { outQuery, stationId, stationName, deviceSimpleInfoList, from } = useParams<'DevOpsLog'>()
  const navigate = useNavigate()
  const { devOpsLog, devOpsBriefly } = useApi()
  const [, loadLogs] = useRequest(devOpsLog.getlogList, { parallel: false })
  const [statistics, loadStatistics] = useLoad(devOpsBriefly.statistics)
  const month = useLastKnown(statistics.data?.data)
  const [text, setText] = useState('')
  const [type, setType] = useState(typeFilter[0])
  const [isChoosing, setIsChoosing] = useState(false)
  const conditions = useMemo(() => conditionsFor(text, type?.key, outQuery), [text, type, outQuery])

  const addLog = () => navigate('EditDevOpsLog', { type: 'add', stationId, stationName, deviceSimpleInfoList, from })

  return (
    <PageContainer title="运维日志" backgroundColor={Colors.white}>
      {month && <DevOpsBrieflyCard {...month} />}
      <ListSearchInput
        placeholder="请输入电站名称或负责人"
        maxLength={20}
        clear={false}
        rest={1000}
        onSearch={setText}
        style={styles.search}
      />
      <Pressable role="button" onPress={addLog} style={({ pressed }) => [styles.add, pressed && styles.pressed]}>
        <Image source={add} fadeDuration={0} />
        <Text style={styles.addText}>新增运维日志</Text>
      </Pressable>
      <Pressable role="button" style={styles.type} onPress={() => setIsChoosing(true)}>
        <Text style={styles.typeText}>任务类型：{type?.value}</Text>
        <Image source={down} fadeDuration={0} />
      </Pressable>
      <List<DevOpsLogRecord>
        pagination
        getData={loadLogs}
        queryConditions={conditions}
        orders={orders}
        refreshTrigger={useFlush()}
        beginsAnew
        beforeRefresh={loadStatistics}
        keyExtractor={keyOf}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
        renderItem={({ item }) => <DevOpsLogCard log={item} />}
      />
      <ActionSheetOptions
        visible={isChoosing}
        optionArr={typeFilter.map((option) => ({ ...option, selected: option.key === (type?.key ?? ANY_TYPE) }))}
        onPress={setType}
        onClose={() => setIsChoosing(false)}
      />
    </PageContainer>
  )
}

const keyOf = ({ id }: DevOpsLogRecord) => String(id)

const styles = StyleSheet.create({
  search: {
    height: 44,
    marginTop: 8,
    marginHorizontal: 16,
    borderWidth: 1,
    borderColor: '#E8E8E8',
    backgroundColor: Colors.white,
    boxShadow: '0 2px 8px rgba(0,0,0,0.05)',
  },
  add: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    marginTop: 12,
    marginHorizontal: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.blue,
    borderRadius: 4,
  },
  pressed: { opacity: 0.6 },
  addText: { fontSize: 14, color: Colors.blue },
  type: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 4, padding: 12, paddingLeft: 16 },
  typeText: { fontSize: 14, color: Colors.txtLight },
  rows: { paddingBottom: 12 },
})
