import type {
  InverterMpptData,
  InverterSeriesData,
  MpptInfo,
  SeriesSwitch,
  SingleSeriesData,
} from '@/services/endpoints/devices.records'
import { entriesOf } from '@/utils/entriesOf'

interface DraftString extends SingleSeriesData {
  /** Whether it is to be connected. */
  enableFlag: boolean
}

export interface DraftMppt extends InverterMpptData {
  singleSeriesDatas: DraftString[]
}

/** The strings of an inverter as the user is about to configure them. */
export interface Draft {
  /** As typed: how many inputs there are, … */
  mpptCount: string
  /** … and how many strings each has. Of several numbers between "/" the inputs take them in turn. */
  seriesCount: string
  /** All strings that there can be, in order. Every new grouping deals them out. */
  pool: readonly DraftString[]
  mppts: readonly DraftMppt[]
}

/** So many strings can be dealt out at least, and so many inputs made at most. */
const POOL = 36

const withPlaceholders = (strings: readonly DraftString[]) => [
  ...strings,
  ...Array.from({ length: Math.max(0, POOL - strings.length) }, (_, index) => ({
    number: strings.length + index + 1,
    enable: false,
    enableFlag: false,
  })),
]

const stringsOf = (mppts: readonly DraftMppt[]) => mppts.flatMap(({ singleSeriesDatas }) => singleSeriesDatas)

export const mpptsOf = (data?: InverterSeriesData): InverterMpptData[] =>
  entriesOf(data?.inverterMPPTDataList).map((mppt) => ({
    ...mppt,
    singleSeriesDatas: entriesOf(mppt.singleSeriesDatas),
  }))

/** Begins with what is configured now. */
export function draftOf(data: InverterSeriesData): Draft {
  const mppts = mpptsOf(data).map((mppt) => ({
    ...mppt,
    singleSeriesDatas: mppt.singleSeriesDatas.map((string) => ({ ...string, enableFlag: Boolean(string.enable) })),
  }))
  const sizes = mppts.map(({ singleSeriesDatas }) => singleSeriesDatas.length)
  return {
    mpptCount: String(mppts.length),
    seriesCount: new Set(sizes).size === 1 ? String(sizes[0]) : sizes.join('/'),
    pool: withPlaceholders(stringsOf(mppts)),
    mppts,
  }
}

/** The number of strings at each input. */
function sizesIn({ mpptCount, seriesCount }: Pick<Draft, 'mpptCount' | 'seriesCount'>): number[] {
  const sizes = seriesCount
    .split(/[/、,.]/)
    .filter(Boolean)
    .map(Number)
  const count = sizes.length > 0 ? Math.min(Number(mpptCount), POOL) : 0
  return Array.from({ length: count }, (_, index) => sizes[index % sizes.length] ?? 0)
}

/** How many strings the user says there are. */
export const totalOf = (draft: Draft) => sizesIn(draft).reduce((sum, size) => sum + size, 0)

function regrouped(draft: Draft): Draft {
  const mppts: DraftMppt[] = []
  let dealt = 0
  for (const size of sizesIn(draft)) {
    if (dealt >= draft.pool.length) break
    mppts.push({ mpptNo: mppts.length + 1, singleSeriesDatas: draft.pool.slice(dealt, dealt + size) })
    dealt += size
  }
  return { ...draft, mppts }
}

const isCount = /^\d*$/
/** Chinese keyboards have other signs between numbers. */
const isCounts = /^(\d[\d/、,.]*)?$/

/** Takes what is typed into the fields; anything but counts changes nothing. */
export function type(draft: Draft, typed: Partial<Pick<Draft, 'mpptCount' | 'seriesCount'>>): Draft {
  const next = { ...draft, ...typed }
  return isCount.test(next.mpptCount) && isCounts.test(next.seriesCount) ? regrouped(next) : draft
}

/** Switches those strings for which a state is given. */
const switched = (draft: Draft, stateOf: (string: DraftString, mpptNo: number) => boolean): Draft => ({
  ...draft,
  mppts: draft.mppts.map((mppt) => ({
    ...mppt,
    singleSeriesDatas: mppt.singleSeriesDatas.map((string) => ({
      ...string,
      enableFlag: stateOf(string, mppt.mpptNo),
    })),
  })),
})

export const switchAll = (draft: Draft, on: boolean) => switched(draft, () => on)

/** The strings of each input may be numbered from 1. */
export const switchOne = (draft: Draft, wanted: { mpptNo: number; number: number }, on: boolean) =>
  switched(draft, ({ number, enableFlag }, mpptNo) =>
    mpptNo === wanted.mpptNo && number === wanted.number ? on : enableFlag,
  )

/** Takes over what the platform found out about the strings. */
export function propose(draft: Draft, proposal: readonly SeriesSwitch[]): Draft {
  const strings = proposal.map(({ number, switchFlag }) => ({ number, enable: switchFlag, enableFlag: switchFlag }))
  const next = { ...draft, pool: withPlaceholders(strings) }
  // More strings than before need to be dealt out anew.
  if (strings.length > stringsOf(draft.mppts).length) return regrouped(next)
  const on = new Set(strings.flatMap(({ number, enableFlag }) => (enableFlag ? number : [])))
  return switched(next, ({ number }) => on.has(number))
}

/** What the user still has to say; without strings an inverter would lose all that it has. */
export function lackOf({ mpptCount, seriesCount, mppts }: Draft): string | undefined {
  if (!Number(mpptCount)) return '请先输入MPPT数量'
  if (!seriesCount || stringsOf(mppts).length === 0) return '请先输入每组组串数'
  return undefined
}

export const countSwitched = ({ mppts }: Draft, on: boolean) =>
  stringsOf(mppts).filter(({ enableFlag }) => enableFlag === on).length

export const configurationOf = ({ mppts }: Draft): MpptInfo[] =>
  mppts.map(({ mpptNo, singleSeriesDatas }) => ({
    mpptNo,
    seriesEnableInfoList: singleSeriesDatas.map(({ number, enableFlag }) => ({ number, switchFlag: enableFlag })),
  }))
