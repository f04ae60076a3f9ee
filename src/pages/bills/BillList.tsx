import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { List, type ListProps } from '@/components/list/List'
import { Text } from '@/components/text/Text'
import type { BillRecord } from '@/services/endpoints/electricityBills.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { SettlementBillCard } from './SettlementBillCard'

interface Props extends Pick<ListProps<BillRecord>, 'extraQueryParams' | 'fetchResponse'> {
  /** Of these bills: with others a new list begins, without the fields of earlier queries. The filter stays. */
  tab?: string
  title: string
  filter: ReactNode
  variant: 'current' | 'history'
}

export const newestFirst = [{ asc: false, column: 'beginDate' }]

/** Bills, below a line with their filter. */
export function BillList({ tab, title, filter, variant, ...query }: Props) {
  const [, getBills] = useRequest(useApi().bills.getBillList)
  return (
    <>
      <View style={styles.line}>
        <Text style={styles.title}>{title}</Text>
        {filter}
      </View>
      <List<BillRecord>
        key={tab}
        {...query}
        getData={getBills}
        pagination
        keyExtractor={({ settlementId }, index) => String(settlementId ?? index)}
        contentContainerStyle={styles.rows}
        renderItem={({ item }) => <SettlementBillCard bill={item} variant={variant} />}
      />
    </>
  )
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  title: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  rows: { paddingHorizontal: 16, paddingBottom: 4 },
})
