import { useCallback, useMemo, useState } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import down from '@/assets/img/components/icon-arrow-bottom.png'
import { ActionSheetOptions } from '@/components/dialog/ActionSheetOptions'
import type { FilterGroupValue } from '@/components/form/filter/groups'
import { GeneralFilterModal } from '@/components/form/GeneralFilterModal'
import { SearchEntry } from '@/components/form/SearchEntry'
import { List } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useListSearch } from '@/hooks/useListSearch'
import type { AnalysedStation } from '@/services/endpoints/efficiency.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors, touchRoom } from '@/theme'
import { getThirtyDays } from '@/utils/dates'
import { EfficiencyListCard } from './EfficiencyListCard'
import { ascFilterConfig, conditionsOf, filterConfig, namesOf, type SortOption } from './query'

/** How each station ran in the last thirty days, by class or by efficiency. */
export default function StationEfficiencyList() {
  const { efficiency } = useApi()
  const [, getData] = useRequest(efficiency.list, { parallel: false })
  const [days] = useState(() => {
    const [beginDate, endDate] = getThirtyDays()
    return { beginDate, endDate }
  })
  const [classes, setClasses] = useState<readonly FilterGroupValue[]>([])
  const conditions = useMemo(() => conditionsOf(classes), [classes])
  const [sort, setSort] = useState<SortOption>()
  const [isSorting, setIsSorting] = useState(false)
  const renderStation = useCallback(
    ({ item }: { item: AnalysedStation }) => <EfficiencyListCard station={item} days={days} />,
    [days],
  )
  const search = useListSearch(efficiency.list, {
    placeholder: '请输入电站名称',
    column: 'stationName',
    renderItem: renderStation,
    extraQueryParams: days,
  })

  return (
    <PageContainer title="近30天运行分析列表">
      <View style={styles.head}>
        <SearchEntry placeholder="请输入项目名称进行搜索" onPress={search} />
        <View style={styles.choices}>
          <Pressable role="button" style={touchRoom(8)} onPress={() => setIsSorting(true)}>
            <Choice text={sort?.value} placeholder="排序" />
          </Pressable>
          <GeneralFilterModal filterConfig={filterConfig} defaultValue={classes} onConfirm={setClasses}>
            <Choice text={namesOf(classes)} placeholder="运行健康度" />
          </GeneralFilterModal>
        </View>
      </View>
      <List<AnalysedStation>
        pagination
        getData={getData}
        queryConditions={conditions}
        orders={sort?.orders ?? NONE}
        extraQueryParams={days}
        keyExtractor={keyOf}
        renderItem={renderStation}
        contentContainerStyle={styles.rows}
      />
      <ActionSheetOptions<SortOption>
        visible={isSorting}
        optionArr={ascFilterConfig.map((option) => ({ ...option, selected: option.key === sort?.key }))}
        onPress={setSort}
        onClose={() => setIsSorting(false)}
      />
    </PageContainer>
  )
}

/** Blue as soon as something is chosen. */
const Choice = ({ text, placeholder }: { text?: string; placeholder: string }) => (
  <View style={styles.choice}>
    <Text numberOfLines={1} style={[styles.choiceText, text ? styles.chosen : undefined]}>
      {text || placeholder}
    </Text>
    <Image source={down} fadeDuration={0} style={text ? styles.chosenArrow : undefined} />
  </View>
)

const NONE: readonly never[] = []

const keyOf = ({ id }: AnalysedStation, index: number) => `${id}${index}`

const styles = StyleSheet.create({
  head: { paddingTop: 8, paddingHorizontal: 16, backgroundColor: Colors.white },
  choices: { flexDirection: 'row', justifyContent: 'space-around' },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 44 },
  choiceText: { maxWidth: 130, fontSize: 14, lineHeight: 20, color: '#333333' },
  chosen: { color: Colors.blue },
  chosenArrow: { tintColor: Colors.blue },
  rows: { paddingBottom: 12 },
})
