/** What a figure without a value shows. */
export const MISSING = '--'

/** A number as it is, a text by its leading number; undefined where there is nothing to read. */
export function s2n(value: unknown): number | undefined {
  const number = typeof value === 'string' ? Number.parseFloat(value) : value
  return typeof number === 'number' && !Number.isNaN(number) ? number : undefined
}

/** What is known of several figures together; undefined where nothing is. */
export function sumOf(...figures: readonly unknown[]): number | undefined {
  const known = figures.map(s2n).filter((figure) => figure !== undefined)
  return known.length > 0 ? known.reduce((sum, figure) => sum + figure, 0) : undefined
}

/** How much of a whole a part is, from 0 to 1; none of a whole that is missing or 0. */
export function shareOf(part?: number | null, whole?: number | null): number {
  const share = part && whole && whole > 0 ? part / whole : 0
  // Also of what is no number.
  return share > 0 ? Math.min(1, share) : 0
}

/** Whether the value is written as a plain decimal number: no exponent, no "+", no blanks. */
export function isNumber(value: unknown): boolean {
  return /^-?\d+(\.\d+)?$/.test(String(value))
}

/** A typed or pasted number as it was meant: Chinese keyboards write "１" and "。", bills "¥12,500.00". */
export function plainNumber(typed: string): string {
  const text = typed
    .replace(/[！-～￥]/g, (wide) => wide.normalize('NFKC'))
    .replaceAll('。', '.')
    .trim()
    .replace(/^¥\s*/, '')
  // A single comma may mean a point.
  return /^\d+(,\d{3})+(,\d{3}|\.\d*)$/.test(text) ? text.replaceAll(',', '') : text
}

interface NumberOptions<Valueless> {
  valuableType?: 'string'
  valueless?: Valueless
}

export function getNumber<Value, Valueless = string>(
  value: Value,
  { valuableType, valueless }: NumberOptions<Valueless> = {},
) {
  if (!isNumber(value)) return valueless === undefined ? MISSING : valueless
  return valuableType === 'string' ? String(value) : value
}

/** Groups the digits by three: 1234567.89 reads 1,234,567.89. */
export function splitByReg3(value: unknown, separator = ','): string {
  return String(value).replace(/\d(?=(?:\d{3})+(?:\.|$))/g, (digit) => digit + separator)
}

/** A figure as text: two decimals unless told otherwise. */
export function withDecimals(value: unknown, decimals = 2): string {
  return s2n(value)?.toFixed(decimals) ?? MISSING
}

/** The same with its digits grouped by three. */
export function splitValueByReg3(value: unknown, decimals = 2): string {
  return splitByReg3(withDecimals(value, decimals))
}

interface FigureFormat {
  value: unknown
  fixed?: number
  isSplit?: boolean
}

export function commonParseValue({ value, fixed, isSplit }: FigureFormat): string {
  return isSplit ? splitValueByReg3(value, fixed) : withDecimals(value, fixed)
}

/** Moves the decimal point of a number as it is written, below 0 to the left: unlike a product it leaves no noise. */
export function shiftPoint(value: unknown, places: number): string {
  const [, sign = '', whole = '', decimals = ''] = /^(-?)(\d+)\.?(\d*)$/.exec(String(value)) ?? []
  if (!whole) return MISSING
  const digits = '0'.repeat(Math.max(0, -places)) + whole + decimals.padEnd(places, '0')
  const point = digits.length - Math.max(0, decimals.length - places)
  const fraction = digits.slice(point).replace(/0+$/, '')
  return sign + digits.slice(0, point).replace(/^0+(?=\d)/, '') + (fraction && `.${fraction}`)
}
