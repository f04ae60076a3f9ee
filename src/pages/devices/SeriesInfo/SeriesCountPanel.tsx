import { StyleSheet, View } from 'react-native'
import { Text, TextInput } from '@/components/text/Text'
import type { InverterSeriesData } from '@/services/endpoints/devices.records'
import { Colors } from '@/theme'
import { countSwitched, type Draft, type } from './draft'
import { SeriesStatusChip } from './SeriesStatusChip'

interface Props {
  data?: InverterSeriesData
  /** What the user is about to configure. */
  draft?: Draft
  onChange: (draft: Draft) => void
}

/** Counts the strings; while they are configured it takes how they are grouped. */
export function SeriesCountPanel({ data, draft, onChange }: Props) {
  if (!draft)
    return (
      <View style={[styles.panel, styles.row]}>
        <SeriesStatusChip status="normal" value={data?.normalCount} />
        <SeriesStatusChip status="fallingApart" value={data?.fallingApartCount} />
        <SeriesStatusChip status="unconnected" value={data?.unconnectedCount} />
      </View>
    )
  return (
    <View style={styles.panel}>
      <View style={styles.row}>
        <SeriesStatusChip label="已接" value={String(countSwitched(draft, true))} />
        <SeriesStatusChip status="unconnected" value={String(countSwitched(draft, false))} />
      </View>
      <View style={styles.row}>
        <Field
          value={draft.mpptCount}
          placeholder="请输入MPPT数量"
          onChange={(mpptCount) => onChange(type(draft, { mpptCount }))}
        />
        <Field
          value={draft.seriesCount}
          placeholder="请输入每路组串数"
          onChange={(seriesCount) => onChange(type(draft, { seriesCount }))}
        />
      </View>
      <Text style={styles.tip}>注：若每路组串数不同，可以/分隔输入每路组串数</Text>
    </View>
  )
}

interface FieldProps {
  value: string
  placeholder: string
  onChange: (text: string) => void
}

const Field = ({ value, placeholder, onChange }: FieldProps) => (
  <TextInput
    aria-label={placeholder}
    value={value}
    placeholder={placeholder}
    placeholderTextColor="#999"
    // The numeric keyboards of some phones have no "/".
    keyboardType="numbers-and-punctuation"
    onChangeText={onChange}
    style={styles.field}
  />
)

const styles = StyleSheet.create({
  panel: { gap: 12, paddingHorizontal: 16, paddingBottom: 16, backgroundColor: Colors.white },
  row: { flexDirection: 'row', gap: 8 },
  field: {
    flex: 1,
    minWidth: 0,
    height: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.borderDark,
    borderRadius: 4,
    fontSize: 14,
    color: Colors.txtDark,
  },
  tip: { fontSize: 12, lineHeight: 17, color: Colors.txtDesc },
})
