import type { MeterType } from '@/services/endpoints/builds.records'

/** The attributes of a meter. */
export const MAIN = 1
export const AUXILIARY = 2

export const typeLabels: Record<MeterType, string> = {
  OutletGatewayMeter: '关口表',
  AccessFeederListMeter: '并网表',
  LoadMeter: '负载表',
}
