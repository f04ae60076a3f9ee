import type { TabName } from '@/services/tracking/pages'
import type { PerWorkspace } from '@/workspace/types'

export type LedgerTab = 'stationBasicInfo' | 'stationRelateInfo' | 'stationSystemInfo' | 'deviceSummary'

interface LedgerTabItem {
  key: LedgerTab
  label: string
  /** Two go by older names. */
  page: TabName
}

const tabsOf = (basicInfo: string): LedgerTabItem[] => [
  { key: 'stationBasicInfo', label: basicInfo, page: 'StationLedger-Tab-stationBasicInfo' },
  { key: 'stationRelateInfo', label: '关联方信息', page: 'StationLedger-Tab-stationMaintainInfo' },
  { key: 'stationSystemInfo', label: '系统信息', page: 'StationLedger-Tab-stationLocationInfo' },
  { key: 'deviceSummary', label: '设备信息', page: 'StationLedger-Tab-deviceSummary' },
]

/** `titleWidth` is the room for the names of the facts. */
export const ledgerLooks: PerWorkspace<{ tabs: LedgerTabItem[]; titleWidth: number }> = {
  '3.0': { tabs: tabsOf('场站信息'), titleWidth: 110 },
  '2.0': { tabs: tabsOf('基本信息'), titleWidth: 100 },
}
