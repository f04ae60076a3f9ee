import { Colors } from '@/theme/colors'
/** How the asset ledger marks whether a station or a system runs already. */
export const ConstructionStatusMap = {
  InService: { name: '运行中', color: Colors.normalStatus, background: 'rgba(0, 177, 161, 0.1)' },
  Adjusting: { name: '调试中', color: Colors.yellow, background: 'rgba(250, 171, 12, 0.1)' },
  InConstruction: { name: '建设中', color: '#4D77E2', background: 'rgba(77, 119, 226, 0.1)' },
}

export type ConstructionCode = keyof typeof ConstructionStatusMap

export const isConstructionCode = (code: unknown): code is ConstructionCode =>
  typeof code === 'string' && Object.hasOwn(ConstructionStatusMap, code)
