import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { STATION_HEALTHY_STATUS_NAME } from '@/utils/codes/health'
import { STATUS_VIEW } from './classes'

/** What the classes mean. */
export const HealthRules = () => (
  <View style={styles.rules}>
    <Text style={styles.text}>结合同一地区场站近30天的等效发电小时数分析得出</Text>
    {STATUS_VIEW.map(({ key, rule, colors: [color] }) => (
      <Text key={key} style={styles.text}>
        <Text style={{ color }}>{STATION_HEALTHY_STATUS_NAME[key]}：</Text>
        {rule}
      </Text>
    ))}
  </View>
)

const styles = StyleSheet.create({
  rules: { alignSelf: 'stretch', gap: 6 },
  text: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
})
