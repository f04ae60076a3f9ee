/*
 * Draws a cell as a tinted tile bearing its place in the pack, with a tooltip that gives its
 * number, voltage and temperature. The tile takes its colour from `normal`, while the swatches in
 * the tooltip follow the separate voltage and temperature statuses. The two are not reconciled
 * here, so a red tile may open on green swatches.
 */
import { StyleSheet, View } from 'react-native'
import { CustomTooltip } from '@/components/dialog/CustomTooltip'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import type { BatteryCell } from '@/services/endpoints/storage.records'
import { Colors, columnOf } from '@/theme/index'
import { MISSING } from '@/utils/number'
import { figure } from '../figure'

interface Props {
  /** In its pack, from 1. */
  position: number
  /**
   * `cell.number` is what the data calls the cell and appears only in the tooltip; it need not
   * equal `position`.
   */
  cell: BatteryCell
}

/** A cell among the others of its pack; a tap tells its voltage and temperature. */
export const CellMark = ({ position, cell }: Props) => (
  <View style={styles.place}>
    <View style={[styles.cell, { backgroundColor: cell.normal ? 'rgba(36,179,81,0.11)' : 'rgba(255,77,77,0.15)' }]}>
      <CustomTooltip
        renderNode={
          <TextNumber style={[styles.position, { color: cell.normal ? '#24B351' : '#FF4D4D' }]}>{position}#</TextNumber>
        }
        title={
          <View>
            <Text style={styles.text}>{cell.number ?? MISSING}#</Text>
            <Reading
              text={`电压：${figure(cell.voltage, { times: 1000 })}mV`}
              color={voltageColors[cell.voltageStatus ?? 0]}
            />
            <Reading
              text={`温度：${figure(cell.temperature)}℃`}
              color={temperatureColors[cell.temperatureStatus ?? 0]}
            />
          </View>
        }
      />
    </View>
  </View>
)

/**
 * Also the fallback of Reading, see there.
 */
const HIGH = '#FF2A2A'
const USUAL = '#24B351'
/** By status: low, usual, high. */
const voltageColors: Record<number, string> = { 1: '#F5A834', 2: USUAL, 3: HIGH }
/**
 * Differs from the voltage colours only in the low state, which is blue here and orange there.
 */
const temperatureColors: Record<number, string> = { 1: '#3B65EE', 2: USUAL, 3: HIGH }

/**
 * A missing status is looked up as 0, which neither table has, so `color` arrives undefined and
 * the default applies: an unknown status gets the same red as a high one.
 */
const Reading = ({ text, color = HIGH }: { text: string; color?: string }) => (
  <View style={styles.reading}>
    <Text style={styles.text}>{text}</Text>
    <View style={[styles.swatch, { backgroundColor: color }]} />
  </View>
)

/**
 * The gaps are padding inside `place` rather than margins, so they do not add to the column width
 * that `columnOf(8)` gives.
 */
const styles = StyleSheet.create({
  place: { width: columnOf(8), paddingHorizontal: 3, paddingBottom: 9 },
  cell: { height: 56, alignItems: 'center', justifyContent: 'center', borderRadius: 3 },
  position: { fontSize: 14, lineHeight: 40, textAlign: 'center' },
  text: { fontSize: 12, lineHeight: 18, color: Colors.white },
  reading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  swatch: { width: 22, height: 12, marginLeft: 10, borderRadius: 2 },
})
