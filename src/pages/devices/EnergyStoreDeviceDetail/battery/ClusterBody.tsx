/*
 * Draws the framed body that both kinds of cluster card share: an optional title, four figures,
 * the packs as chips and a marker on the left edge. Packs beyond the first row stay folded until
 * the toggle is pressed. Pressing a chip stores its pack here and opens BatteryPackModal on it;
 * closing hides the dialog but leaves the pack stored.
 */
import { type ReactNode, useState } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import arrowDown from '@/assets/img/components/icon-arrow-bottom.png'
import arrowUp from '@/assets/img/components/icon-arrow-up.png'
import errorMarker from '@/assets/img/storage/marker-error.png'
import normalMarker from '@/assets/img/storage/marker-normal.png'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import type { BatteryCluster, BatteryPack } from '@/services/endpoints/storage.records'
import { Colors, touchRoom } from '@/theme/index'
import { entriesOf } from '@/utils/entriesOf'
import { figure } from '../figure'
import { BatteryPackModal } from './BatteryPackModal'
import { PackChip } from './PackChip'

/** So many packs stand in a row, and the first row is always seen. */
const IN_ROW = 7

interface Props {
  /**
   * Its `normal` decides the marker: true or false picks the image, and any value that is not a
   * boolean leaves the marker out.
   */
  detail: BatteryCluster
  /** With which the charge of its packs is told. */
  socDecimals: number
  /**
   * For callers that want a heading inside the frame; a card with a title of its own leaves it
   * out.
   */
  title?: ReactNode
}

/** The figures of a cluster and its packs; each pack opens a sheet with its cells. */
export function ClusterBody({ detail, socDecimals, title }: Props) {
  const [expanded, setExpanded] = useState(false)
  // Undefined until the first press, so no dialog is mounted before that.
  const [pack, choosePack] = useState<BatteryPack>()
  // Kept apart from `pack`, so that closing only changes visibility and the dialog still has its
  // content while it goes away.
  const [isOpen, setIsOpen] = useState(false)
  const packs = entriesOf(detail.storePackList)
  // React batches the two updates, so the dialog never opens on the pack pressed before. It holds
  // the object as it was when pressed; a later load of the cluster does not change an open dialog.
  const open = (pressed: BatteryPack) => {
    choosePack(pressed)
    setIsOpen(true)
  }
  // With 10 packs, 7 show when folded and all 10 when expanded, as `slice` with an undefined end
  // runs to the last. With 7 or fewer there is nothing to fold and no toggle. The slice starts at
  // 0 either way, so positions and keys stay the same.
  return (
    <View style={styles.frame}>
      {title}
      <View style={styles.figures}>
        <Figure label="SOC(%)" value={detail.soc} />
        <Figure label="SOH(%)" value={detail.soh} />
        <Figure label="电压(V)" value={detail.voltage} />
        <Figure label="电流(A)" value={detail.current} />
      </View>
      <View style={styles.packs}>
        {packs.slice(0, expanded ? undefined : IN_ROW).map((each, index) => (
          <PackChip
            // biome-ignore lint/suspicious/noArrayIndexKey: a pack is known by its place
            key={index}
            position={index + 1}
            pack={each}
            socDecimals={socDecimals}
            onPress={() => open(each)}
          />
        ))}
      </View>
      {packs.length > IN_ROW && (
        <Pressable
          role="button"
          aria-label={expanded ? '收起电池包' : '展开电池包'}
          aria-expanded={expanded}
          onPress={() => setExpanded(!expanded)}
          style={styles.toggle}
        >
          <Image source={expanded ? arrowUp : arrowDown} fadeDuration={0} style={styles.arrow} />
        </Pressable>
      )}
      {typeof detail.normal === 'boolean' && (
        <Image source={detail.normal ? normalMarker : errorMarker} fadeDuration={0} style={styles.marker} />
      )}
      {pack && <BatteryPackModal detail={pack} visible={isOpen} onClose={() => setIsOpen(false)} />}
    </View>
  )
}

/**
 * Uses the two decimals that `figure` applies by default; `socDecimals` governs the chips alone.
 */
const Figure = ({ label, value }: { label: string; value?: number }) => (
  <View>
    <Text style={styles.label}>{label}</Text>
    <TextNumber style={styles.value}>{figure(value)}</TextNumber>
  </View>
)

/**
 * `marker` lies outside the flow with a negative `left` and straddles the border, so clipping the
 * frame's overflow would cut it.
 */
const styles = StyleSheet.create({
  frame: { paddingBottom: 16, borderWidth: 1, borderColor: '#DFE3EB', borderRadius: 4, backgroundColor: Colors.white },
  marker: { position: 'absolute', top: 24, left: -3, width: 5, height: 38 },
  figures: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 16,
    marginBottom: 8,
    marginHorizontal: 16,
  },
  label: { fontSize: 10, lineHeight: 14, color: 'rgba(25,28,38,0.6)' },
  value: { marginTop: 2, fontSize: 14, lineHeight: 18, color: Colors.txtDark },
  packs: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 12 },
  toggle: { ...touchRoom(10), alignSelf: 'center' },
  arrow: { width: 12, height: 12, marginTop: 4 },
})
