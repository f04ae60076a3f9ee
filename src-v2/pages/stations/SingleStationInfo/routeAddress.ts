import type { System } from '@/platform/system'

export interface Place {
  lat: number
  lng: number
  addr: string
}

export type MapApp = 'AppleMap' | 'AMap'

const APPLE_MAP = 'https://maps.apple.com/'
const amap: Record<System, string> = { ios: 'iosamap://path?', android: 'amapuri://route/plan/?' }

/** The address under which a map app shows the way from one place to another. */
export function routeAddress(app: MapApp, system: System, from: Place, to: Place): string {
  const query = (values: Record<string, string | number>) =>
    Object.entries(values)
      .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
      .join('&')
  // It finds the phone by itself.
  if (app === 'AppleMap') return `${APPLE_MAP}?${query({ daddr: to.addr || `${to.lat},${to.lng}` })}`
  return (
    amap[system] +
    query({
      sourceApplication: 'Tavio',
      slat: from.lat,
      slon: from.lng,
      sname: from.addr,
      dlat: to.lat,
      dlon: to.lng,
      dname: to.addr,
      dev: 0,
      t: 0,
    })
  )
}
