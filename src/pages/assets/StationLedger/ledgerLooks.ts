/*
 * Holds the tabs of the ledger and their looks per workspace. Both workspaces share the keys and
 * order of the tabs; only the label of the first one and the width of the fact names differ.
 */
import type { TabName } from '@/services/tracking/pages'
import type { PerWorkspace } from '@/workspace/types'

/**
 * The keys tie the parts together: a new one also needs an entry in tabsOf, in trackedNames and in
 * the contents given to LedgerFrame.
 */
export type LedgerTab = 'stationBasicInfo' | 'stationRelateInfo' | 'stationSystemInfo' | 'deviceSummary'

const tabsOf = (basicInfo: string): { key: LedgerTab; label: string }[] => [
  { key: 'stationBasicInfo', label: basicInfo },
  { key: 'stationRelateInfo', label: '关联方信息' },
  { key: 'stationSystemInfo', label: '系统信息' },
  { key: 'deviceSummary', label: '设备信息' },
]

/** `titleWidth` is the room for the names of the facts. */
export const ledgerLooks: PerWorkspace<{ tabs: ReturnType<typeof tabsOf>; titleWidth: number }> = {
  '3.0': { tabs: tabsOf('场站信息'), titleWidth: 110 },
  '2.0': { tabs: tabsOf('基本信息'), titleWidth: 100 },
}

/** Two tabs are counted under older names. */
export const trackedNames: Record<LedgerTab, TabName> = {
  stationBasicInfo: 'StationLedger-Tab-stationBasicInfo',
  stationRelateInfo: 'StationLedger-Tab-stationMaintainInfo',
  stationSystemInfo: 'StationLedger-Tab-stationLocationInfo',
  deviceSummary: 'StationLedger-Tab-deviceSummary',
}
