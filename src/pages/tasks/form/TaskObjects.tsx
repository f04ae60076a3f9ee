import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import type { ChoosableDevice } from '@/services/endpoints/tasks.records'
import { Colors } from '@/theme'
import { TASK_TYPE_ENUM } from '@/utils/codes/task'
import { useWorkspace } from '@/workspace/useWorkspace'
import { MaintainDeviceSelector } from './MaintainDeviceSelector'
import { MaintainObjectPicker } from './MaintainObjectPicker'
import type { ObjectsFrameProps } from './ObjectsFrame'
import { TaskFormItem } from './TaskFormItem'
import {
  choosesObjects,
  type Id,
  isMadeOfAlarms,
  isMadeOfWarning,
  isOfStation,
  type SetTaskForm,
  type TaskFormState,
} from './taskForm'

interface Props extends ObjectsFrameProps {
  resultData: TaskFormState
  /** Without it the objects are only shown, and the task itself names them all. */
  setResultData?: SetTaskForm
  stationId?: Id
  /** What the station has, to choose from. */
  devices?: readonly ChoosableDevice[]
  /** The task is made of an alarm of the station itself. */
  isStation?: boolean
}

/** What a task is about: an early warning, alarms or devices. */
export function TaskObjects({ resultData, setResultData, stationId, devices, isStation, ...frame }: Props) {
  const { listsObjects } = useWorkspace().tasks.editor
  const { taskType, warningInfo, deviceInfoList } = resultData

  if (isMadeOfWarning(resultData))
    return (
      <TaskFormItem label={frame.showTitle === false ? '' : '运维对象'} required={frame.showTitle !== false}>
        <View style={styles.warning}>
          <Text style={styles.trouble}>发电低效</Text>
          <Text style={styles.time}>{warningInfo?.occurTime}</Text>
        </View>
      </TaskFormItem>
    )

  const ofAlarms = isMadeOfAlarms(resultData)
  const isFixed = !setResultData || !choosesObjects(resultData, isStation)
  const shared = {
    ...frame,
    resultData,
    setResultData,
    stationId,
    devices: isFixed ? deviceInfoList : devices,
    disable: isFixed,
  }
  const isList = taskType === TASK_TYPE_ENUM.TROUBLE_SHOOTING ? isOfStation(resultData, isStation) : listsObjects
  return isList ? (
    <MaintainObjectPicker {...shared} isStationAlarm={ofAlarms} isConversion={ofAlarms} />
  ) : (
    <MaintainDeviceSelector {...shared} />
  )
}

const styles = StyleSheet.create({
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 46,
    paddingHorizontal: 16,
  },
  trouble: { fontSize: 14, lineHeight: 20, color: '#FF0000' },
  time: { fontSize: 14, lineHeight: 20, color: Colors.txtDesc },
})
