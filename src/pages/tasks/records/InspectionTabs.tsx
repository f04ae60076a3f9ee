import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import type { TaskFormState } from '../form/taskForm'
import { ABNORMAL, itemsOf } from './inspectionItems'

interface Props {
  task: TaskFormState
  /** The key of the item that is shown below. */
  selected: string
  onSelect: (key: string) => void
}

/** What was inspected, four to a line. What is not in order stands out. */
export function InspectionTabs({ task, selected, onSelect }: Props) {
  const records = task.regularInspectionContent?.inspectionRecords
  return (
    <View role="tablist" style={styles.tabs}>
      {itemsOf(task).map(({ key, label }) => {
        const look = records?.[key]?.status === ABNORMAL ? abnormal : normal
        const isSelected = key === selected
        return (
          <View key={key} style={styles.place}>
            <Pressable
              role="tab"
              aria-selected={isSelected}
              style={[styles.tab, isSelected && look.selected]}
              onPress={() => onSelect(key)}
            >
              <Text numberOfLines={1} style={[styles.label, look.label, isSelected && look.selectedLabel]}>
                {label}
              </Text>
            </Pressable>
          </View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', flexWrap: 'wrap', margin: -4 },
  place: { width: '25%', padding: 4 },
  tab: {
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.transparent,
    borderRadius: 4,
    backgroundColor: '#F6F6F6',
  },
  label: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
})

const normal = StyleSheet.create({
  label: {},
  selected: { borderColor: Colors.blue, backgroundColor: 'rgba(10, 117, 238, 0.08)' },
  selectedLabel: { color: Colors.blue },
})

const abnormal = StyleSheet.create({
  label: { color: Colors.red },
  selected: { borderColor: Colors.red, backgroundColor: 'rgba(238, 10, 36, 0.08)' },
  selectedLabel: {},
})
