import { useCallback, useReducer, useState } from 'react'
import { StyleSheet } from 'react-native'
import picture from '@/assets/img/apr-tool/yield.png'
import { List } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import { useFresh } from '@/hooks/useFresh'
import { AprHeader } from '@/pages/assets/AprTool/AprHeader'
import type { AprStation } from '@/services/endpoints/assets.records'
import { groups } from '@/services/endpoints/groups'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { AprStationCard } from './AprStationCard'
import { ArpModal } from './ArpModal'
import { type RatedStation, withRates } from './rates'
import { YearYield } from './YearYield'

const APR_DESC = '每日更新，帮助您从金融产品的视角衡量投资情况，'
const APR_RULE = '年利率 = 总收益 ÷ 总成本 ÷ 投产天数 * 365 * 100%'

/** What stations yield in a year, as if they were savings. */
export default function AprTool() {
  const [, loadStations] = useRequest(groups['2.0'].apr.index)
  const [calculations, refresh] = useReducer((count: number) => count + 1, 0)
  const [opening, setOpening] = useState<{ station: AprStation; count: number }>()
  const [visible, setVisible] = useState(false)
  const findStation = async (shown: AprStation) => {
    const { data } = await loadStations({ current: 1, size: -1 })
    return entriesOf(data?.dataList).find((one) => keyOf(one) === keyOf(shown)) ?? shown
  }
  const [, openModal] = useFresh(findStation, (station) => {
    setOpening((last) => ({ station, count: (last?.count ?? 0) + 1 }))
    setVisible(true)
  })
  const renderStation = useCallback(
    ({ item }: { item: RatedStation }) => (
      <AprStationCard station={item.station}>
        <YearYield station={item} onPress={() => openModal(item)} />
      </AprStationCard>
    ),
    [openModal],
  )
  return (
    <PageContainer
      title=""
      headerTransparent
      returnTitleStyle="light"
      barStyle="light-content"
      backgroundColor={Colors.white}
    >
      <AprHeader title="年利率对比" description={APR_DESC} rule={APR_RULE} picture={picture} height={197} />
      <List
        pagination
        getData={loadStations}
        afterFech={withRates}
        refreshTrigger={calculations}
        covered={visible}
        keyExtractor={keyOf}
        renderItem={renderStation}
        contentContainerStyle={styles.rows}
      />
      {opening && (
        // Each opening begins anew, with the costs of its station.
        <ArpModal
          key={opening.count}
          visible={visible}
          station={opening.station}
          onCancel={() => setVisible(false)}
          afterFetch={refresh}
        />
      )}
    </PageContainer>
  )
}

const keyOf = ({ station }: AprStation) => String(station?.id)

const styles = StyleSheet.create({ rows: { paddingBottom: 24 } })
