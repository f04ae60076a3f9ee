import { useState } from 'react'
import type { DistrictOption } from '@/services/endpoints/stations.records'

/** A path through the regions, from the top down. Its columns stay while it does, also when other regions arrive. */
export function useRegions(options: readonly DistrictOption[]) {
  const [tree, setTree] = useState<readonly DistrictOption[]>()
  const [path, setPath] = useState<readonly DistrictOption[]>([])
  const below = path.flatMap(({ children }) => (children?.length ? [children] : []))
  const columns = [tree ?? options, ...below]

  return {
    path,
    columns,
    /** Whether the last region has others in it. */
    goesOn: columns.length > path.length,
    choose(level: number, option: DistrictOption) {
      if (path[level]?.value === option.value) return
      setTree(columns[0])
      setPath([...path.slice(0, level), option])
    },
    reset() {
      setTree(undefined)
      setPath([])
    },
  }
}
