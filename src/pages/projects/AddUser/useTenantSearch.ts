import { useEffect, useState } from 'react'
import { useDebounce } from '@/hooks/useDebounce'
import type { TenantHit } from '@/services/endpoints/users.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { entriesOf } from '@/utils/entriesOf'
import { CANCELED } from '@/utils/failures'
import type { Tenant } from './newUser'

/** Milliseconds that a text must rest before it is searched. */
const REST = 200
const PAGE_SIZE = 10

interface Found {
  text: string
  hits: readonly Tenant[]
  page: number
  hasMore: boolean
}

/** One without an id can't be chosen. */
const tenantIn = ({ tenantId, name }: TenantHit): Tenant[] =>
  tenantId ? [{ tenantId, tenantName: String(name ?? '') }] : []

/** Companies whose names contain a text, page by page. */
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
        hits: [...before, ...entriesOf(data?.dataList).flatMap(tenantIn)],
        page,
        hasMore: PAGE_SIZE * page < (data?.total ?? 0),
      })
    } catch (reason) {
      if (reason === CANCELED) return
      console.log('Companies not found:', reason)
      // What was found for an earlier text is no answer to this one.
      setFound((last) => (last?.text === text ? last : undefined))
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
