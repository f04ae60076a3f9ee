import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SearchEntry } from '@/components/form/SearchEntry'
import { Colors } from '@/theme'

interface Props {
  placeholder: string
  onSearch: () => void
  /** The filter beside the box. */
  children: ReactNode
}

export const SearchRow = ({ placeholder, onSearch, children }: Props) => (
  <View style={styles.row}>
    <SearchEntry placeholder={placeholder} onPress={onSearch} style={styles.entry} inputStyle={styles.box} />
    {children}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 12, paddingHorizontal: 16 },
  entry: { flex: 1 },
  box: { borderRadius: 8, backgroundColor: Colors.white },
})
