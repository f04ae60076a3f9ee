import { StackActions, useNavigation } from '@react-navigation/native'
import { useReducer, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ListSearchInput } from '@/components/form/ListSearchInput'
import type { SearchInputHandle } from '@/components/form/SearchInput'
import { List } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import { useFlush } from '@/hooks/useFlush'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import type { PvCalculationListRow } from '@/services/endpoints/calculation.records'
import type { QueryCondition } from '@/services/endpoints/paging'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { CalculationCard } from './CalculationCard'

const EVERYTHING: readonly QueryCondition[] = []

/** All that the user has calculated. */
export default function PvCalculationList() {
  const [, getCalculations] = useRequest(useApi().pvCalculation.page, { parallel: false })
  const navigation = useNavigation()
  const box = useRef<SearchInputHandle>(null)
  const [queryConditions, setConditions] = useState(EVERYTHING)
  const [refreshTrigger, refresh] = useReducer((count: number) => count + 1, 0)
  const search = (text: string) => setConditions([{ column: 'projectName', matchType: 'Like', matchValue: text }])
  const returns = useFlush()
  useUpdateEffect(() => {
    box.current?.clear()
    if (queryConditions === EVERYTHING) refresh()
    else setConditions(EVERYTHING)
  }, [returns])

  return (
    <PageContainer title="项目列表" backgroundColor={Colors.bgLight}>
      <View style={styles.search}>
        <ListSearchInput ref={box} placeholder="请输入历史项目名称" rest={500} onSearch={search} />
      </View>
      <List<PvCalculationListRow>
        getData={getCalculations}
        pagination
        queryConditions={queryConditions}
        refreshTrigger={refreshTrigger}
        beginsAnew
        keyExtractor={({ id }, index) => String(id ?? index)}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
        renderItem={({ item }) => (
          // On top, also of a result that lies below: the way back leads here.
          <CalculationCard
            {...item}
            onPress={() => navigation.dispatch(StackActions.push('CalculationResult', { id: item.id }))}
          />
        )}
      />
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  search: { paddingVertical: 12, paddingHorizontal: 16, backgroundColor: Colors.white },
  rows: { paddingTop: 16, paddingHorizontal: 16 },
})
