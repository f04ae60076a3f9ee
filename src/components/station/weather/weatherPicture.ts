import cloudy from '@/assets/img/weather/cloudy.png'
import dust from '@/assets/img/weather/dust.png'
import hazy from '@/assets/img/weather/hazy.png'
import night from '@/assets/img/weather/night.png'
import overcast from '@/assets/img/weather/overcast.png'
import rain from '@/assets/img/weather/rain.png'
import sandstorm from '@/assets/img/weather/sandstorm.png'
import snow from '@/assets/img/weather/snow.png'
import sunny from '@/assets/img/weather/sunny.png'
import unknow from '@/assets/img/weather/unknow.png'

/** From code to code. */
type Range = readonly [first: number, last: number]

const pictures: readonly (readonly [picture: number, ...Range[]])[] = [
  [sunny, [10, 10], [100, 100]],
  [cloudy, [11, 11], [104, 104]],
  [overcast, [12, 12], [101, 103]],
  [night, [13, 13], [150, 150]],
  [rain, [14, 14], [300, 318], [399, 399]],
  [snow, [15, 15], [400, 410], [499, 499]],
  [hazy, [16, 16], [500, 502], [509, 515]],
  [dust, [17, 17], [200, 213], [503, 504]],
  [sandstorm, [18, 18], [507, 508]],
]

/** The picture of one of the platform's weather codes; they come as numbers and as texts. */
export function weatherPicture(type?: number | string | null): number {
  const code = Number(type)
  const found = pictures.find(([, ...ranges]) => ranges.some(([first, last]) => code >= first && code <= last))
  return found?.[0] ?? unknow
}
