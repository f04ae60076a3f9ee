import { createContext } from 'react'
import type { DailyWeather } from '@/services/endpoints/stations.records'

/** The offset that stands for the card about the station's return, wherever that lies. */
export const RETURN_CARD = 850

/** What the tabs of a station get from the page around them. */
export interface StationOnShow {
  stationId?: string
  stationName?: string
  /** Where the page of its revenue is to be scrolled to, in points; 0 is its top. */
  anchor?: number
  /** Today and the six days before. */
  weather?: readonly DailyWeather[]
}

export const ScrollContext = createContext<StationOnShow>({})
