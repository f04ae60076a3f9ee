/*
 * Holds all that differs between the profit and generation tabs: labels, tracking names, icons,
 * endpoints, converters and the functions that read the answers. Both entries have the same shape,
 * so the page, banner and card work with either without asking which it is.
 */
import generation from '@/assets/img/investment-return/generation.png'
import profit from '@/assets/img/investment-return/profit.png'
import { groups } from '@/services/endpoints/groups'
import type { ReturnSummary, StationMonthReturn } from '@/services/endpoints/investmentReturn.records'
import { cnyTenConvert, generateTenConvert } from '@/utils/convert'
import { writeHours, writePrice } from '../ranking/figures'

const { investmentReturn } = groups['3.0']

/** What stations bring, by the key of its tab. */
export const subjects = {
  profit: {
    label: '收益',
    tabName: 'InvestmentReturn-Tab-Profit',
    icon: profit,
    summary: investmentReturn.profitSummary,
    stations: investmentReturn.profitList,
    convert: cnyTenConvert,
    // Maps the summary's own field names to the pair the banner reads.
    totalsOf: ({ profitTotal, currMonthProfitTotal }: ReturnSummary) => ({
      ever: profitTotal,
      month: currMonthProfitTotal,
    }),
    // The converter chooses a unit to suit the amount, whereas the price per kWh has a fixed one.
    figuresOf: ({ profitTotal, weightedEPrice }: StationMonthReturn) => [
      { name: '发电收益', figure: cnyTenConvert(profitTotal) },
      { name: '度电收益', figure: [writePrice(weightedEPrice), '元'] },
    ],
  },
  generation: {
    label: '发电',
    tabName: 'InvestmentReturn-Tab-Generation',
    icon: generation,
    summary: investmentReturn.generationSummary,
    stations: investmentReturn.generationList,
    convert: generateTenConvert,
    totalsOf: ({ eTotal, currMonthETotal }: ReturnSummary) => ({ ever: eTotal, month: currMonthETotal }),
    // As with profit, the first figure is scaled by the converter and the second has a fixed unit,
    // hours.
    figuresOf: ({ eTotal, dailyEquivalentHours }: StationMonthReturn) => [
      { name: '发电量', figure: generateTenConvert(eTotal) },
      { name: '日均等效发电小时数', figure: [writeHours(dailyEquivalentHours), 'h'] },
    ],
  },
} as const

export type SubjectKey = keyof typeof subjects
/**
 * A union of both entries: code that takes a Subject can use only what the two have in common, so
 * a new member belongs in both.
 */
export type Subject = (typeof subjects)[SubjectKey]
