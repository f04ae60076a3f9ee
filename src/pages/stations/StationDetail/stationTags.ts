import type { ImageSourcePropType } from 'react-native'
import finance from '@/assets/img/station-detail/finance.png'
import powerFactor from '@/assets/img/station-detail/power-factor.png'
import pv from '@/assets/img/station-detail/pv.png'
import quality from '@/assets/img/station-detail/quality.png'
import storage from '@/assets/img/station-detail/storage.png'
import type { StationBasicInfo, StationMainInfo } from '@/services/endpoints/stations.records'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
import type { Figure } from '@/utils/convert'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'

/** A small label on the header card. */
export interface StationTag {
  text: string
  icon?: ImageSourcePropType
  color?: string
}

/** W as a figure with its unit. */
type PowerConvert = (power?: number | null, digits?: number) => Figure

const place = (province?: string | null, city?: string | null): StationTag | false =>
  Boolean(province || city) && { text: `${province ?? ''}·${city ?? ''}` }
const financed: StationTag = { text: '智慧金融', icon: finance, color: 'rgba(228, 102, 74, 0.7)' }
const supervised: StationTag = { text: '质量监管', icon: quality, color: 'rgba(77, 119, 226, 0.7)' }
const improving: StationTag = { text: '功率因数改善中', icon: powerFactor, color: 'rgba(0, 187, 169, 0.7)' }

const those = (tags: (StationTag | false | undefined)[]) => tags.filter((tag) => tag || false) as StationTag[]

export function tagsOf(station: StationMainInfo, powerConvert: PowerConvert): StationTag[] {
  const has = (type: SYSTEM_TYPE_ENUM) => entriesOf(station.systemList).some(({ systemType }) => systemType === type)
  return those([
    place(station.stationProvince, station.stationCity),
    has(SYSTEM_TYPE_ENUM.DistributedPV) && {
      text: powerConvert(station.pvFinishedPowerCapacity).join(''),
      icon: pv,
    },
    has(SYSTEM_TYPE_ENUM.EssStation) && { text: `${station.essRatedCapacity ?? MISSING}kWh`, icon: storage },
    station.isFinance && financed,
    station.isQuality && supervised,
  ])
}

/** Those of "2.0", which does not tell systems apart. */
export function basicTagsOf(
  station: StationBasicInfo,
  powerConvert: PowerConvert,
  construction?: string,
): StationTag[] {
  return those([
    place(station.province, station.city),
    { text: `装机容量${powerConvert(station.powerCapacity, 2).join('')}` },
    station.isFinance && financed,
    station.isQuality && supervised,
    construction === 'InService' && station.isInWhitelist && improving,
  ])
}
