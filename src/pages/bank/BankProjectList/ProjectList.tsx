import { type ReactElement, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { List } from '@/components/list/List'
import type { FinanceProjectRecord } from '@/services/endpoints/finance.records'
import type { PageResult } from '@/services/endpoints/paging'
import type { Endpoint } from '@/services/endpoints/types'
import { useRequest } from '@/services/useRequest'
import { ReviewCardTitle } from '../ReviewCardTitle'

interface Props {
  source: Endpoint<PageResult<FinanceProjectRecord>>
  /** Stands before the number of projects. */
  title: string
  refreshTrigger?: number
  renderProject: (project: FinanceProjectRecord) => ReactElement
}

/** The projects at one stage, below their number. */
export function ProjectList({ source, title, refreshTrigger, renderProject }: Props) {
  const [, getProjects] = useRequest(source)
  const [total, setTotal] = useState<number>()
  return (
    <>
      {total !== undefined && (
        <View style={styles.count}>
          <ReviewCardTitle title={`${title} ${total}`} />
        </View>
      )}
      <List<FinanceProjectRecord>
        getData={getProjects}
        pagination
        refreshTrigger={refreshTrigger}
        beginsAnew
        fetchResponse={({ data }) => setTotal(data?.total ?? 0)}
        keyExtractor={({ id }, index) => String(id ?? index)}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
        renderItem={({ item }) => renderProject(item)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  count: { paddingTop: 16, paddingBottom: 12, paddingHorizontal: 16 },
  rows: { paddingTop: 4, paddingHorizontal: 16 },
})
