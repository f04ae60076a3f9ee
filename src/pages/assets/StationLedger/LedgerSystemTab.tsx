/*
 * Shows a station's systems as cards, filtered by the kind chosen in the chips. Only kinds that
 * the station has are offered, in the order of LEDGER_SYSTEM_TYPES. The scroll view is keyed by
 * the chosen kind, so another kind starts at its top.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Empty } from '@/components/page/Empty'
import type { LedgerSystem } from '@/services/endpoints/ledger.records'
import { SYSTEM_TYPE_ENUM, SYSTEM_TYPE_MAP } from '@/utils/codes/system'
import { ChoiceChips } from './ChoiceChips'
import { SystemCard } from './SystemCard'
import { LEDGER_SYSTEM_TYPES, type LedgerSystemType, systemCard } from './systemCards'

/** The systems of a station, one kind at a time. */
export function LedgerSystemTab({ system: systems }: { system: readonly LedgerSystem[] }) {
  const types = LEDGER_SYSTEM_TYPES.filter(({ key }) => systems.some(({ systemType }) => systemType === key))
  // Read on the first render only: a station with nothing but storage starts on storage, and a
  // list that changes later does not move the choice. The fallback merely gives the state a valid
  // value when there is no kind at all, where Empty is drawn.
  const [chosen, setChosen] = useState<LedgerSystemType>(types[0]?.key ?? SYSTEM_TYPE_ENUM.DistributedPV)
  if (types.length === 0) return <Empty />
  return (
    <>
      <ChoiceChips options={types} chosen={chosen} onChoose={setChosen} />
      <ScrollView key={chosen} style={styles.page} contentContainerStyle={styles.cards}>
        {systems
          .filter(({ systemType }) => systemType === chosen)
          .map((system, index) => (
            <SystemCard key={system.systemId ?? index} icon={SYSTEM_TYPE_MAP[chosen]?.icon} {...systemCard(system)} />
          ))}
      </ScrollView>
    </>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F5F9FC' },
  cards: { gap: 12, padding: 16, paddingBottom: 24 },
})
