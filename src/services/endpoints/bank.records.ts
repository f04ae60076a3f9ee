/** Projects that a bank finances, by stage. */
export interface BankPeriodInfo {
  toCredit?: { totalNum?: number; todoNum?: number; crediting?: number; passedNum?: number }
  buildingCount?: { totalNum?: number; buildingNum?: number }
  /** `lastMontGenerateProfit` in 元 */
  upGridCount?: {
    totalNum?: number
    upGridNum?: number
    lastMontGenerateProfit?: number
    generateQualifiedNum?: number
  }
  endCount?: { totalNum?: number; rejectNum?: number }
}

export interface BankCount {
  /** 元 */
  financeTotal?: number
  projectNum?: number
  financeBankInfo?: { name?: string; [field: string]: unknown }
  logoUrl?: string
}

export interface BankEnergy {
  /** kg */
  carbonDioxide?: number
  /** W */
  powerCapacity?: number
  /** kWh */
  totalElectricity?: number
}
