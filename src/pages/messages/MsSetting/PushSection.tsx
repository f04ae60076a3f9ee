import { StyleSheet, View } from 'react-native'
import { LmSwitch } from '@/components/form/LmSwitch'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'

interface Props {
  title?: string
  value?: boolean
  onValueChange: (value: boolean) => void
}

/** Whether messages of one type are pushed to the phone. */
export const PushSection = ({ title, value, onValueChange }: Props) => (
  <View style={styles.section}>
    <Text numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    <View style={styles.row}>
      <Text style={styles.label}>App消息推送</Text>
      <LmSwitch aria-label={title} value={value} onValueChange={onValueChange} bgColor="#0071E4" />
    </View>
  </View>
)

const styles = StyleSheet.create({
  section: {
    justifyContent: 'space-between',
    height: 93,
    marginHorizontal: 16,
    paddingVertical: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.borderLight,
  },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: Colors.txtDark },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { fontSize: 14, lineHeight: 22, color: Colors.txtDark },
})
