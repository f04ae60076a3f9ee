import { useOnce } from '@/hooks/useOnce'
import type { FinanceProjectRecord } from '@/services/endpoints/finance.records'
import type { PageResult } from '@/services/endpoints/paging'
import type { Endpoint } from '@/services/endpoints/types'
import { useRequest } from '@/services/useRequest'
import { entriesOf } from '@/utils/entriesOf'

/**
 * Sends a bank's decision on a project once. The list and the status that follow tell whether it has been taken: then the
 * project takes the place of a lost answer.
 */
export function useDecision(id: string | number, list: Endpoint<PageResult<FinanceProjectRecord>>, statusThen: number) {
  const [, getProjects] = useRequest(list)
  return useOnce(async () => {
    const { data } = await getProjects({ current: 1, size: -1 })
    return entriesOf(data?.dataList).find(
      (project) => String(project.id) === String(id) && project.status === statusThen,
    )
  })
}
