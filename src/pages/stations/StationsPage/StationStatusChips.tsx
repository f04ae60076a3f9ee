import { Pressable, StyleSheet } from 'react-native'
import { Sideways } from '@/components/basic/Sideways'
import { useActiveInView } from '@/components/basic/tabs/useActiveInView'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { DEVICE_STATISTIC_STATUS_MAP, STATION_STATISTIC_STATUS_MAP } from '@/utils/codes/status'

export interface StatusCount {
  code: number
  count: number
}

interface Props {
  allStatusList: readonly StatusCount[]
  selectedStatusList: readonly number[]
  /** Those that another screen has chosen: the last one is in view until the user chooses by himself. */
  preselected?: readonly number[]
  /** The codes are those of devices. */
  isDevice?: boolean
  onChange: (code: number) => void
}

/** How many stations or devices are in each status; any number of statuses can be chosen. */
export function StationStatusChips({ allStatusList, selectedStatusList, preselected, isDevice, onChange }: Props) {
  const statuses = isDevice ? DEVICE_STATISTIC_STATUS_MAP : STATION_STATISTIC_STATUS_MAP
  const isPreselected = selectedStatusList === preselected
  const { scroll, onEntryLayout } = useActiveInView(isPreselected ? preselected?.at(-1) : undefined, EDGE)
  return (
    <Sideways ref={scroll} style={styles.area} contentContainerStyle={styles.chips}>
      {allStatusList.map(({ code, count }) => {
        const chosen = selectedStatusList.includes(code)
        return (
          <Pressable
            key={code}
            role="checkbox"
            aria-checked={chosen}
            onPress={() => onChange(code)}
            onLayout={(event) => onEntryLayout(code, event)}
            style={[styles.chip, chosen && styles.chosen]}
          >
            <Text style={[styles.text, chosen && styles.chosenText]}>
              {statuses[code]?.label}
              {count}
            </Text>
          </Pressable>
        )
      })}
    </Sideways>
  )
}

const EDGE = 16

const styles = StyleSheet.create({
  area: { flexGrow: 0, flexShrink: 0, height: 28, marginBottom: 4 },
  chips: { gap: 8, paddingHorizontal: EDGE },
  chip: {
    height: 28,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: Colors.white,
    borderRadius: 4,
    backgroundColor: Colors.white,
  },
  chosen: { borderColor: Colors.normalStatus, backgroundColor: '#E5F7F5' },
  text: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  chosenText: { fontWeight: 'bold', color: Colors.normalStatus },
})
