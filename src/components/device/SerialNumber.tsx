import { StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'

/** Under the name of a device. */
export const SerialNumber = ({ code }: { code?: string }) => (
  <Text numberOfLines={1} style={styles.chip}>
    SN：{code || MISSING}
  </Text>
)

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    marginTop: 6,
    paddingHorizontal: 6,
    paddingVertical: 2,
    fontSize: 12,
    lineHeight: 17,
    color: Colors.txtLight,
    backgroundColor: '#F4F4F4',
  },
})
