import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { ListSearchInput } from '@/components/form/ListSearchInput'
import { List } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import { useFlush } from '@/hooks/useFlush'
import { useNavigate } from '@/hooks/useNavigate'
import { useParams } from '@/hooks/useParams'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import type { QuickBuildProject, QuickBuildStatus } from '@/services/endpoints/builds.records'
import type { QueryCondition } from '@/services/endpoints/paging'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { QuickBuildItem } from './QuickBuildItem'

/** What the wizard tells when it is left. */
export interface StationBuildParams {
  stationId?: string | number
  latestStatus?: QuickBuildStatus
}

const OLD_VERSION = '该电站数字化建设为旧版本功能操作，不支持查看，请至PC端管理平台进行查看和变更'

/** The stations that the user's company brings onto the platform. */
export default function StationBuild() {
  const { stationId, latestStatus } = useParams<'StationBuild'>()
  const [, getBuilds] = useRequest(useApi().stationBuild.index, { parallel: false })
  const navigate = useNavigate()
  const toast = useToast()
  const [text, setText] = useState('')
  const queryConditions = useMemo<QueryCondition[]>(
    () => [{ column: 'contractCode,stationName', matchType: 'Like', matchValue: text }],
    [text],
  )
  const left = useMemo(
    () => (latestStatus === undefined ? undefined : { idKey: 'stationId', stationId, latestStatus }),
    [stationId, latestStatus],
  )
  // What the wizard tells stands in for a renewal on that return alone.
  const [told, setTold] = useState(left)
  useUpdateEffect(() => setTold(left), [useFlush()])

  const open = ({ stationId: id, stationName: name, isHistoryData }: QuickBuildProject) =>
    isHistoryData ? toast(OLD_VERSION, SHORT) : navigate('StationBuildCycle', { id, name })

  return (
    <PageContainer title="快速建站" backgroundColor={Colors.white}>
      <View style={styles.search}>
        <ListSearchInput placeholder="请输入合同编号/电站名称" rest={200} onSearch={setText} />
      </View>
      <List<QuickBuildProject>
        getData={getBuilds}
        pagination
        queryConditions={queryConditions}
        refreshItemsData={left === told ? undefined : left}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => <QuickBuildItem {...item} onPress={() => open(item)} />}
      />
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  search: { paddingVertical: 8, paddingHorizontal: 16 },
  list: { paddingHorizontal: 16, paddingBottom: 16 },
})
