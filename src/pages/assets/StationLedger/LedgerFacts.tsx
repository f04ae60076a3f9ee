import { ScrollView, StyleSheet } from 'react-native'
import type { LedgerFact } from './facts'
import { LedgerInfoRow } from './LedgerInfoRow'

/** Facts below each other; some may have the same name. */
export const LedgerFacts = ({ facts }: { facts: readonly LedgerFact[] }) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.rows}>
    {facts.map((fact, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the names repeat, and the rows keep no state.
      <LedgerInfoRow key={index} {...fact} />
    ))}
  </ScrollView>
)

const styles = StyleSheet.create({ page: { flex: 1 }, rows: { paddingBottom: 24 } })
