import { useEffect, useState } from 'react'
import { useDebounce } from '@/hooks/useDebounce'
import type { TenantHit } from '@/services/endpoints/users.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { entriesOf } from '@/utils/entriesOf'
import { CANCELED } from '@/utils/failures'

/** Milliseconds that a text must rest before it is searched. */
const REST = 200
const PAGE_SIZE = 10

interface Found {
  text: string
  hits: readonly TenantHit[]
  page: number
  hasMore: boolean
}

/** Companies whose names contain a text, page by page; the last ones stay until others have been found. */
export function useTenantSearch(text: string) {
  const [{ loading, error }, ask, request] = useRequest(useApi().addUser.getTenantRes, { parallel: false })
  const [found, setFound] = useState<Found>()

  const load = async (wanted = 1) => {
    try {
      const { data } = await ask({ current: wanted, name: text, size: PAGE_SIZE })
      const page = data?.current ?? wanted
      const before = wanted > 1 && found ? found.hits : []
      setFound({
        text,
        hits: [...before, ...entriesOf(data?.dataList)],
        page,
        hasMore: PAGE_SIZE * page < (data?.total ?? 0),
      })
    } catch (reason) {
      if (reason !== CANCELED) console.log('Companies not found:', reason)
    }
  }
  const search = useDebounce(() => void load(), REST)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each text is searched once
  useEffect(() => {
    search()
    return request.abort
  }, [text])

  return {
    found,
    loading,
    failed: !loading && error !== undefined,
    retry: () => load(),
    loadNext: () => {
      if (found?.text === text && found.hasMore && !loading) void load(found.page + 1)
    },
  }
}
