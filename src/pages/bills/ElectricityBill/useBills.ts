import { type ReactElement, useCallback } from 'react'
import { useOpenSearch } from '@/hooks/useOpenSearch'
import type { NewBillRecord } from '@/services/endpoints/newBills.records'
import type { PageQuery } from '@/services/endpoints/paging'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { entriesOf } from '@/utils/entriesOf'

/** Asks for bills. They come all at once, so a list never has a next page to ask for. */
export function useBills() {
  const [, run] = useRequest(useApi().newBills.index, { parallel: false })
  return useCallback(
    async (query: object) => {
      const { data } = await run(query)
      const dataList = entriesOf(data?.dataList)
      return { data: { dataList, total: dataList.length } }
    },
    [run],
  )
}

/** Opens a page that looks for bills of every status. */
export function useBillSearch(placeholder: string, renderItem: (row: { item: NewBillRecord }) => ReactElement) {
  const open = useOpenSearch()
  const findBills = useBills()
  return () =>
    open({
      placeholder,
      renderItem,
      reloadsOnReturn: true,
      queryCondition: { column: KEYWORD, matchType: 'Like' },
      getData: ({ queryConditions = [] }: PageQuery) =>
        findBills({ keyword: queryConditions.find(({ column }) => column === KEYWORD)?.matchValue }),
    })
}

const KEYWORD = 'keyword'
