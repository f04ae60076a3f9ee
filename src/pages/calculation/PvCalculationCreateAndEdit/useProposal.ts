import { useRef } from 'react'
import type { Endpoint } from '@/services/endpoints/types'
import { useRequest } from '@/services/useRequest'
import { CANCELED } from '@/utils/failures'
import { fields, type TextName } from './fields'
import type { CalculationForm } from './form'

const nothing = Promise.resolve<CalculationForm>({})

/**
 * A figure that the platform proposes for a field. While it is asked the field is empty, since the former figure was for
 * something else; what the user types in the meantime wins.
 */
export function useProposal(
  endpoint: Endpoint<number | undefined>,
  name: TextName,
  change: (change: CalculationForm) => void,
) {
  const [, run, { abort }] = useRequest(endpoint, { parallel: false })
  const latest = useRef(nothing)

  async function ask(params: object) {
    change({ [name]: undefined })
    const proposal = run(params).then(
      ({ data }) => ({ [name]: String(data ?? '') }),
      // The user fills in what the platform can't tell, as far as it is needed.
      (reason) => (reason === CANCELED ? {} : { [name]: fields[name].optional ? undefined : '' }),
    )
    latest.current = proposal
    change(await proposal)
    if (latest.current === proposal) latest.current = nothing
  }
  return {
    ask: (params: object) => void ask(params),
    forget: abort,
    /** Settles with what is still to come. */
    awaited: () => latest.current,
  }
}
