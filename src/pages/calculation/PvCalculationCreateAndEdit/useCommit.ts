import { useRef } from 'react'
import { useOnce } from '@/hooks/useOnce'
import type { PvCalculationInput } from '@/services/endpoints/calculation.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { isUnanswered } from '@/utils/failures'
import { holds } from './form'

/** Lets the platform calculate, and answers the id under which it keeps the project. */
export function useCommit() {
  const { pvCalculation } = useApi()
  const [, commit] = useRequest(pvCalculation.commit)
  const [, getProject] = useRequest(pvCalculation.projectInfo)
  /** What this form has stored. Sent again under the same name, it is changed; another name makes another project. */
  const last = useRef<PvCalculationInput>({})
  const sent = useRef<PvCalculationInput>({})
  const commitOnce = useOnce(async () => {
    try {
      const { data } = await getProject({ projectName: sent.current.projectName })
      return data && holds(data, sent.current) ? data.id : undefined
    } catch (reason) {
      if (isUnanswered(reason)) throw reason
      // There is no project of that name.
      return undefined
    }
  })

  return async function store(input: PvCalculationInput): Promise<string | number> {
    const known = input.projectName === last.current.projectName ? { id: last.current.id } : {}
    const id = await commitOnce(async () => {
      sent.current = input
      return (await commit({ ...known, ...input })).data
    })
    last.current = { id, projectName: sent.current.projectName }
    // An earlier try has arrived after all: now it is changed.
    return sent.current === input ? id : store(input)
  }
}
