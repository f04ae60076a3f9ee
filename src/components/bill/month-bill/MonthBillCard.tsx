import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { CardSplit } from '@/components/basic/CardSplit'
import { MonthBillItem, type MonthBillRow } from './MonthBillItem'

interface Props {
  title: string
  data: readonly MonthBillRow[]
}

/** A month's energy and income by periods of the day, with their total below a tear-off line. */
export function MonthBillCard({ title, data }: Props) {
  const total = data.find(({ type }) => type === 'total')
  return (
    <Card title={title} titleMask>
      <View style={styles.periods}>
        {data
          .filter(({ type }) => type !== 'total')
          .map((row) => (
            <MonthBillItem key={row.type} {...row} />
          ))}
      </View>
      <CardSplit leftColor="#EEF5FE" rightColor="#D7E7FF" />
      {total && <MonthBillItem {...total} style={styles.total} />}
    </Card>
  )
}

const styles = StyleSheet.create({
  periods: { gap: 22, paddingBottom: 14 },
  total: { marginTop: 10 },
})
