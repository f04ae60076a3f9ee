import { pathTo } from '@/components/form/station-filter/regions'
import type { PvCalculationInput } from '@/services/endpoints/calculation.records'
import type { DistrictOption } from '@/services/endpoints/stations.records'
import { DISCOUNT, FIXED_PRICE } from '../choices'
import { type ChoiceName, detailFields, type FieldName, fields, priceFields, siteFields, type TextName } from './fields'

/** What has been entered. Nobody has touched what is undefined yet, while null and '' are wrong in a required field. */
export type CalculationForm = { id?: string } & { [Name in TextName]?: string | null } & {
  [Name in Exclude<ChoiceName, 'adcode'>]?: number | null
} & {
  /** The codes of the province and its city. */
  adcode?: readonly string[] | null
}

const defaults: CalculationForm = { pricePerWatt: '3.5', loanRatio: '80', fixedPrice: '0.6' }

const isKnown = (value: unknown) => value !== undefined && value !== null && value !== ''

/** A code of a city with that of its province. */
const regionOf = (city: string) => [`${city.slice(0, 2)}0000`, city]

/** A new form, or one with what is stored of a project. */
export function formOf(stored: PvCalculationInput = {}): CalculationForm {
  const known = Object.entries(stored).filter(([, value]) => isKnown(value))
  const { adcode, roofType, priceMode, ...texts } = Object.fromEntries(known.map(([name, value]) => [name, `${value}`]))
  return settlePrices({
    ...defaults,
    ...texts,
    ...(adcode && { adcode: regionOf(adcode) }),
    ...(roofType && { roofType: Number(roofType) }),
    ...(priceMode && { priceMode: Number(priceMode) }),
  })
}

/** Prices stay while the other mode is chosen, but not the gaps among them, nor the discount. */
function settlePrices(form: CalculationForm): CalculationForm {
  const { priceMode, sellingPrice, priceDiscount, fixedPrice } = form
  return {
    ...form,
    sellingPrice: priceMode === DISCOUNT ? sellingPrice : sellingPrice || undefined,
    priceDiscount: priceMode === DISCOUNT ? priceDiscount : undefined,
    fixedPrice: priceMode === FIXED_PRICE ? fixedPrice : fixedPrice || undefined,
  }
}

export const withChange = (form: CalculationForm, change: CalculationForm) => settlePrices({ ...form, ...change })

/** From the top down, as they stand on the screen. */
const neededFields = ({ priceMode }: CalculationForm): readonly FieldName[] => [
  ...siteFields,
  'priceMode',
  ...(priceFields[priceMode ?? 0] ?? []),
]

/** What is required and was never touched, as wrong. */
export const gapsIn = (form: CalculationForm): CalculationForm =>
  Object.fromEntries(
    neededFields(form)
      .filter((name) => form[name] === undefined)
      .map((name) => [name, null]),
  )

/** Digits, and behind a point up to so many; no further digit after a leading 0. */
const formats = {
  2: { pattern: /^(?!0\d)(\d+|\d*\.\d{1,2})$/, message: '请输入不超过两位小数的数字' },
  4: { pattern: /^(?!0\d)(\d+|\d*\.\d{1,4})$/, message: '请输入不超过四位小数的数字' },
}

function messageFor(name: FieldName, value: unknown) {
  const { decimals, excess, optional } = fields[name]
  if (value === undefined) return undefined
  if (optional && !value) return undefined
  if (!value || !String(value).trim()) return '此项不能为空'
  if (decimals && !formats[decimals].pattern.test(String(value))) return formats[decimals].message
  return excess && Number(value) > 100 ? excess : undefined
}

/**
 * What is wrong, by field, from the top down. The region must be one of those known, if any are. Details count once the
 * user has seen them: until then the platform has filled them in.
 */
export function messagesIn(form: CalculationForm, provinces: readonly DistrictOption[], withDetails: boolean) {
  const { adcode } = form
  const hasCity = provinces.length ? pathTo(provinces, adcode ?? []).length > 1 : adcode?.[1]
  const values = { ...form, adcode: adcode && (hasCity ? adcode : null) }
  const messages = [...neededFields(form), ...(withDetails ? detailFields : [])].map((name) => [
    name,
    messageFor(name, values[name]),
  ])
  return Object.fromEntries(messages.filter(([, message]) => message)) as Partial<Record<FieldName, string>>
}

/** What the platform calculates with: of the prices those of the chosen mode. */
export function inputOf({ projectName, adcode, sellingPrice, priceDiscount, fixedPrice, ...rest }: CalculationForm) {
  const prices = rest.priceMode === FIXED_PRICE ? { fixedPrice } : { sellingPrice, priceDiscount }
  // A stored project keeps its name as it is.
  const name = rest.id ? projectName : projectName?.trim()
  return { ...rest, projectName: name, adcode: adcode?.[1], ...prices } satisfies PvCalculationInput
}

/** Whether a stored project is the one that was sent. Numbers may come back written otherwise. */
export const holds = (stored: PvCalculationInput, sent: PvCalculationInput) =>
  Object.entries(sent).every(([name, value]) => {
    const kept = stored[name as keyof PvCalculationInput]
    return !isKnown(value) || String(kept) === String(value) || Number(kept) === Number(value)
  })
