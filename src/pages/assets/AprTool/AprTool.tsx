import { useCallback, useMemo, useReducer, useState } from 'react'
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import picture from '@/assets/img/apr-tool/payback.png'
import arrowDown from '@/assets/img/apr-tool/sort-down.png'
import arrowUp from '@/assets/img/apr-tool/sort-up.png'
import { ActionSheetOptions } from '@/components/dialog/ActionSheetOptions'
import { List } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { groups } from '@/services/endpoints/groups'
import type { InvestRewardItem } from '@/services/endpoints/profit.records'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { AprHeader } from './AprHeader'
import { IncomeCard } from './IncomeCard'
import { type SortType, sortings } from './sortings'

const APR_DESC = '每日更新，帮助您实时了解场站投资进度，回本收益进度一目了然，'
const APR_RULE = '投资回报进度=总收益/总成本*100%;\n预计回本总时间=总成本/项目日均收益/365'

/** How far each station has earned back what it cost. */
export default function AprTool() {
  const [, loadStations] = useRequest(groups['3.0'].profit.rewards)
  const [sortType, setSortType] = useState<SortType>('investRewardsRateDesc')
  const [savedCosts, refresh] = useReducer((count: number) => count + 1, 0)
  const renderStation = useCallback(
    ({ item, index }: { item: InvestRewardItem; index: number }) => (
      <IncomeCard data={item} index={index} sortType={sortType} refresh={refresh} />
    ),
    [sortType],
  )
  return (
    <PageContainer title="" headerTransparent returnTitleStyle="light" barStyle="light-content">
      <AprHeader title="收益追踪" description={APR_DESC} rule={APR_RULE} picture={picture} height={207} />
      <SortRow sortType={sortType} onChange={setSortType} />
      <List
        // The places of one order must not stand beside the rows of another.
        key={sortType}
        pagination
        getData={loadStations}
        orders={sortings[sortType].orders}
        refreshTrigger={savedCosts}
        keyExtractor={keyOf}
        renderItem={renderStation}
        contentContainerStyle={styles.rows}
      />
    </PageContainer>
  )
}

const keyOf = ({ stationId }: InvestRewardItem) => String(stationId)

interface SortRowProps {
  sortType: SortType
  onChange: (sortType: SortType) => void
}

function SortRow({ sortType, onChange }: SortRowProps) {
  const [choosing, setChoosing] = useState(false)
  const options = useMemo(
    () =>
      (Object.keys(sortings) as SortType[]).map((key) => ({
        key,
        value: sortings[key].label,
        selected: key === sortType,
      })),
    [sortType],
  )
  return (
    <View style={styles.sortRow}>
      <Text role="heading" numberOfLines={1} style={styles.heading}>
        场站投资回报进度
      </Text>
      <TouchableOpacity
        role="button"
        aria-expanded={choosing}
        onPress={() => setChoosing(true)}
        style={styles.sortButton}
      >
        <Text style={[styles.sorting, choosing && styles.active]}>{sortings[sortType].label}</Text>
        <Image source={choosing ? arrowUp : arrowDown} fadeDuration={0} />
      </TouchableOpacity>
      <ActionSheetOptions
        visible={choosing}
        optionArr={options}
        onPress={({ key }) => onChange(key)}
        onClose={() => setChoosing(false)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  sortRow: { flexDirection: 'row', alignItems: 'center', height: 50, paddingLeft: 16 },
  heading: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  sortButton: { flexDirection: 'row', alignItems: 'center', gap: 4, height: '100%', paddingHorizontal: 16 },
  sorting: { fontSize: 14, lineHeight: 20, color: Colors.black },
  active: { color: Colors.blue },
  rows: { gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
})
