import { useState } from 'react'
import { type NativeScrollEvent, Pressable, ScrollView, StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { useFollowingState } from '@/hooks/useFollowingState'
import { Colors, Dimension } from '@/theme/index'
import type { FilterValue } from './filter/groups'

export interface FilterChip {
  /** What the chip stands for. */
  key: FilterValue
  /** The text shown. */
  value: string
  selected?: boolean
  unSelectable?: boolean
}

interface Props {
  filterArr: readonly FilterChip[]
  onPress?(chips: FilterChip[]): void
}

/** More than can be seen at once. With thousands, the others are drawn as the user comes near. */
const STEP = 120

/** Chips of which any number may be chosen. */
export function FilterItems({ filterArr, onPress }: Props) {
  const [chips, setChips] = useFollowingState(filterArr)
  const [drawn, setDrawn] = useState(STEP)

  function toggle({ key }: FilterChip) {
    const changed = chips.map((chip) => (chip.key === key ? { ...chip, selected: !chip.selected } : chip))
    setChips(changed)
    onPress?.(changed)
  }

  function drawMore({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) {
    const isNearEnd = contentOffset.y + 2 * layoutMeasurement.height > contentSize.height
    if (isNearEnd && drawn < chips.length) setDrawn(drawn + STEP)
  }

  return (
    <ScrollView
      nestedScrollEnabled
      style={styles.area}
      contentContainerStyle={styles.chips}
      scrollEventThrottle={50}
      onScroll={({ nativeEvent }) => drawMore(nativeEvent)}
    >
      {chips.slice(0, drawn).map((chip) => (
        <Pressable
          key={String(chip.key)}
          role="checkbox"
          aria-checked={chip.selected ?? false}
          disabled={chip.unSelectable}
          style={[styles.chip, chip.selected && styles.selected, chip.unSelectable && styles.unSelectable]}
          onPress={() => toggle(chip)}
        >
          <Text numberOfLines={1} style={[styles.text, chip.selected && styles.selectedText]}>
            {chip.value}
          </Text>
        </Pressable>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  area: { flexGrow: 0, maxHeight: Dimension.deviceH - 300 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 12, paddingRight: 16 },
  chip: {
    maxWidth: '100%',
    height: 32,
    paddingHorizontal: 15,
    justifyContent: 'center',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Colors.borderDark,
  },
  selected: { borderColor: Colors.blue, backgroundColor: '#E6F1FE' },
  unSelectable: { backgroundColor: '#F5F5F5' },
  text: { fontSize: 14, color: '#323233' },
  selectedText: { color: Colors.blue },
})
