import { getNumber, isNumber, MISSING, withDecimals } from '@/utils/number'

/** A fraction in percent. */
export const writeRatio = (ratio: unknown) => (isNumber(ratio) ? (100 * Number(ratio)).toFixed(2) : MISSING)

/** Only what is a number from end to end. */
export const writeFigure = (value: unknown) => withDecimals(getNumber(value))

interface Place {
  firstLevelName?: string | null
  secondLevelName?: string | null
}

/** Province and city. */
export const regionOf = ({ firstLevelName, secondLevelName }: Place) =>
  `${firstLevelName ?? ''} · ${secondLevelName ?? ''}`
