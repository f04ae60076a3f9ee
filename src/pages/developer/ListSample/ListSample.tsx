import { useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { Cell } from '@/components/basic/Cell'
import { List } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useBackDataCallback } from '@/hooks/useBackDataCallback'
import { useNavigate } from '@/hooks/useNavigate'
import type { QueryCondition } from '@/services/endpoints/paging'
import type { StationListItem } from '@/services/endpoints/stations.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { ResultCodeState } from '@/utils/constants'

/** A paged list that is pulled to refresh, and whose condition comes from a picking screen. */
export default function ListSample({ route }: { route: { params?: { size?: number } } }) {
  const navigate = useNavigate()
  const [, loadStations] = useRequest(useApi().newAssets.list)
  const [province, setProvince] = useState<string>()
  const [conditions, setConditions] = useState<QueryCondition[]>()

  const actionCode = useBackDataCallback<string>((resultCode, picked) => {
    if (resultCode !== ResultCodeState.Success) return
    setProvince(picked)
    setConditions([{ column: 'areaName', matchType: 'Like', matchValue: picked }])
  })
  const pick = useCallback(() => navigate('PickSample', { actionCode }), [navigate, actionCode])

  return (
    <PageContainer title="列表示例">
      <View style={styles.head}>
        <Text style={styles.province}>{province ?? '全部省份'}</Text>
        <Button type="primary" size="middle" style={styles.pick} onPress={pick}>
          选择省份
        </Button>
      </View>
      <List
        pagination
        size={route.params?.size}
        getData={loadStations}
        queryConditions={conditions}
        keyExtractor={keyOf}
        renderItem={renderRow}
      />
    </PageContainer>
  )
}

const keyOf = ({ stationId }: StationListItem) => String(stationId)

const renderRow = ({ item: { stationName, pvSystemList = [], esSystemList = [] } }: { item: StationListItem }) => (
  <Cell title={stationName} value={`${pvSystemList.length + esSystemList.length} 个系统`} showHairline />
)

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: Colors.white,
  },
  province: { flex: 1, fontSize: 16, color: Colors.txtDark },
  pick: { width: 96, marginBottom: 0 },
})
