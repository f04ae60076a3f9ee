import { type Day, dateOf, dayAt, dayOf, hourOf, type Moment } from './clock'
import type { Place } from './places'
import { type Roll, rolls } from './random'
import type { DayCurve } from './rhythm'

/** Full-power hours that a cloudless hour of daylight brings on average. */
const YIELD = 0.47

/** What thick clouds take of the sun, and how thick they usually are. */
const DIMMING = 0.85
const USUAL_CLOUDS = 0.45

const CLEAR = 100
const CLEAR_NIGHT = 150
const RAIN = [1, 305] as const

/** Up to which clouds a weather code holds. */
const skies = [
  [0.25, CLEAR],
  [0.5, 104],
  [0.8, 101],
] as const

const RADIANS = Math.PI / 180

const clamp = (value: number) => Math.min(1, Math.max(0, value))

/** Sunrise and the length of the day in hours. */
export function daylight({ latitude, longitude }: Place, day: Day) {
  const dayOfYear = day - dayAt(dateOf(day).year, 1)
  const declination = 23.44 * RADIANS * Math.sin((2 * Math.PI * (dayOfYear - 80)) / 365)
  const length = (24 / Math.PI) * Math.acos(-Math.tan(latitude * RADIANS) * Math.tan(declination))
  // One time for the whole country: the sun of its west is late.
  const noon = 12 + (120 - longitude) / 15
  return { sunrise: noon - length / 2, length }
}

/** Full-power hours that a month brings when its weather is as usual. */
export function normalSunshine(place: Place, first: Day, days: number) {
  const lengths = Array.from({ length: days }, (_, index) => daylight(place, first + index).length)
  return YIELD * (1 - DIMMING * USUAL_CLOUDS) * lengths.reduce((sum, length) => sum + length, 0)
}

export class Sky {
  private readonly roll: Roll

  constructor(seed: number) {
    this.roll = rolls(seed, 'sky')
  }

  /** From 0, cloudless, to 1, rain all day. Weather lasts: neighbouring days have much in common. */
  clouds({ code }: Place, day: Day) {
    const spell = (shift: number) => this.roll(code, Math.floor((day + shift) / 3), shift)
    return clamp(((spell(0) + spell(1) + spell(2)) / 3 - 0.25) * 1.8)
  }

  /** The platform's weather code: it shows the sky from which the sun's electricity comes. */
  weather(place: Place, moment: Moment) {
    const { sunrise, length } = daylight(place, dayOf(moment))
    const passed = hourOf(moment) - sunrise
    const clouds = this.clouds(place, dayOf(moment))
    const [, code] = skies.find(([limit]) => clouds < limit) ?? RAIN
    return code === CLEAR && (passed < 0 || passed > length) ? CLEAR_NIGHT : code
  }

  /** ℃ in the shade: warmest in late July, and each day at three. */
  temperature(place: Place, moment: Moment) {
    const { latitude } = place
    const day = dayOf(moment)
    const season = Math.cos((2 * Math.PI * (day - dayAt(dateOf(day).year, 7, 25))) / 365)
    const hour = Math.cos((2 * Math.PI * (hourOf(moment) - 15)) / 24)
    const clouds = this.clouds(place, day)
    return 33 - 0.5 * latitude + 0.35 * latitude * season + (5 - 3 * clouds) * hour - 2 * clouds
  }

  /** Full-power hours that the sun gives in the course of a day. */
  sunshine(place: Place, day: Day): DayCurve {
    const { sunrise, length } = daylight(place, day)
    const clouds = this.clouds(place, day)
    const sum = YIELD * length * (1 - DIMMING * clouds)
    // Passing clouds hurry and slow the curve; whole waves keep the day's sum.
    const gusts = 1.6 * clouds * (1 - clouds)
    const slow = 2 * Math.PI * (3 + Math.floor(5 * this.roll(place.code, day, 1)))
    const quick = 2 * Math.PI * (9 + Math.floor(9 * this.roll(place.code, day, 2)))
    return (hour) => {
      const passed = clamp((hour - sunrise) / length)
      const shifted = passed + gusts * (Math.sin(slow * passed) / slow + Math.sin(quick * passed) / quick)
      return (sum * (1 - Math.cos(Math.PI * shifted))) / 2
    }
  }
}
