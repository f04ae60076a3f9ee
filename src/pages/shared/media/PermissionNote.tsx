import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

interface PermissionNoteProps {
  title: string
  text: string
  children?: ReactNode
}

/** Says what a permission is for while the user has not given it. */
export function PermissionNote({ title, text, children }: PermissionNoteProps) {
  return (
    <View style={styles.note}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  note: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 40, paddingBottom: 40 },
  title: { marginBottom: 12, fontSize: 18, fontWeight: 'bold', color: Colors.txtWhite },
  text: { marginBottom: 32, fontSize: 14, lineHeight: 22, textAlign: 'center', color: Colors.txtHint },
})
