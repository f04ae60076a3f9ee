/*
 * Draws a pack as a pressable chip with its charge in a coloured bar and its place in the cluster
 * below. It holds no state; a press is passed to the parent, which opens the pack's cells.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { TextNumber } from '@/components/text/TextNumber'
import type { BatteryPack } from '@/services/endpoints/storage.records'
import { Colors, columnOf } from '@/theme/index'
import { MISSING } from '@/utils/number'
import { figure } from '../figure'

interface Props {
  /** In its cluster, from 1. */
  position: number
  pack: BatteryPack
  /**
   * Above 0 the charge is also set in the smaller `long` type, to fit the extra digits.
   */
  socDecimals: number
  onPress: () => void
}

/** A pack among the others of its cluster: how full it is, and by its colour how well. */
export function PackChip({ position, pack, socDecimals, onPress }: Props) {
  // Compared with MISSING further down, so that the percent sign follows a real figure and never
  // the placeholder.
  const charge = figure(pack.soc, { decimals: socDecimals })
  // Anything falsy counts as troubled, including a pack that has no `normal` at all.
  const look = pack.normal ? looks.normal : looks.troubled
  return (
    <View style={styles.place}>
      <Pressable
        role="button"
        aria-label={`${position}#电池包`}
        onPress={onPress}
        style={[styles.chip, { backgroundColor: look.ground }]}
      >
        <View style={[styles.bar, { backgroundColor: look.bar, boxShadow: `0 2px 3px ${look.shadow}` }]}>
          <TextNumber style={[styles.charge, socDecimals > 0 && styles.long]}>
            {charge === MISSING ? charge : `${charge}%`}
          </TextNumber>
        </View>
        <TextNumber style={styles.position}>{position}#</TextNumber>
      </Pressable>
    </View>
  )
}

/**
 * `ground` fills the chip, `bar` the strip behind the charge, and `shadow` is written into the
 * strip's `boxShadow` text.
 */
const looks = {
  normal: { ground: 'rgba(222,255,234,1)', bar: 'rgba(10,186,73,1)', shadow: 'rgba(2,111,41,0.22)' },
  troubled: { ground: 'rgba(255,77,77,0.15)', bar: 'rgba(255,77,77,1)', shadow: 'rgba(255,77,77,0.22)' },
}

/**
 * `columnOf(7)` goes with `IN_ROW` in ClusterBody: change one and the other must follow, or the
 * folded view no longer matches a row. The margin of -3 on `charge` undoes the chip's padding of
 * 3, giving the text the full width of the chip.
 */
const styles = StyleSheet.create({
  place: { width: columnOf(7), paddingTop: 5, paddingHorizontal: 2.5 },
  chip: { height: 48, padding: 3, borderRadius: 3 },
  bar: { height: 24, justifyContent: 'center', borderRadius: 2 },
  charge: { marginHorizontal: -3, fontSize: 10, lineHeight: 14, color: Colors.white, textAlign: 'center' },
  // A full pack has seven signs.
  long: { fontSize: 9 },
  position: { marginTop: 3, fontSize: 12, lineHeight: 15, color: 'rgba(25,28,38,0.6)', textAlign: 'center' },
})
