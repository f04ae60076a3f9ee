import { s2n, withDecimals } from '../number'

/** The axis of a chart without figures. */
export const EMPTY_AXIS = { max: 10, interval: 2 }

/** Every axis has five equal intervals from 0. */
export function axisOf(rawInterval: number) {
  // Drops the noise of binary fractions.
  const interval = Number(rawInterval.toFixed(10))
  return { max: Number((5 * interval).toFixed(10)), interval }
}

export type Bound = [bound: number, magnitude: number]

/** Twice the leading digits of a number; from 1000 on they count the thousands. */
export function boundOf(top: number, magnitude: number): Bound {
  return [2 * Math.ceil(top / 10 ** Math.min(magnitude, 3)), magnitude]
}

/** How often a number can be divided by 10 while the rest passes the test. */
export function magnitudeOf(value: number, goesOn: (rest: number) => boolean): number {
  let divisions = 0
  for (let rest = value; goesOn(rest); rest /= 10) divisions++
  return divisions
}

type Values = readonly unknown[]

interface AxisUnits {
  originUnit: string
  changedUnit: string
  /** The magnitude up to which the figures keep their unit. */
  carry: number
}

/** `bySize`: negative figures widen the axis as positive ones do. */
export function axisConverters({ bySize }: { bySize: boolean }) {
  function getMaxAndCmp(values: readonly number[]): Bound {
    const top = values.reduce((largest, value) => Math.max(largest, bySize ? Math.abs(value) : value), 0)
    return boundOf(
      top,
      magnitudeOf(top, (rest) => rest > 10),
    )
  }

  /** One axis for all the series: above `carry` their figures are divided and take the changed unit. */
  function share(series: readonly Values[], { originUnit, changedUnit, carry }: AxisUnits, divisor: number) {
    const figures = series
      .flat()
      .map((value) => Number(value ?? 0))
      .filter((value) => !Number.isNaN(value))
    const [bound, magnitude] = getMaxAndCmp(figures)
    const changes = magnitude > carry
    const unit = changes ? changedUnit : originUnit
    const interval = changes ? Math.ceil((100 * bound) / divisor) : bound * 10 ** (Math.min(magnitude, 3) - 1)
    const shown = (value: unknown) => {
      const number = s2n(value)
      return withDecimals(number && number / divisor)
    }
    return {
      ...(figures.length ? axisOf(interval) : EMPTY_AXIS),
      unit,
      points: series.map((values) =>
        values.map((value) => ({ value: changes ? shown(value) : value, unit, originValue: value, originUnit })),
      ),
    }
  }

  return {
    getMaxAndCmp,

    /** From W to kW and the like. */
    getYAxisValueObj({ originData, ...units }: AxisUnits & { originData: Values }) {
      const { points, ...axis } = share([originData], units, 1e3)
      return { ...axis, dataArr: points.flat() }
    },

    /** From kWh to 万kWh and the like. */
    getYAxisValueArr<Series extends { originDataArr: Values }>({
      originDatas,
      ...units
    }: AxisUnits & { originDatas: readonly Series[] }) {
      const { points, ...axis } = share(
        originDatas.map(({ originDataArr }) => originDataArr),
        units,
        1e4,
      )
      return { ...axis, datas: originDatas.map((series, index) => ({ ...series, dataArr: points[index] ?? [] })) }
    },
  }
}

const axisKinds = {
  power: {
    unit: 'W',
    larger: [
      { times: 1e9, unit: 'GW' },
      { times: 1e6, unit: 'MW' },
      { times: 1e3, unit: 'kW' },
    ],
  },
  generate: { unit: 'kWh', larger: [{ times: 1e4, unit: '万kWh' }] },
  profit: { unit: 'CNY', larger: [{ times: 1e4, unit: '万CNY' }] },
}

/** `max` is counted in the smallest unit of its kind: whoever draws the axis divides it by `times`. */
export function chartAxis(values: readonly (number | null | undefined)[], kind: keyof typeof axisKinds) {
  const { unit, larger } = axisKinds[kind]
  const top = Math.ceil(Math.max(0, ...values.map((value) => value ?? 0)))
  if (top === 0) return { max: EMPTY_AXIS.max, unit, times: 1 }
  const twoDigits = 10 ** Math.max(0, String(top).length - 2)
  return {
    max: Math.ceil(top / twoDigits) * twoDigits,
    ...(larger.find(({ times }) => top > times) ?? { unit, times: 1 }),
  }
}
