import type { ReactNode } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import triangle from '@/assets/img/components/triangle.png'
import { isText } from '@/components/text/isText'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'
import { useChosenIndex } from './slider/useChosenIndex'

/** A row is drawn for each key that is there; a text becomes a chip, an element stands as it is. */
export interface SliderAxis {
  above?: readonly ReactNode[]
  below?: readonly ReactNode[]
}

interface SliderProps {
  axis: SliderAxis
  initIndex?: number
  onChange?: (index: number) => void
}

/** Chooses one position of two rows that belong together, such as days and their weather. */
export function Slider({ axis, initIndex, onChange }: SliderProps) {
  const [chosen, choose] = useChosenIndex(initIndex, onChange)
  const row = { chosen, onChoose: choose, names: axis.above?.every(isText) ? axis.above : axis.below }
  return (
    <View role="radiogroup" style={styles.rows}>
      {'above' in axis ? <Row {...row} entries={axis.above} /> : null}
      {'below' in axis ? <Row {...row} entries={axis.below} /> : null}
    </View>
  )
}

interface RowProps {
  entries?: readonly ReactNode[]
  /** The texts of one row say what the pictures of the other stand for. */
  names?: readonly ReactNode[]
  chosen: number
  onChoose: (index: number) => void
}

function Row({ entries = [], names, chosen, onChoose }: RowProps) {
  return (
    <View style={styles.row}>
      {entries.map((entry, index) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: an entry is its position
          key={index}
          role="radio"
          aria-checked={index === chosen}
          aria-label={isText(names?.[index]) ? String(names[index]) : undefined}
          onPress={() => onChoose(index)}
          style={[styles.cell, { width: `${100 / entries.length}%` }]}
        >
          {isText(entry) ? <Chip text={entry} chosen={index === chosen} /> : entry}
        </Pressable>
      ))}
    </View>
  )
}

function Chip({ text, chosen }: { text: string | number; chosen: boolean }) {
  return (
    <>
      <Image source={triangle} fadeDuration={0} style={[styles.marker, !chosen && styles.noMarker]} />
      <Text numberOfLines={1} style={[styles.chip, chosen && styles.chosenChip]}>
        {text}
      </Text>
    </>
  )
}

const styles = StyleSheet.create({
  rows: { alignItems: 'center', width: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', minHeight: 20 },
  cell: { alignItems: 'center', justifyContent: 'center' },
  marker: { width: 10, height: 10, marginBottom: 5 },
  noMarker: { width: 0 },
  chip: {
    marginHorizontal: 5,
    marginBottom: 10,
    padding: 2,
    borderRadius: 2,
    fontSize: 11,
    textAlign: 'center',
    color: Colors.blue,
    backgroundColor: '#E9F2FC',
  },
  chosenChip: { paddingHorizontal: 4, fontWeight: 'bold', color: Colors.txtWhite, backgroundColor: Colors.blue },
})
