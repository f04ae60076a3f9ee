import { DotLabel } from '@/components/basic/DotLabel'
import type { QuickBuildStatus } from '@/services/endpoints/builds.records'
import { Colors } from '@/theme'

const UNDER_WAY = '#FEB214'

const looks: Record<QuickBuildStatus, { label: string; color: string }> = {
  0: { label: '已完成', color: Colors.green },
  10: { label: '未开始', color: Colors.txtDesc },
  20: { label: '设备录入', color: UNDER_WAY },
  30: { label: '形成拓扑', color: UNDER_WAY },
  40: { label: '设备挂载', color: UNDER_WAY },
  50: { label: '数据核查', color: UNDER_WAY },
}

export function BuildStatusBadge({ status }: { status?: QuickBuildStatus }) {
  const look = status === undefined ? undefined : looks[status]
  return look ? <DotLabel {...look} /> : null
}
