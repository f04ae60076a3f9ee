import type { PerWorkspace } from './types'

/** Names of one thing that the workspaces call differently, on many screens. */
export interface Words {
  /** Energy that is used where it is made; also as a part of other names, such as 月度消纳. */
  selfUse: string
  selfUseRate: string
  selfUseEnergy: string
  selfUseProfit: string
}

export const words: PerWorkspace<Words> = {
  '3.0': { selfUse: '消纳', selfUseRate: '消纳率', selfUseEnergy: '消纳电量', selfUseProfit: '消纳收益' },
  '2.0': { selfUse: '自用', selfUseRate: '自发自用率', selfUseEnergy: '自用电量', selfUseProfit: '自用收益' },
}
