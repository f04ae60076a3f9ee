import { StyleSheet, View } from 'react-native'
import type {
  StorageMeterInfo,
  StorageMeters,
  StorageSettlementDetail,
} from '@/services/endpoints/storageStatement.records'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'
import { BillDetailTable } from './BillDetailTable'
import { hasPointsColumns, noAttachPointsColumns, noPointsColumns } from './columns'
import { energyRow, readingRows, wholeReading } from './figures'
import { TableCard } from './TableCard'

/** What the meters of a storage showed: first those that count what goes in, then those for what comes out. */
export function MeterCards({ statement: { displayData } }: { statement: StorageSettlementDetail }) {
  const { ceMeterSummary, dischargeMeterSummary } = displayData?.storageDisplayData?.meterSummary ?? {}
  return [...named('储能电表正向有功', ceMeterSummary), ...named('储能电表反向无功', dischargeMeterSummary)].map(
    ({ title, meter }) => (
      <TableCard key={title} title={title}>
        <MeterTables meter={meter} calculationType={displayData?.calculationType} />
      </TableCard>
    ),
  )
}

const named = (name: string, summary?: StorageMeters | null) =>
  entriesOf(summary?.meterInfos).map((meter, index) => ({
    title: `${name}#${index + 1}(${meter.sn || MISSING})`,
    meter,
  }))

interface Props {
  meter: StorageMeterInfo
  calculationType?: number | null
}

function MeterTables({ meter, calculationType }: Props) {
  if (calculationType === 2)
    return <BillDetailTable columns={hasPointsColumns} tableData={readingRows(meter)} leftGray />
  if (calculationType !== 1) return null
  return (
    <>
      <BillDetailTable columns={noPointsColumns} tableData={[energyRow(meter)]} />
      <View style={styles.gap} />
      <BillDetailTable columns={noAttachPointsColumns} tableData={[wholeReading(meter)]} smallTitle />
    </>
  )
}

const styles = StyleSheet.create({ gap: { height: 8 } })
