import type { ComponentType } from 'react'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { useApi } from '@/services/useApi'

interface Props {
  Page: ComponentType<{ stationId: string }>
}

/** The page of the station for which the screen was opened, or else of the user's first one. */
export function StationOrFirst({ Page }: Props) {
  const { stationId } = useParams<'StationDetail'>()
  const toast = useToast()
  const [first, load] = useLoad(useApi().tabHome.firstPriority, stationId ? null : {}, (reason) => toast(reason, SHORT))

  const id = String(stationId || (first.data?.data?.id ?? ''))
  if (id) return <Page key={id} stationId={id} />
  return (
    <PageContainer title="">
      {first.data ? <Empty desc="暂无电站" /> : <LoadState request={first} onRetry={load} />}
    </PageContainer>
  )
}
