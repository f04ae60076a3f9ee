import emptySample from '@/assets/img/components/empty-sample.png'
import { useWorkspace } from '@/workspace/useWorkspace'
import { EmptyView, type EmptyViewProps } from './empty/EmptyView'

/** What stands where there is nothing to show. */
export function Empty({ source = emptySample, desc, style, ...partStyles }: EmptyViewProps) {
  const look = useWorkspace().look.empty
  const text = look.hidesEmptyDesc ? (desc ?? '暂无数据') : desc || '暂无数据'
  return <EmptyView source={source} desc={text} style={style} {...(look.partStyles && partStyles)} />
}
