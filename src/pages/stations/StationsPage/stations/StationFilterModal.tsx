import { type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { TitleModal } from '@/components/dialog/TitleModal'
import { FilterOptionItem } from '@/components/form/FilterOptionItem'
import { FilterButtons } from '@/components/form/filter/FilterButtons'
import { FilterTrigger } from '@/components/form/filter/FilterTrigger'
import { useRegions } from '@/components/form/station-filter/regions'
import type { DistrictOption } from '@/services/endpoints/stations.records'
import { Dimension } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { toggled } from '@/utils/toggled'
import { CityColumns } from './CityColumns'
import {
  countChosen,
  everyStation,
  gridTimeOptions,
  type StationFilter,
  stationElementOptions,
  statusOfConstructionOptions,
} from './stationFilter'

interface Props {
  /** Provinces with their cities. Without them there is no choice of place. */
  options: readonly DistrictOption[]
  /** What was confirmed last. */
  filter: StationFilter
  onConfirm: (filter: StationFilter) => void
  /** The trigger in place of a funnel. */
  children?: ReactNode
}

/** A sheet to choose which stations a list shows. What is not confirmed is forgotten when it closes. */
export function StationFilterModal({ options, filter, onConfirm, children }: Props) {
  const [open, setOpen] = useState(false)
  const confirm = (chosen: StationFilter) => {
    setOpen(false)
    onConfirm(chosen)
  }
  return (
    <>
      <FilterTrigger count={countChosen(filter)} onPress={() => setOpen(true)}>
        {children}
      </FilterTrigger>
      <TitleModal title="筛选" visible={open} onClose={() => setOpen(false)} maskClosable isSafeArea>
        <StationFilterForm options={options} filter={filter} onConfirm={confirm} />
      </TitleModal>
    </>
  )
}

type Choice = 'months' | 'construction'

function StationFilterForm({ options, filter, onConfirm }: Props) {
  const [chosen, setChosen] = useState(filter)
  const regions = useRegions(
    options,
    filter.region.map(({ value }) => value),
  )
  const chooseOne = (choice: Choice, value: number | string) =>
    setChosen({ ...chosen, [choice]: chosen[choice] === value ? undefined : value })
  const reset = () => {
    setChosen(everyStation())
    regions.reset()
  }

  return (
    <>
      <ScrollView style={styles.body}>
        <FilterOptionItem
          title="场站元素"
          target="elements"
          top={0}
          minWidth={72}
          options={stationElementOptions}
          selected={chosen.elements}
          onOptionChange={(_, element) => setChosen({ ...chosen, elements: toggled(chosen.elements, element) })}
        />
        <FilterOptionItem
          title="并网时间"
          target="months"
          minWidth={72}
          options={gridTimeOptions}
          selected={entriesOf([chosen.months])}
          onOptionChange={chooseOne}
        />
        <FilterOptionItem
          title="建设状态"
          target="construction"
          minWidth={72}
          options={statusOfConstructionOptions}
          selected={entriesOf([chosen.construction])}
          onOptionChange={chooseOne}
        />
        {options.length > 0 && <CityColumns {...regions} />}
      </ScrollView>
      <FilterButtons onReset={reset} onConfirm={() => onConfirm({ ...chosen, region: regions.path })} />
    </>
  )
}

const styles = StyleSheet.create({ body: { height: Dimension.deviceH - 280, marginBottom: 8 } })
