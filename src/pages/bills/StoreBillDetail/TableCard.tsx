import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { TextToast } from '@/components/text/TextToast'
import { Colors } from '@/theme'

interface Props {
  title: string
  children?: ReactNode
}

/** Tables below a title, from edge to edge. */
export const TableCard = ({ title, children }: Props) => (
  <View style={styles.card}>
    <TextToast style={styles.title}>{title}</TextToast>
    {children}
  </View>
)

const styles = StyleSheet.create({
  card: { marginBottom: 16, borderRadius: 8, backgroundColor: Colors.white, overflow: 'hidden' },
  title: { paddingVertical: 12, paddingHorizontal: 16, fontSize: 16, lineHeight: 22, fontWeight: 'bold' },
})
