export interface CascadeOption {
  label: string
  value: string | number
  children?: readonly CascadeOption[]
}

export type CascadeValue = readonly CascadeOption['value'][]

/** The options that a value names from the top down; where a level lacks the named one, its first. */
export function nearestPath(options: readonly CascadeOption[], [value, ...deeper]: CascadeValue): CascadeOption[] {
  const option = options.find((one) => one.value === value) ?? options[0]
  return option ? [option, ...nearestPath(option.children ?? [], deeper)] : []
}
