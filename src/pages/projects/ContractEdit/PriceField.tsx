import { AutoComplete } from '@/components/form/AutoComplete'
import type { PriceCategory } from '@/services/endpoints/contracts.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Field } from '../Field'
import { Arrow } from './Arrow'
import type { BaseItem } from './contractForm'

interface Props {
  category: BaseItem
  locked: boolean
  onChange: (category: BaseItem) => void
}

/** All at once. */
const params = { size: 0, current: 0 }

const transform = {
  search: (matchValue: string) => ({
    ...params,
    queryConditions: [{ column: 'categoryName', matchType: 'Like', matchValue }],
  }),
  item: ({ id, categoryName }: PriceCategory): BaseItem => ({ id, name: categoryName }),
}

/** By which kind of tariff the station buys its electricity. */
export function PriceField({ category, locked, onChange }: Props) {
  const [, findCategories] = useRequest(useApi().projectCollections.index, { parallel: false })
  const label = '系统电价类型'
  return (
    <Field label={label} value={category.name} locked={locked}>
      <AutoComplete
        label={label}
        aria-label={label}
        hideLabel
        hideBottomLine
        disableAdd
        placeholder={`请选择${label}`}
        value={category.name}
        suffix={<Arrow />}
        fetch={findCategories}
        transform={transform}
        onChange={(picked) => onChange(picked ?? {})}
      />
    </Field>
  )
}
