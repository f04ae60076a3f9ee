import type { SystemListEntry } from '@/services/endpoints/stations.records'
import { essCapacityConvert, type Figure, generateConvert, powerConvert } from '@/utils/convert'
import { withDecimals } from '@/utils/number'

export const capacityOf = ({ esPowerCapacity, pvPowerCapacity }: SystemListEntry, isStorage: boolean): Figure =>
  isStorage ? essCapacityConvert(esPowerCapacity, 0) : powerConvert(pvPowerCapacity, 0)

/** What a system does now and has done today. */
export function figuresOf(system: SystemListEntry, isStorage: boolean): { label: string; figure: Figure }[] {
  const power = { label: '实时功率', figure: powerConvert(system.realTimePower?.value) }
  if (isStorage)
    return [
      power,
      { label: '今日充电量', figure: generateConvert(system.todayEp?.value) },
      { label: '今日放电量', figure: generateConvert(system.todayE?.value) },
    ]
  return [
    power,
    { label: '今日发电量', figure: generateConvert(system.todayTotalE?.value) },
    { label: '等效发电小时数', figure: [withDecimals(system.todayEpgHourCount?.value), 'h'] },
  ]
}
