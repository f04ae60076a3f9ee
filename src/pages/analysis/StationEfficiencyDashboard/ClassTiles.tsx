import { StyleSheet, View } from 'react-native'
import { AlarmTagItem } from '@/components/alarm/AlarmTagItem'
import type { HealthCounts } from '@/services/endpoints/efficiency.records'
import { STATION_HEALTHY_STATUS_NAME } from '@/utils/codes/health'
import { MISSING } from '@/utils/number'
import { type ClassKey, STATUS_VIEW } from './classes'

interface Props {
  counts?: HealthCounts
  chosen: readonly ClassKey[]
  onChoose: (chosen: readonly ClassKey[]) => void
}

/** How many stations are in each class. Any number of classes may be chosen. */
export const ClassTiles = ({ counts, chosen, onChoose }: Props) => (
  <View style={styles.tiles}>
    {STATUS_VIEW.map(({ key, count, colors: [color, ground] }) => {
      const isChosen = chosen.includes(key)
      return (
        <AlarmTagItem
          key={key}
          type={key}
          value={counts ? (counts[count] ?? 0) : MISSING}
          label={STATION_HEALTHY_STATUS_NAME[key]}
          textColor={color}
          backgroundColor={ground}
          borderColor={isChosen ? color : 'transparent'}
          chosen={isChosen}
          onSelect={() => onChoose(isChosen ? chosen.filter((one) => one !== key) : [...chosen, key])}
          style={styles.tile}
        />
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: 8 },
  tile: { minHeight: 62, marginHorizontal: 0, paddingVertical: 8, borderWidth: 1 },
})
