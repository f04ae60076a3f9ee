import { memo, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { useEvent } from '@/hooks/useEvent'
import type { ChoosableDevice } from '@/services/endpoints/tasks.records'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { type DeviceTypeGroup, mergeMultiAlarms, type TreeDevice, transformToTree } from './deviceTree'
import { MaintainDeviceItem } from './MaintainDeviceItem'
import { ManualDeviceAdder } from './ManualDeviceAdder'
import { ObjectsFrame, type ObjectsFrameProps } from './ObjectsFrame'
import { TickRow } from './TickRow'
import {
  alarmsChosen,
  allToggled,
  chosenAlarms,
  chosenDevices,
  devicesChosen,
  type Id,
  isMadeOfAlarms,
  type SetTaskForm,
  type TaskFormState,
} from './taskForm'

interface Props extends ObjectsFrameProps {
  resultData: TaskFormState
  /** Not needed where the devices are only shown. */
  setResultData?: SetTaskForm
  stationId?: Id
  devices?: readonly ChoosableDevice[]
  /** Only shows them, chosen or not. */
  disable?: boolean
}

const NONE: readonly ChoosableDevice[] = []

/**
 * The devices that a task is about, by type. A task made of alarms offers their devices, and a tick chooses all alarms
 * of a device; others offer what the station has, and what people enter.
 */
export function MaintainDeviceSelector({
  resultData,
  setResultData,
  stationId,
  devices = NONE,
  disable = false,
  ...frame
}: Props) {
  const byAlarm = isMadeOfAlarms(resultData)
  const { conversionAlarm, maintainTaskDeviceInfos } = resultData
  const chosen = byAlarm ? chosenAlarms(resultData) : chosenDevices(resultData)

  const groups = useMemo(() => {
    const ids = new Set(chosen)
    const offered = byAlarm ? (mergeMultiAlarms(conversionAlarm) ?? []) : devices
    const ticked = offered.map((device) => ({ ...device, checked: idsOf(device, byAlarm).some((id) => ids.has(id)) }))
    return transformToTree(ticked, maintainTaskDeviceInfos)
  }, [byAlarm, conversionAlarm, devices, chosen, maintainTaskDeviceInfos])

  const tick = useEvent((ticked: readonly TreeDevice[], wasTicked: boolean) => {
    const ids = ticked.flatMap((device) => idsOf(device, byAlarm))
    const next = allToggled(chosen, ids, wasTicked)
    setResultData?.((form) => ({
      ...form,
      ...(byAlarm ? alarmsChosen(stationId, next) : devicesChosen(stationId, next)),
    }))
  })
  const remove = useEvent((id: Id) =>
    setResultData?.((form) => ({
      ...form,
      maintainTaskDeviceInfos: form.maintainTaskDeviceInfos?.filter(({ deviceId }) => deviceId !== id),
    })),
  )

  return (
    <ObjectsFrame
      {...frame}
      count={groups.reduce((sum, { children }) => sum + children.length, 0)}
      extraChildren={
        disable || byAlarm ? null : (
          <ManualDeviceAdder
            onAdd={(device) =>
              setResultData?.((form) => ({
                ...form,
                maintainTaskDeviceInfos: [...(form.maintainTaskDeviceInfos ?? []), device],
              }))
            }
          />
        )
      }
    >
      <Groups groups={groups} onTick={disable ? undefined : tick} onRemove={remove} />
    </ObjectsFrame>
  )
}

/** What a tick of a device chooses. */
function idsOf({ deviceId, deviceAlarmInfoList, isAdded }: Partial<TreeDevice> & ChoosableDevice, byAlarm: boolean) {
  if (isAdded) return []
  return byAlarm ? entriesOf(deviceAlarmInfoList).map(({ alarmId }) => alarmId) : [deviceId]
}

interface GroupsProps {
  groups: readonly DeviceTypeGroup[]
  onTick?: (devices: readonly TreeDevice[], wasTicked: boolean) => void
  onRemove: (id: Id) => void
}

/** There may be hundreds of devices, and the form around them changes with every letter that is typed. */
const Groups = memo(({ groups, onTick, onRemove }: GroupsProps) =>
  groups.map(({ key, name, children, checked }) => (
    <View key={key} role="group" aria-label={name} style={styles.group}>
      <TickRow checked={checked} onPress={onTick && (() => onTick(children, checked))}>
        <DeviceTypeInfo
          name={name}
          count={
            onTick
              ? `${children.filter((device) => device.checked).length}/${children.length}`
              : `数量: ${children.length}`
          }
        />
      </TickRow>
      {children.map((device) => (
        <TickRow
          key={device.deviceId}
          checked={device.checked}
          onPress={onTick && (() => onTick([device], device.checked))}
        >
          <MaintainDeviceItem device={device} onRemove={onTick && device.isAdded ? onRemove : undefined} />
        </TickRow>
      ))}
    </View>
  )),
)

const DeviceTypeInfo = ({ name, count }: { name: string; count: string }) => (
  <View style={styles.type}>
    <Text numberOfLines={1} style={styles.typeName}>
      {name}
    </Text>
    <Text style={styles.count}>{count}</Text>
  </View>
)

const styles = StyleSheet.create({
  group: { marginBottom: 8 },
  type: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8, paddingHorizontal: 16 },
  typeName: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  count: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})
