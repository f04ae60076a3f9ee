import { useState } from 'react'
import type { DistrictOption } from '@/services/endpoints/stations.records'

type Regions = readonly DistrictOption[]

/** The regions that the values name, from the top down, as far as they are known. */
export function pathTo(options: Regions, [value, ...deeper]: readonly string[]): Regions {
  const region = options.find((option) => option.value === value)
  return region ? [region, ...pathTo(region.children ?? [], deeper)] : []
}

/**
 * A path through the regions, from the top down. It begins at the confirmed one, and again whenever that changes. Its
 * columns stay while it does, also when other regions arrive.
 */
export function useRegions(options: Regions, confirmed: readonly string[] = []) {
  const begin = confirmed.join()
  const [chosen, setChosen] = useState<{ begin: string; tree: Regions; path: Regions }>()
  const current = chosen?.begin === begin ? chosen : undefined
  const path = current?.path ?? pathTo(options, confirmed)
  const tree = current && path.length > 0 ? current.tree : options
  const below = path.flatMap(({ children }) => (children?.length ? [children] : []))
  const columns = [tree, ...below]

  return {
    path,
    columns,
    /** Whether the last region has others in it. */
    goesOn: columns.length > path.length,
    choose(level: number, option: DistrictOption) {
      if (path[level]?.value === option.value) return
      setChosen({ begin, tree, path: [...path.slice(0, level), option] })
    },
    reset: () => setChosen({ begin, tree: options, path: [] }),
  }
}
