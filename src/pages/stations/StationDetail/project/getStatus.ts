import type { ImageSourcePropType } from 'react-native'
import build from '@/assets/img/project/build.png'
import buildBlue from '@/assets/img/project/build_blue.png'
import checked from '@/assets/img/project/checked.png'
import combined from '@/assets/img/project/combined.png'
import combinedBlue from '@/assets/img/project/combined_blue.png'
import declare from '@/assets/img/project/declare.png'
import declareBlue from '@/assets/img/project/declare_blue.png'
import delivery from '@/assets/img/project/delivery.png'
import deliveryBlue from '@/assets/img/project/delivery_blue.png'
import type { PeriodProgress } from '@/services/endpoints/projects.records'
import { Colors } from '@/theme'

/** How a stage of the construction is drawn. */
export interface StageStatus {
  text: string
  color: string
  source: ImageSourcePropType
  /** Of the line to the next stage. */
  lineColor: string
}

interface Stage {
  code: string
  ahead: string
  current: string
  over: string
  pictures: readonly [ahead: ImageSourcePropType, current: ImageSourcePropType]
}

const stages: readonly Stage[] = [
  { code: 'declaring', ahead: '申报期', current: '申报期', over: '申报完成', pictures: [declare, declareBlue] },
  { code: 'building', ahead: '建设期', current: '建设期', over: '建设完成', pictures: [build, buildBlue] },
  { code: 'netting', ahead: '并网', current: '并网中', over: '并网完成', pictures: [combined, combinedBlue] },
  { code: 'delivering', ahead: '交付', current: '交付中', over: '已交付', pictures: [delivery, deliveryBlue] },
]

type Period = PeriodProgress['period']

export const isDelivered = (period: Period) => period?.code === 'delivering' && period.status === 2

/** The four stages of a project in this period. */
export function getStatus(period: Period): StageStatus[] {
  const now = stages.findIndex(({ code }) => code === period?.code)
  return stages.map(({ code, ahead, current, over, pictures }, index) => {
    const isNow = index === now
    const stands = isNow && code !== 'declaring' && !isDelivered(period)
    return {
      text: index < now || (isNow && isDelivered(period)) ? over : isNow ? current : ahead,
      color: stands ? Colors.txtDark : Colors.txtDesc,
      source: index < now ? checked : pictures[isNow ? 1 : 0],
      lineColor: isNow && code === 'netting' ? '#EFEFEF' : '#F9EEF2',
    }
  })
}
