import { Colors } from '@/theme'

interface BillStatus {
  label: string
  color: string
  /** Among the bills that are over. */
  historyColor?: string
}

/** `status` of a `BillRecord`. */
export const billStatuses: Partial<Record<number, BillStatus>> = {
  10: { label: '未支付', color: '#F7B500' },
  30: { label: '支付中', color: Colors.txtLight, historyColor: '#FFA500' },
  20: { label: '逾期未支付', color: '#E56574' },
  0: { label: '已支付', color: Colors.green },
  [-10]: { label: '已线下支付', color: Colors.green, historyColor: '#00B26A' },
}

export const isPaid = (status?: number | null) => status === 0 || status === -10
