import type { SingleSeriesData } from '@/services/endpoints/devices.records'
import { Colors } from '@/theme/colors'

export type InverterSeriesStatus = 'normal' | 'fallingApart' | 'unconnected'

export const InverterSeriesStatusText: Record<InverterSeriesStatus, string> = {
  normal: '正常',
  fallingApart: '电流过低',
  unconnected: '未接',
}

export const InverterSeriesStatusTextColor: Record<InverterSeriesStatus, string> = {
  normal: Colors.green,
  fallingApart: Colors.orange,
  unconnected: Colors.txtDesc,
}

export const InverterSeriesStatusBgColor: Record<InverterSeriesStatus, string> = {
  normal: '#23B8A919',
  fallingApart: 'rgba(237, 106, 12, 0.08)',
  unconnected: '#96979919',
}

export function statusOf({ enable, fallingApartFlag }: SingleSeriesData): InverterSeriesStatus {
  if (!enable) return 'unconnected'
  return fallingApartFlag ? 'fallingApart' : 'normal'
}
