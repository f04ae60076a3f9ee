import { type ReactNode, useState } from 'react'
import type { DistrictOption } from '@/services/endpoints/stations.records'
import { FilterTrigger } from './filter/FilterTrigger'
import { RegionSheet } from './station-filter/RegionSheet'

interface Props {
  options?: readonly DistrictOption[]
  /** Gets the deepest chosen region, or nothing when the list is to show all. */
  onConfirm: (region?: DistrictOption) => void
  /** The trigger in place of a funnel. */
  children?: ReactNode
}

/** Filters a list by region. */
export function AreaFilterModal({ options = [], onConfirm, children }: Props) {
  const [open, setOpen] = useState(false)
  const [isChosen, setIsChosen] = useState(false)
  return (
    <>
      <FilterTrigger count={isChosen ? 1 : 0} onPress={() => setOpen(true)}>
        {children}
      </FilterTrigger>
      <RegionSheet
        title="筛选"
        visible={open}
        onClose={() => setOpen(false)}
        options={options}
        onConfirm={(path) => {
          setIsChosen(path.length > 0)
          onConfirm(path.at(-1))
        }}
      />
    </>
  )
}
