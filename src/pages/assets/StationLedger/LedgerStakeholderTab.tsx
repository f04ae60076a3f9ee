import { useMemo, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Empty } from '@/components/page/Empty'
import type { LedgerStakeholder } from '@/services/endpoints/ledger.records'
import { ChoiceChips } from './ChoiceChips'
import { LedgerFacts } from './LedgerFacts'
import { partyFacts, ROLES, type Role } from './parties'

/** Who has to do with a station, and whom to call, one role at a time. */
export function LedgerStakeholderTab({ data }: { data?: readonly LedgerStakeholder[] }) {
  const [role, setRole] = useState<Role>('epc')
  const facts = useMemo(() => partyFacts(data, role), [data, role])
  return (
    <>
      <ChoiceChips options={ROLES} chosen={role} onChoose={setRole} />
      {/* Another role is read from its beginning. */}
      {facts.length > 0 ? <LedgerFacts key={role} facts={facts} /> : <Empty style={styles.empty} />}
    </>
  )
}

const styles = StyleSheet.create({ empty: { marginTop: 60 } })
