import { ScrollView, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import type { TopologyDraft } from '@/services/endpoints/builds.records'
import { Colors, columnOf } from '@/theme'
import { MISSING } from '@/utils/number'
import { AddButton } from '../AddButton'
import { useBuild } from '../useBuild'
import { banCellAdd, newRow, rowsOf } from './rows'
import { TransformerRow } from './TransformerRow'

const counts: [label: string, field: Exclude<keyof TopologyDraft, 'transformers'>][] = [
  ['并网表：', 'generateElectricMeterCount'],
  ['关口表：', 'gridElectricMeterCount'],
  ['负载表：', 'loadElectricMeterCount'],
  ['逆变器：', 'inverterCount'],
  ['辅助表：', 'backupMeterCount'],
]

/** The second step: the transformers of the station, and how many grid cabinets stand behind each. */
export function InputNode() {
  const build = useBuild()
  const { stationName, content = {}, write, setDraft } = build
  const rows = rowsOf(build)
  const isFull = banCellAdd(rows, content.generateElectricMeterCount)

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text numberOfLines={2} style={styles.name}>
        {stationName}
      </Text>
      <View style={styles.counts}>
        {counts.map(([label, field]) => (
          <View key={field} style={styles.count}>
            <Text style={styles.label}>{label}</Text>
            <TextNumber style={styles.figure}>{content[field] ?? MISSING}</TextNumber>
          </View>
        ))}
      </View>
      {rows.map((row, index) => (
        <TransformerRow
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is known by its place alone.
          key={index}
          row={row}
          number={index + 1}
          canAdd={!isFull}
          editable={write}
          isOnly={rows.length === 1}
          onChange={(gridCabinetCount) =>
            setDraft(rows.map((other) => (other === row ? { ...row, gridCabinetCount } : other)))
          }
          onRemove={index > 0 ? () => setDraft(rows.filter((other) => other !== row)) : undefined}
        />
      ))}
      {write && <AddButton label="新增" onPress={() => setDraft([...rows, newRow()])} style={styles.add} />}
      <Text style={styles.tip}>拓扑节点只根据主表生成，辅助表可挂载至主表节点下</Text>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { padding: 16 },
  name: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', textAlign: 'center', color: Colors.txtDark },
  counts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: 12,
    marginBottom: 16,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: Colors.detailBgc,
  },
  count: { width: columnOf(3), alignItems: 'center', paddingVertical: 8 },
  label: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
  figure: { marginTop: 2, fontSize: 20, lineHeight: 24, color: Colors.txtDark },
  add: { marginTop: 16 },
  tip: { marginTop: 12, fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})
