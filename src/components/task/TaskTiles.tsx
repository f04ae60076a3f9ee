import { StyleSheet, View } from 'react-native'
import { AlarmTagItem } from '@/components/alarm/AlarmTagItem'
import type { MaintainTaskOverview } from '@/services/endpoints/tasks.records'
import { MISSING } from '@/utils/number'
import { sumOfTasks, type TaskTile, taskTiles } from './taskTiles'

interface Props {
  overview?: MaintainTaskOverview
  onSelect: (tile: TaskTile) => void
  /** As a filter: these statuses are chosen, and the tiles without any of them turn grey. */
  chosen?: readonly number[]
}

/** How many maintenance tasks wait, are worked on and are done. */
export function TaskTiles({ overview, onSelect, chosen }: Props) {
  return (
    <View style={styles.tiles}>
      {taskTiles.map((tile) => {
        const { type, label, color, counts, overdue } = tile
        const isChosen = chosen?.includes(type)
        return (
          <AlarmTagItem
            key={type}
            type={type}
            label={label}
            value={sumOfTasks(overview, counts)}
            textColor={color}
            backgroundColor={chosen && !isChosen ? '#F1F1F1' : `${color}${chosen ? '1A' : '0F'}`}
            borderColor={isChosen ? color : 'transparent'}
            overdueNum={overdue && (overview?.[overdue] ?? (chosen ? null : MISSING))}
            onSelect={() => onSelect(tile)}
          />
        )
      })}
    </View>
  )
}

// The tiles have a margin of their own.
const styles = StyleSheet.create({ tiles: { flexDirection: 'row', marginTop: 16, marginHorizontal: -5 } })
