/*
 * Shows one battery pack in a dialog: its voltage and temperature spreads on top, a scrolling grid
 * of its cells below and a button to confirm. It keeps no state, so the parent decides which pack
 * is shown and when. The button and the dialog's own close both end in the same `onClose`.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '@/components/basic/Button'
import { TitleModal } from '@/components/dialog/TitleModal'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import type { BatteryPack } from '@/services/endpoints/storage.records'
import { Colors } from '@/theme/index'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'
import { figure } from '../figure'
import { CellMark } from './CellMark'

/**
 * `detail` is required even while `visible` is false, so a parent with no pack to show must leave
 * the dialog out altogether.
 */
interface Props {
  detail: BatteryPack
  visible: boolean
  onClose: () => void
}

/** The cells of a pack. */
export const BatteryPackModal = ({ detail, visible, onClose }: Props) => (
  <TitleModal visible={visible} title={`${detail.number ?? MISSING}#电池包`} onClose={onClose}>
    <View style={styles.content}>
      <View style={styles.spreads}>
        <Spread title="电芯电压极差(mV)" value={figure(detail.ucellDiff?.value, { times: 1000 })} />
        <Spread title="电芯温度极差(℃)" value={figure(detail.tinCellDiff?.value)} />
      </View>
      <ScrollView style={styles.cells} contentContainerStyle={styles.grid}>
        {entriesOf(detail.storeCellList).map((cell, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is known by its place
          <CellMark key={index} position={index + 1} cell={cell} />
        ))}
      </ScrollView>
      <Button type="primary" size="base" onPress={onClose}>
        确定
      </Button>
    </View>
  </TitleModal>
)

/**
 * Takes finished text, so converting units is the caller's work. The voltage spread is multiplied
 * by 1000 to match its mV title, so 0.012 is formatted as 12, while the temperature spread keeps
 * its scale.
 */
const Spread = ({ title, value }: { title: string; value: string }) => (
  <View style={styles.spread}>
    <Text style={styles.title}>{title}</Text>
    <TextNumber style={styles.value}>{value}</TextNumber>
  </View>
)

/**
 * `cells` stops growing at 380 and scrolls from there, which keeps the button in view for a pack
 * with many cells. The side margin of 3 on `spreads` equals the padding each CellMark has, so
 * boxes and cells both start 16 from the edge.
 */
const styles = StyleSheet.create({
  content: { flexShrink: 1, paddingHorizontal: 13, paddingBottom: 14 },
  spreads: { flexDirection: 'row', gap: 10, marginHorizontal: 3 },
  spread: {
    flex: 1,
    paddingVertical: 16,
    paddingLeft: 16,
    borderWidth: 1,
    borderColor: '#F2F2F2',
    borderRadius: 4,
    backgroundColor: '#FBFBFB',
  },
  title: { fontSize: 14, lineHeight: 20, color: 'rgba(25,28,38,0.6)' },
  value: { marginTop: 9, fontSize: 24, lineHeight: 30, color: Colors.txtDark },
  cells: { maxHeight: 380, marginTop: 16, marginBottom: 18 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
})
