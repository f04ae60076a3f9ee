import { StyleSheet, View } from 'react-native'
import { offlineDataToast } from '@/components/dialog/tooltip/hints'
import { TapToastView } from '@/components/text/TapToastView'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { Colors } from '@/theme/index'

export interface DeviceStateValue {
  value?: number | string | null
  unit?: string
  label?: string
  /** The point that measures it no longer answers. */
  isOffline?: boolean
}

/** A figure that a device measures. */
export function DeviceStateItem({ value, unit, label, isOffline = false }: DeviceStateValue) {
  return (
    <TapToastView showModal={isOffline} toastInfo={offlineDataToast} style={isOffline && styles.offline}>
      <View style={styles.line}>
        <TextNumberToast style={styles.value}>{value ?? '-'}</TextNumberToast>
        <Text style={styles.unit}>{unit}</Text>
      </View>
      <Text style={styles.label}>{label}</Text>
    </TapToastView>
  )
}

const styles = StyleSheet.create({
  offline: { opacity: 0.4 },
  line: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center' },
  value: { marginRight: 4, fontSize: 18, lineHeight: 20, fontWeight: '500', color: Colors.txtDark },
  unit: { fontSize: 10, lineHeight: 14, color: Colors.txtDark },
  label: { fontSize: 12, lineHeight: 17, color: Colors.txtLight, textAlign: 'center' },
})
