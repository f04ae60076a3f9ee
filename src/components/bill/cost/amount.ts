/** As the platform sends it, or as the user has typed it: digits with at most two decimals. */
export type Amount = number | string

const MOST = 999_999_999

/** Everything from the first foreign character behind a leading number on is dropped. */
const leadingNumber = (text: string) => /^\d+(\.\d*)?/.exec(text)?.[0] ?? text

/** What stays of an edited text. */
export function cleanAmount(text: string, decimals = 2): string {
  const digits = leadingNumber(text.replaceAll(',', '')).replace(/[^\d.]+/, '')
  const [whole = '', fraction] = leadingNumber(digits.replace(/^\.+/, '0.')).split('.')
  const number = fraction === undefined ? whole : `${whole}.${fraction.slice(0, decimals)}`
  return Number(number) > MOST ? String(MOST) : number
}

/** The text "0" is an amount; the number 0 is what the platform sends for none. */
export const isEntered = (amount?: Amount | null): amount is Amount => Boolean(amount)

const magnitudes = [
  [1e8, '亿'],
  [1e7, '千万'],
  [1e6, '百万'],
  [1e5, '十万'],
  [1e4, '万'],
  [1e3, '千'],
  [1e2, '百'],
  [10, '十'],
  [1, '个'],
] as const

/** The word for the highest digit of an amount; none below 1. */
export const magnitudeOf = (amount: Amount) => magnitudes.find(([from]) => Number(amount) >= from)?.[1]
