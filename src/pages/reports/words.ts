import type { PerWorkspace } from '@/workspace/types'

/** What reports call the energy that is used where it is made, and what it brings. */
export const reportWords: PerWorkspace<{ selfUseEnergy: string; selfUseProfit: string }> = {
  '3.0': { selfUseEnergy: '消纳电量', selfUseProfit: '消纳收益' },
  '2.0': { selfUseEnergy: '自发自用量', selfUseProfit: '自发自用收益' },
}
