import type { FilterChip } from '../FilterItems'

export type FilterValue = string | number | boolean

/** Options of which any number may be chosen. */
export interface FilterGroup {
  /** Names the choice in the result: the screens use query columns. */
  key: string
  title?: string
  filterOptions: readonly { label: string; value: FilterValue }[]
}

export interface FilterGroupValue {
  key: string
  value: FilterValue[]
}

export interface ChipGroup {
  key: string
  title?: string
  value: FilterChip[]
}

export function chipGroups(filterConfig: readonly FilterGroup[], chosen: readonly FilterGroupValue[]): ChipGroup[] {
  return filterConfig.map(({ key, title, filterOptions }) => {
    const values = chosen.find((group) => group.key === key)?.value
    return {
      key,
      title,
      value: filterOptions.map(({ label, value }) => ({
        key: value,
        value: label,
        selected: values?.includes(value) ?? false,
      })),
    }
  })
}

/** The groups of which something is chosen. */
export const chosenValues = (groups: readonly ChipGroup[]): FilterGroupValue[] =>
  groups
    .map(({ key, value }) => ({ key, value: value.filter((chip) => chip.selected).map((chip) => chip.key) }))
    .filter((group) => group.value.length > 0)
