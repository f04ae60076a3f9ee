import { use, useEffect, useMemo, useState } from 'react'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { useEvent } from '@/hooks/useEvent'
import { useIsInFront } from '@/hooks/useInFront'
import { RefreshContext, useLoad } from '@/hooks/useLoad'
import { usePull } from '@/hooks/usePull'
import type { AssetBasicInfo, AssetRelationInfo } from '@/services/endpoints/assets.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { entriesOf } from '@/utils/entriesOf'
import { reasonOf } from '@/utils/failures'

/** What the cards of a station show. */
export interface OwnerAssetCard {
  info?: AssetBasicInfo
  relation?: AssetRelationInfo
}

export interface AssetLoad {
  data?: OwnerAssetCard
  loading: boolean
  error?: string
  /** The renewal of the screen for which it was asked. */
  turn?: unknown
}

const NOT_YET: AssetLoad = { loading: false }

/** The user's stations. Each is loaded when it is first looked at, and then stays until the screen renews itself. */
export function useAssets() {
  const { assetsList } = useApi()
  const toast = useToast()
  const isInFront = useIsInFront()
  const tell = (reason: string) => toast(reason, SHORT)
  const [list, loadList] = useLoad(assetsList.ids, {}, tell)
  const [, askForInfo] = useRequest(assetsList.info)
  const [, askForRelation] = useRequest(assetsList.relation)
  const [loads, setLoads] = useState<Readonly<Record<string, AssetLoad>>>({})
  const [place, setPlace] = useState(0)
  const { turn, hear } = use(RefreshContext)

  const answer = list.data
  const ids = useMemo(() => answer && entriesOf(answer.data?.dataList).map(String), [answer])
  const current = ids?.[place]

  const load = useEvent(async (id: string) => {
    const change = (next: Partial<AssetLoad>) =>
      setLoads((all) => ({ ...all, [id]: { ...(all[id] ?? NOT_YET), ...next } }))
    change({ loading: true, turn })
    try {
      const [info, relation] = await Promise.all([
        askForInfo({ id, attributeCodes: ['PowerCapacity'] }),
        askForRelation({ id }),
      ])
      change({ data: { info: info.data ?? {}, relation: relation.data ?? {} }, loading: false, error: undefined })
      return true
    } catch (error) {
      change({ loading: false, error: reasonOf(error) })
      if (isInFront()) tell(reasonOf(error))
      return false
    }
  })
  const lookAt = useEvent((id: string) => {
    const known = loads[id]
    if (known?.turn !== turn || (!known?.data && !known?.loading)) hear(load(id))
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each renewal looks at it anew.
  useEffect(() => {
    if (current) lookAt(current)
  }, [current, turn, lookAt])

  return {
    ids,
    list,
    loadList,
    /** Which station is looked at. */
    place,
    setPlace,
    loadOf: (id: string) => loads[id] ?? NOT_YET,
    load,
    pull: usePull(() => (current ? load(current) : loadList())),
  }
}
