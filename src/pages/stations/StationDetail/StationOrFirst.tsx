import type { ComponentType } from 'react'
import { StyleSheet } from 'react-native'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { usePull } from '@/hooks/usePull'
import { useReturnCount } from '@/hooks/useReturnCount'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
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
      {first.data ? <NoStation load={load} /> : <LoadState request={first} onRetry={load} />}
    </PageContainer>
  )
}

/** Somebody may give the user a station at any time. */
function NoStation({ load }: { load: () => Promise<boolean> }) {
  const pull = usePull(load)
  useUpdateEffect(() => void load(), [useReturnCount()])
  return (
    <MyScrollView contentContainerStyle={styles.page} refreshControl={<MyRefreshControl {...pull} />}>
      <Empty desc="暂无电站" />
    </MyScrollView>
  )
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } })
