/*
 * Shows a tile with a station count for each power factor group and lets the user switch groups on
 * and off. The choice belongs to the parent, which gets a new array on each press.
 */
import { StyleSheet, View } from 'react-native'
import { AlarmTagItem } from '@/components/alarm/AlarmTagItem'
import type { PowerFactorMonthOverview } from '@/services/endpoints/powerFactor.records'
import { MISSING } from '@/utils/number'
import { type GroupKey, powerFactorGroups } from './groups'

interface Props {
  counts?: PowerFactorMonthOverview
  chosen: readonly GroupKey[]
  onChange: (chosen: readonly GroupKey[]) => void
}

/** How many stations are in each group. Any number of groups may be chosen. */
export const GroupTiles = ({ counts, chosen, onChange }: Props) => (
  <View style={styles.tiles}>
    {powerFactorGroups.map(({ key, label, color, ...look }) => {
      const isChosen = chosen.includes(key)
      // Without counts the tiles show the missing sign, but once counts are there an absent group
      // means 0. Pressing a chosen tile filters its key out, and pressing another appends it; the
      // old array is never altered.
      return (
        <AlarmTagItem
          key={key}
          type={key}
          value={counts ? (counts[key]?.allStationCount ?? 0) : MISSING}
          unit="场站"
          label={label}
          chosen={isChosen}
          textColor={color}
          {...(isChosen ? look : atRest)}
          onSelect={() => onChange(isChosen ? chosen.filter((one) => one !== key) : [...chosen, key])}
          style={styles.tile}
        />
      )
    })}
  </View>
)

/**
 * Replaces the group's own colours while its tile is not chosen.
 */
const atRest = { backgroundColor: '#F1F1F1', borderColor: '#D8D8D8' }

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: 8 },
  tile: { minHeight: 54, marginHorizontal: 0, paddingVertical: 6 },
})
