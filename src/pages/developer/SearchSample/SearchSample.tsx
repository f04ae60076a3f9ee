import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Cell } from '@/components/basic/Cell'
import { CellGroup } from '@/components/basic/CellGroup'
import { AutoComplete } from '@/components/form/AutoComplete'
import { PageContainer } from '@/components/page/PageContainer'
import { useNavigate } from '@/hooks/useNavigate'
import { useParams } from '@/hooks/useParams'
import type { Company } from '@/services/endpoints/account.records'
import type { PageResult } from '@/services/endpoints/paging'
import type { StationListItem } from '@/services/endpoints/stations.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'

/** The ways to search for something on a page of its own, each of which hands its find back to this one. */
export default function SearchSample() {
  const { station } = useParams<'SearchSample'>()
  const { newAssets, tenant } = useApi()
  const [, loadStations] = useRequest(newAssets.list)
  const [, findCompanies] = useRequest(tenant.alternatives)
  const [company, setCompany] = useState<Company>()
  const navigate = useNavigate()

  const renderItem = ({ item: { stationName } }: { item: StationListItem }) => (
    <Cell title={stationName} showHairline onPress={() => navigate('SearchSample', { station: stationName })} />
  )
  const search = { renderItem, placeholder: '请输入电站名称' }
  const loadAll = () => loadStations({ size: -1 })
  const onPlatform = () =>
    navigate('SearchList', {
      ...search,
      getData: loadStations,
      queryCondition: { column: 'stationName', matchType: 'Like' },
      emptyMessage: '没有找到电站',
    })
  const onPhone = () => navigate('LocalSearchList', { ...search, getData: loadAll, searchKey: 'stationName' })
  const byOwnTest = () =>
    navigate('SimpleSearchList', {
      ...search,
      getData: loadAll,
      getDataPath: ({ dataList }: PageResult<StationListItem>) => dataList,
      filterFn: ({ stationName }: StationListItem, text: string) => Boolean(stationName?.includes(text)),
      initShowList: true,
    })

  return (
    <PageContainer title="搜索示例">
      <CellGroup>
        <Cell title="电站" value={station ?? '未选择'} showHairline />
        <Cell title="在平台上搜索" isLink showHairline onPress={onPlatform} />
        <Cell title="在手机上搜索" isLink showHairline onPress={onPhone} />
        <Cell title="从全部电站中选择" isLink showHairline onPress={byOwnTest} />
        <View style={styles.field}>
          <AutoComplete
            label="资产所有方"
            placeholder="请选择"
            value={company?.name}
            fetch={findCompanies}
            params={{ size: 10 }}
            onChange={setCompany}
          />
        </View>
      </CellGroup>
    </PageContainer>
  )
}

const styles = StyleSheet.create({ field: { paddingHorizontal: 16 } })
