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
import { WRAN_TYPES } from './taskCodes'
import {
  type Id,
  isInitiators,
  isMadeOfAlarms,
  isMadeOfWarning,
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
  const isFixed = !setResultData || !isInitiators(resultData)
  const shared = { ...frame, resultData, setResultData, stationId }
  const isOfStation = isStation || resultData.deviceAlarmInfoList?.[0]?.messageDisplayType === WRAN_TYPES.STATION
  if (taskType === TASK_TYPE_ENUM.TROUBLE_SHOOTING ? isOfStation : listsObjects)
    return (
      <MaintainObjectPicker
        {...shared}
        isStationAlarm={ofAlarms}
        isConversion={ofAlarms}
        devices={isFixed ? deviceInfoList : devices}
        disable={isFixed}
      />
    )
  return (
    <MaintainDeviceSelector {...shared} devices={isFixed ? deviceInfoList : devices} disable={isFixed || ofAlarms} />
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
