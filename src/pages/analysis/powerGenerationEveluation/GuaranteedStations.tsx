import { useCallback, useState } from 'react'
import { StyleSheet } from 'react-native'
import { List } from '@/components/list/List'
import type { GuaranteedStation, GuaranteeScope } from '@/services/endpoints/guarantee.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { entriesOf } from '@/utils/entriesOf'
import { GuaranteeCard } from './GuaranteeCard'
import { GuaranteeHeader } from './GuaranteeHeader'
import type { GuaranteeLook } from './looks'
import { guaranteesOf, isBehind } from './progress'

interface Props {
  scope: GuaranteeScope
  look: GuaranteeLook
}

/** The stations with a guarantee; one at a time shows its charts. */
export function GuaranteedStations({ scope, look }: Props) {
  const [, run] = useRequest(useApi().guarantee.currPeriodProgresses, { parallel: false })
  // The same stations are asked for once, however often their scope is loaded.
  const idList = JSON.stringify(entriesOf(scope.stationIds))
  const loadStations = useCallback(() => run({ idList: JSON.parse(idList) }), [run, idList])
  const [stations, setStations] = useState<GuaranteedStation[]>()
  const [open, setOpen] = useState<{ card: string; place: number }>()
  const [first] = stations ?? []
  return (
    <>
      <GuaranteeHeader
        look={look}
        behind={stations?.flatMap(guaranteesOf).filter(isBehind).length}
        elapsedDays={first?.monthElapsedDays ?? scope.elapsedDays}
        totalDays={first?.monthTotalDays ?? scope.totalDays}
      />
      <List<GuaranteedStation>
        getData={loadStations}
        fetchResponse={({ data }) => setStations(entriesOf(data?.dataList))}
        keyExtractor={keyOf}
        extraData={open}
        contentContainerStyle={styles.cards}
        renderItem={({ item, index }) => {
          const card = keyOf(item, index)
          const shown = open?.card === card ? open.place : undefined
          return (
            <GuaranteeCard
              station={item}
              look={look}
              open={shown}
              onToggle={(place) => setOpen(place === shown ? undefined : { card, place })}
            />
          )
        }}
      />
    </>
  )
}

const keyOf = ({ id }: GuaranteedStation, index: number) => `${id}${index}`

const styles = StyleSheet.create({ cards: { gap: 16, padding: 16 } })
