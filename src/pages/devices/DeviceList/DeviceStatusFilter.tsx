import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors, scaleFont } from '@/theme'
import {
  DEVICE_STATISTIC_STATUS_CODE_ENUM,
  DEVICE_STATISTIC_STATUS_MAP,
  type getSummaryDict,
} from '@/utils/codes/status'
import { toggled } from '@/utils/toggled'

const { WORKING, OFFLINE } = DEVICE_STATISTIC_STATUS_CODE_ENUM
/** All that a device which only measures can be. */
const ofMeasuringDevices = [WORKING, OFFLINE].map(String)

interface Props {
  activeTab: string
  /** The chosen status codes. */
  values: readonly string[]
  onChange: (values: string[]) => void
  /** How many devices are in each status, by its English name. */
  tagNum: ReturnType<typeof getSummaryDict>
}

/** Counts devices by status; a list shows only those of the chosen ones. */
export function DeviceStatusFilter({ activeTab, values, onChange, tagNum }: Props) {
  return (
    <View style={styles.row}>
      {Object.entries(DEVICE_STATISTIC_STATUS_MAP).map(([code, { en, label, color, backgroundColor }]) => {
        const count = tagNum[en] ?? 0
        const chosen = values.includes(code)
        const isKnown = activeTab === 'Inverter' || ofMeasuringDevices.includes(code)
        // A chosen one stays when its last device has recovered: otherwise nobody could take it off.
        if (!isKnown || (count === 0 && !chosen)) return null
        return (
          <Pressable
            key={code}
            role="checkbox"
            aria-checked={chosen}
            onPress={() => onChange(toggled(values, code))}
            style={[styles.chip, chosen && { backgroundColor, borderColor: color }]}
          >
            <Text style={[styles.label, chosen && { color, fontWeight: '800' }]}>
              {label}
              {count}
            </Text>
          </Pressable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleFont(10), paddingBottom: scaleFont(10) },
  chip: {
    minWidth: scaleFont(57),
    height: scaleFont(29),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scaleFont(6),
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 4,
    backgroundColor: '#F1F1F1',
  },
  label: { fontSize: 12, lineHeight: 17, color: Colors.txtLight },
})
