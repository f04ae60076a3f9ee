import type { ReactNode } from 'react'
import type { StoragePeriodAmount } from '@/services/endpoints/storageStatement.records'
import { inOrder, type Period } from '../statement/cells'
import { BillDetailTable } from './BillDetailTable'
import { gainsColumns } from './columns'
import { TableCard } from './TableCard'

const labels: Record<Period, string> = {
  critical: '(尖)',
  peak: '(峰)',
  flat: '(平)',
  valley: '(谷)',
  deep: '(深)',
  total: '(总)',
}

interface Props {
  title: string
  rows?: readonly StoragePeriodAmount[] | null
  /** Below the table. */
  children?: ReactNode
}

/** What went in or out of a storage in each period of the day, and its price. */
export const PeriodCard = ({ title, rows, children }: Props) => (
  <TableCard title={title}>
    <BillDetailTable
      columns={gainsColumns}
      tableData={inOrder(rows).map((row) => ({ ...row, periodType: labels[row.periodType] }))}
      leftGray
    />
    {children}
  </TableCard>
)
