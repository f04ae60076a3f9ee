import { WeatherIcon as KitWeatherIcon } from '@/components/station/WeatherIcon'

/** From 10, sunny, to 18, sandstorm. */
export type WeatherCode = 10 | 11 | 12 | 13 | 14 | 15 | 16 | 17 | 18

/** Knows the platform's short codes; any other shows the picture for unknown weather. */
export function WeatherIcon({ type }: { type?: WeatherCode }) {
  return <KitWeatherIcon type={type && type <= 18 ? type : undefined} />
}
