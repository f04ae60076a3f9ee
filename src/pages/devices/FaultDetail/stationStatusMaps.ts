import { Colors } from '@/theme/colors'
import { StationStatusEnum } from '@/utils/codes/status'
import type { PerWorkspace } from '@/workspace/types'

const { RISK, FAILURE, INEFFICIENT, ABNORMAL } = StationStatusEnum

type ColorsByStatus = Readonly<Record<number, string>>

/** Grounds of the tags. */
export const StationStatusColorMap: PerWorkspace<ColorsByStatus> = {
  '3.0': {
    [FAILURE]: 'rgba(255, 72, 72, 0.1)',
    [ABNORMAL]: 'rgba(254, 246, 229, 0.1)',
    [INEFFICIENT]: 'rgba(254, 246, 229, 0.1)',
    [RISK]: 'rgba(255, 0, 0, 0.1)',
  },
  '2.0': {
    [FAILURE]: 'rgba(255, 0, 0, 0.08)',
    [ABNORMAL]: 'rgba(254, 246, 229, 1)',
    [INEFFICIENT]: 'rgba(254, 246, 229, 1)',
    [RISK]: 'rgba(255, 0, 0, 0.08)',
  },
}

/** Of their texts and frames. */
export const StationStatusTextColorMap: ColorsByStatus = {
  [FAILURE]: 'rgba(255, 72, 72, 1)',
  [ABNORMAL]: Colors.yellow,
  [INEFFICIENT]: Colors.yellow,
  [RISK]: 'rgba(255, 72, 72, 1)',
}

/** What is shown of a station's statuses, in this order. */
export const shownStatuses: PerWorkspace<readonly number[]> = {
  '3.0': [RISK, FAILURE, INEFFICIENT, ABNORMAL],
  '2.0': [RISK, FAILURE, ABNORMAL, INEFFICIENT],
}
