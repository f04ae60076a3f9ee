import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import type { PvCalculationInput } from '@/services/endpoints/calculation.records'
import { useApi } from '@/services/useApi'
import { DISCOUNT } from '../choices'
import type { TextName } from './fields'
import { type CalculationForm, formOf, withChange } from './form'
import { useProposal } from './useProposal'

/** What the user enters, and what the platform adds to it: the price of a region and the upkeep of a roof. */
export function useCalculationForm(stored?: PvCalculationInput) {
  const { pvCalculation } = useApi()
  const [form, setForm] = useState(() => formOf(stored))
  const change = useCallback((part: CalculationForm) => setForm((last) => withChange(last, part)), [])
  const price = useProposal(pvCalculation.businessPrice, 'sellingPrice', change)
  const upkeep = useProposal(pvCalculation.yearOpCost, 'yearOpCost', change)

  const completeStored = useEffectEvent(() => {
    const [province] = (stored && form.adcode) ?? []
    if (province && !form.sellingPrice) price.ask({ adcode: province })
  })
  useEffect(() => completeStored(), [])

  function changeRoof(roof: Pick<CalculationForm, 'roofArea' | 'roofType'>) {
    change(roof)
    const { roofArea, roofType } = { ...form, ...roof }
    if (roofArea && roofType) upkeep.ask({ roofArea, roofType })
  }

  return {
    form,
    change,
    changeRoof,
    changeRegion(adcode: readonly string[]) {
      // A look at the region leaves the price that the user has typed.
      if (form.sellingPrice && adcode.join() === form.adcode?.join()) return
      change({ adcode })
      price.ask({ adcode: adcode[0] })
    },
    type(name: TextName, text: string) {
      if (name === 'roofArea') return changeRoof({ roofArea: text })
      if (name === 'sellingPrice') price.forget()
      if (name === 'yearOpCost') upkeep.forget()
      change({ [name]: text })
    },
    /** The form with all that the platform is still to add; nobody waits for a price that does not count. */
    complete: async () =>
      withChange(form, {
        ...(form.priceMode === DISCOUNT && (await price.awaited())),
        ...(await upkeep.awaited()),
      }),
  }
}
