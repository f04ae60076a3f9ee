import { memo, useEffect, useEffectEvent, useMemo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { useEvent } from '@/hooks/useEvent'
import { useLoad } from '@/hooks/useLoad'
import type { ChoosableDevice, TaskAlarm } from '@/services/endpoints/tasks.records'
import { useApi } from '@/services/useApi'
import { Colors, touchRoom } from '@/theme'
import { importanceOf } from '@/utils/codes/alarm'
import { entriesOf } from '@/utils/entriesOf'
import { ImportanceTag } from './ImportanceTag'
import { ObjectsFrame, type ObjectsFrameProps } from './ObjectsFrame'
import { Tick, TickRow } from './TickRow'
import {
  alarmsChosen,
  allToggled,
  chosenAlarms,
  chosenDevices,
  devicesChosen,
  type Id,
  type SetTaskForm,
  type TaskFormState,
} from './taskForm'
import { useWarning } from './useWarning'

interface Props extends ObjectsFrameProps {
  resultData: TaskFormState
  /** Not needed where the objects are only shown. */
  setResultData?: SetTaskForm
  stationId?: Id
  devices?: readonly ChoosableDevice[]
  /** The objects are alarms, not devices. */
  isStationAlarm?: boolean
  /** They are those of which the task is made; otherwise all that the station has now. */
  isConversion?: boolean
  /** Only shows what is chosen. */
  disable?: boolean
}

interface ObjectItem {
  id: Id
  name?: string
  desc?: string
  level?: number
}

const NONE: readonly ChoosableDevice[] = []

const ofAlarm = ({ alarmId, deviceName, title, alarmLevel }: TaskAlarm): ObjectItem => ({
  id: alarmId,
  name: deviceName,
  desc: title,
  level: alarmLevel,
})
const ofDevice = ({ deviceId, deviceName }: ChoosableDevice): ObjectItem => ({ id: deviceId, name: deviceName })

/** What a task is about, as a plain list. */
export function MaintainObjectPicker({
  resultData,
  setResultData,
  stationId,
  devices = NONE,
  isStationAlarm = false,
  isConversion = false,
  disable = false,
  loading = false,
  ...frame
}: Props) {
  const choose = useEvent((ids: readonly Id[]) =>
    setResultData?.((form) => ({
      ...form,
      ...(isStationAlarm ? alarmsChosen(stationId, ids) : devicesChosen(stationId, ids)),
    })),
  )
  const open = useOpenAlarms(isStationAlarm && !isConversion ? stationId : undefined, choose)

  const alarms = isConversion ? resultData.conversionAlarm : open.alarms
  const chosen = isStationAlarm ? chosenAlarms(resultData) : chosenDevices(resultData)
  const items = useMemo(() => {
    const all = isStationAlarm ? entriesOf(alarms).map(ofAlarm) : devices.map(ofDevice)
    return disable ? all.filter(({ id }) => chosen.includes(id)) : all
  }, [isStationAlarm, alarms, devices, disable, chosen])
  const hasAll = chosen.length === items.length

  return (
    <ObjectsFrame
      {...frame}
      loading={loading || open.loading}
      count={items.length}
      rightNode={
        disable ? null : (
          <Pressable
            role="checkbox"
            aria-checked={hasAll}
            style={[styles.all, touchRoom(8)]}
            onPress={() => choose(hasAll ? [] : items.map(({ id }) => id))}
          >
            <Tick checked={hasAll} />
            <Text style={styles.allText}>全选</Text>
          </Pressable>
        )
      }
    >
      <Items items={items} chosen={chosen} onChoose={disable ? undefined : choose} />
    </ObjectsFrame>
  )
}

interface ItemsProps {
  items: readonly ObjectItem[]
  chosen: readonly Id[]
  onChoose?: (ids: readonly Id[]) => void
}

/** There may be hundreds, and the form around them changes with every letter that is typed. */
const Items = memo(({ items, chosen, onChoose }: ItemsProps) =>
  items.map((item) => {
    const isChosen = chosen.includes(item.id)
    const press = () => onChoose?.(allToggled(chosen, [item.id], isChosen))
    return (
      <TickRow key={item.id} checked={isChosen} onPress={onChoose && press}>
        <MaintainObjectItem {...item} />
      </TickRow>
    )
  }),
)

/** What alarms a station has now. At first all are chosen. */
function useOpenAlarms(stationId: Id | undefined, choose: (ids: readonly Id[]) => void) {
  const [{ data, loading }] = useLoad(useApi().todo.alarms, stationId ? { stationId } : null, useWarning())
  const chooseAll = useEffectEvent((alarms: readonly TaskAlarm[]) => choose(alarms.map(({ alarmId }) => alarmId)))
  useEffect(() => {
    if (data) chooseAll(entriesOf(data.data?.deviceAlarms))
  }, [data])
  return { alarms: data?.data?.deviceAlarms, loading }
}

const MaintainObjectItem = ({ name, desc, level }: ObjectItem) => (
  <View style={styles.item}>
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {level == null ? null : <ImportanceTag importance={importanceOf(level)} />}
    </View>
    {desc ? (
      <Text numberOfLines={1} style={styles.desc}>
        {desc}
      </Text>
    ) : null}
  </View>
)

const styles = StyleSheet.create({
  all: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  allText: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  item: { paddingVertical: 8, paddingHorizontal: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  desc: { marginTop: 4, fontSize: 12, lineHeight: 18, color: Colors.red },
})
