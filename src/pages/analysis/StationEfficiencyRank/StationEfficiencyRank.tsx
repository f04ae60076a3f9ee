import { useMemo, useState } from 'react'
import { StyleSheet } from 'react-native'
import { ListTabs } from '@/components/basic/ListTabs'
import { List } from '@/components/list/List'
import { HeaderTitle } from '@/components/page/HeaderTitle'
import { headerTitleStyle } from '@/components/page/header/titleStyle'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useTrackTab } from '@/hooks/useTrackTab'
import type { RankedStation } from '@/services/endpoints/efficiency.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { EfficiencyRankCard } from './EfficiencyRankCard'

const tabs = [
  { key: 'inefficient', label: '需关注' },
  { key: 'excellent', label: '优秀' },
] as const

/** The stations that need attention and the excellent ones, each by its place. */
export default function StationEfficiencyRank() {
  const [, getData] = useRequest(useApi().efficiency.ranking, { parallel: false })
  const [type, setType] = useState<(typeof tabs)[number]['key']>('inefficient')
  const query = useMemo(() => ({ type }), [type])
  useTrackTab(`StationEfficiencyRank-Tab-${type}`)

  return (
    <PageContainer customTitle={title} backgroundColor={Colors.white}>
      <ListTabs tabs={tabs} activeKey={type} onPress={({ key }) => setType(key)} style={styles.tabs} />
      <List<RankedStation>
        // The stations of one tab must not stand below the name of the other.
        key={type}
        pagination
        getData={getData}
        extraQueryParams={query}
        keyExtractor={keyOf}
        renderItem={renderStation}
        contentContainerStyle={styles.rows}
      />
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  tabs: { justifyContent: 'space-around', paddingVertical: 10 },
  period: { fontSize: 12, color: Colors.txtDesc },
  rows: { paddingHorizontal: 16, paddingBottom: 12 },
  row: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#EAEAEA' },
})

const TITLE = '电站效率排名'

const title = (
  <HeaderTitle headerTitleStyle={headerTitleStyle} help={<Text style={styles.period}>（近30天）</Text>}>
    {TITLE}
  </HeaderTitle>
)

const keyOf = ({ id }: RankedStation) => String(id)

const renderStation = ({ item }: { item: RankedStation }) => <EfficiencyRankCard station={item} style={styles.row} />
