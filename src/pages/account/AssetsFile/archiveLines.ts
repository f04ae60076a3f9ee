import dayjs from 'dayjs'
import type { AssetsFileItem } from '@/services/endpoints/assets.records'
import { shiftPoint } from '@/utils/number'

/** The lines of a station's card: label and value, "--" where the platform has none. */
export const archiveLines = ({ powerCapacity, address, electricitySalesType, productionTime }: AssetsFileItem) => [
  ['装机容量：', Number(powerCapacity) ? `${shiftPoint(powerCapacity, -3)}kW` : '--'],
  ['电站地址：', address || '--'],
  ['售电类型：', electricitySalesType || '--'],
  ['投产时间：', productionTime ? dayjs(productionTime).format('YYYY/MM/DD') : '--'],
]
