import type { DistrictOption } from '@/services/endpoints/stations.records'
import { RegionSheet } from './station-filter/RegionSheet'

interface Props {
  visible: boolean
  onClose: () => void
  options: readonly DistrictOption[]
  /** The region that the form holds, as `onConfirm` gave it. */
  value?: readonly string[]
  /** Gets the values of the chosen regions from the top down. */
  onConfirm: (values: string[]) => void
}

/** Chooses the region of a form. Without a choice "确定" only closes: a look must not erase what the form holds. */
export function AreaSelectModal({ onConfirm, ...sheet }: Props) {
  return (
    <RegionSheet
      {...sheet}
      title="地区"
      onConfirm={(path) => {
        if (path.length > 0) onConfirm(path.map(({ value }) => value))
      }}
    />
  )
}
