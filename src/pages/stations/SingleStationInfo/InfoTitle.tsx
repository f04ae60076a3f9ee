import { StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'

/** Names what the page is about. */
export const InfoTitle = ({ children }: { children?: string }) => (
  <Text role="heading" numberOfLines={1} style={styles.title}>
    {children}
  </Text>
)

const styles = StyleSheet.create({
  title: {
    flexShrink: 0,
    paddingHorizontal: 16,
    fontSize: Dimension.fontLarge,
    lineHeight: 60,
    fontWeight: 'bold',
    color: Colors.txtDark,
    backgroundColor: Colors.white,
  },
})
