import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'

/** A heading behind a blue bar. */
export const ReviewCardTitle = ({ title }: { title: string }) => (
  <View style={styles.row}>
    <View style={styles.bar} />
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  bar: { width: 3, height: 12, marginRight: 7, borderRadius: 1, backgroundColor: Colors.blue },
  title: { flexShrink: 1, fontSize: Dimension.fontMedium, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
})
