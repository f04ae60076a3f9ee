import { DEVICE_STATISTIC_STATUS_MAP } from '@/utils/codes/status'
import { toggled } from '@/utils/toggled'

export interface ControlledInverter {
  /** The serial number. */
  code: string
  name?: string
  /** A code of its statistic status; empty when nobody knows it. */
  status: string
  canOpen: boolean
  canClose: boolean
}

interface Tab {
  key: 'all' | 'openable' | 'closeable'
  label: string
  holds: (inverter: ControlledInverter) => boolean
}

export const tabs: readonly Tab[] = [
  { key: 'all', label: '全部', holds: () => true },
  { key: 'openable', label: '可开机', holds: ({ canOpen }) => canOpen },
  { key: 'closeable', label: '可关机', holds: ({ canClose }) => canClose },
]

/** What the user has chosen. */
export interface Choice {
  tab: Tab['key']
  /** Status codes; none stands for all. */
  statuses: readonly string[]
  /** The serial numbers of the ticked inverters. */
  codes: readonly string[]
}

export const nothing: Choice = { tab: 'all', statuses: [], codes: [] }

/** What a choice shows. Only an inverter that the user sees counts as ticked. */
export function seen(inverters: readonly ControlledInverter[], { tab, statuses, codes }: Choice) {
  const listed = inverters.filter((inverter) => tabs.find(({ key }) => key === tab)?.holds(inverter))
  const visible = statuses.length > 0 ? listed.filter(({ status }) => statuses.includes(status)) : listed
  const ticked = visible.filter(({ code }) => codes.includes(code))
  return { listed, visible, ticked, allTicked: visible.length > 0 && ticked.length === visible.length }
}

const codesOf = (inverters: readonly ControlledInverter[]) => inverters.map(({ code }) => code)

/** What a filter hides is ticked no longer, also when it shows again. */
export function filter(inverters: readonly ControlledInverter[], choice: Choice, statuses: readonly string[]): Choice {
  const { ticked } = seen(inverters, choice)
  const { ticked: left } = seen(inverters, { ...choice, statuses, codes: codesOf(ticked) })
  return { ...choice, statuses, codes: codesOf(left) }
}

export const toggle = (choice: Choice, code: string): Choice => ({
  ...choice,
  codes: toggled(choice.codes, code),
})

export function toggleAll(inverters: readonly ControlledInverter[], choice: Choice): Choice {
  const { visible, allTicked } = seen(inverters, choice)
  return { ...choice, codes: allTicked ? [] : codesOf(visible) }
}

/** How many are in each status, by its English name. */
export function countByStatus(inverters: readonly ControlledInverter[]) {
  const counts: Record<string, number> = {}
  for (const { status } of inverters) {
    const { en } = DEVICE_STATISTIC_STATUS_MAP[status] ?? {}
    if (en) counts[en] = (counts[en] ?? 0) + 1
  }
  return counts
}
