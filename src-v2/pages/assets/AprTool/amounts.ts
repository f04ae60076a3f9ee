import { type Amount, cleanAmount, isEntered } from '@/components/bill/cost/amount'
import type { AprCosts, AprStation } from '@/services/endpoints/assets.records'
import { s2n } from '@/utils/number'

/** Costs in 万元: numbers as the platform knows them, texts as they are typed. */
export type AprFormValues = Partial<Record<keyof AprCosts, Amount>>

const TEN_THOUSAND = 10_000
const DECIMALS = 4

/** 元 in 万元 */
const shorten = (yuan?: number | null) => (s2n(yuan) ?? 0) / TEN_THOUSAND

export const formOf = ({ cost }: AprStation): AprFormValues => ({
  constructionAmt: shorten(cost?.constructionAmt),
  loanInterestAmt: shorten(cost?.loanInterestAmt),
  operationAmt: shorten(cost?.operationAmt),
})

/** In 元; without the noise that a product of decimals carries. */
const lengthen = (amount?: Amount) => Math.round(100 * TEN_THOUSAND * Number(amount || 0)) / 100

export const costsOf = (form: AprFormValues): Required<AprCosts> => ({
  constructionAmt: lengthen(form.constructionAmt),
  loanInterestAmt: lengthen(form.loanInterestAmt),
  operationAmt: lengthen(form.operationAmt),
})

/** The number 0 stands for no costs, as in the other forms for them. */
export function shownAmount(amount?: Amount): string {
  if (!isEntered(amount)) return ''
  return typeof amount === 'number' ? amount.toFixed(DECIMALS) : amount
}

export const typedAmount = (text: string) => cleanAmount(text, DECIMALS)

export function writeProfit(yuan?: number | null): string {
  const profit = s2n(yuan)
  return `${profit === undefined ? '--' : shorten(profit).toFixed(DECIMALS)} 万元`
}
