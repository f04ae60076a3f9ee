import { Image, StyleSheet, View } from 'react-native'
import assistant from '@/assets/img/reports/assistant.png'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

/** What the assistant's findings are about. */
export const SuggestionHead = ({ title }: { title?: string }) => (
  <View style={styles.head}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <Image source={assistant} fadeDuration={0} />
  </View>
)

export const SuggestionText = ({ children }: { children?: string }) => <Text style={styles.text}>{children}</Text>

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Colors.txtDark },
  text: { marginVertical: 8, fontSize: 14, lineHeight: 22, color: Colors.txtLight },
})
