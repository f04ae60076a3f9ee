import { useNavigation } from '@react-navigation/native'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AlarmTagItem } from '@/components/alarm/AlarmTagItem'
import { HomeCard } from '@/components/home/HomeCard'
import type { MaintainTaskOverview } from '@/services/endpoints/tasks.records'
import { MISSING } from '@/utils/number'
import { sumOfTasks, taskTiles } from './taskTiles'

interface Props {
  data?: MaintainTaskOverview
  style?: StyleProp<ViewStyle>
}

/** How far the maintenance tasks are. */
export function MaintainTaskCard({ data, style }: Props) {
  const navigation = useNavigation()
  return (
    <HomeCard title="运维任务" onMore={() => navigation.navigate('OmTasks')} style={style}>
      <View style={styles.tiles}>
        {taskTiles.map(({ type, label, color, background, counts, overdue, taskStatus }) => (
          <AlarmTagItem
            key={type}
            type={type}
            label={label}
            value={sumOfTasks(data, counts)}
            textColor={color}
            backgroundColor={background}
            borderColor="transparent"
            overdueNum={overdue && (data?.[overdue] ?? MISSING)}
            onSelect={() => navigation.navigate('OmTasks', { taskStatus })}
          />
        ))}
      </View>
    </HomeCard>
  )
}

// The tiles have a margin of their own.
const styles = StyleSheet.create({ tiles: { flexDirection: 'row', marginTop: 16, marginHorizontal: -5 } })
