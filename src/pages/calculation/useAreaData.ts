import { useMemo } from 'react'
import { useLoad } from '@/hooks/useLoad'
import type { ProvinceCityRecord } from '@/services/endpoints/calculation.records'
import type { DistrictOption } from '@/services/endpoints/stations.records'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'

const optionOf = ({ adcode, name, children }: ProvinceCityRecord): DistrictOption => ({
  value: String(adcode),
  label: name,
  ...(children && { children: entriesOf(children).map(optionOf) }),
})

/** The provinces with their cities; none until they are known. The function beside them asks once more. */
export function useAreaData() {
  const [request, load] = useLoad(useApi().pvCalculation.provinceCity)
  const provinces = request.data?.data?.dataList
  const options = useMemo(() => entriesOf(provinces).map(optionOf), [provinces])
  return [options, load] as const
}
