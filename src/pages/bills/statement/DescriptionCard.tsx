import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { TextToast } from '@/components/text/TextToast'
import { Colors } from '@/theme'
import { Facts } from '../Facts'

interface Props extends ComponentProps<typeof Facts> {
  title?: string | null
}

/** Whose statement it is, and by which agreement. */
export const DescriptionCard = ({ title, facts }: Props) => (
  <View style={styles.card}>
    {title ? <TextToast style={styles.title}>{title}</TextToast> : null}
    <Facts facts={facts} />
  </View>
)

const styles = StyleSheet.create({
  card: { gap: 12, marginBottom: 16, padding: 16, borderRadius: 8, backgroundColor: Colors.white },
  title: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Colors.txtDark },
})
