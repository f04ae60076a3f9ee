import { createContext, type ReactNode, useContext } from 'react'
import { useSetState } from '@/hooks/useSetState'
import type { Amount } from './amount'

/** What a station costs, in yuan. */
export interface CostSettings {
  buildCost?: Amount | null
  maintainCost?: Amount | null
  financingCost?: Amount | null
}

interface Form {
  formVal: CostSettings
  dispatch: (change: CostSettings) => void
  /** Missing amounts are pointed out before anything was typed. */
  showTextTip: boolean
}

const FormContext = createContext<Form>({ formVal: {}, dispatch: () => {}, showTextTip: false })

export const useCostForm = () => useContext(FormContext)

interface Props {
  initValues: CostSettings
  showTextTip: boolean
  children: ReactNode
}

/** Keeps the amounts from one opening to the closing. */
export function CostForm({ initValues, showTextTip, children }: Props) {
  const [formVal, dispatch] = useSetState(initValues)
  return <FormContext value={{ formVal, dispatch, showTextTip }}>{children}</FormContext>
}
