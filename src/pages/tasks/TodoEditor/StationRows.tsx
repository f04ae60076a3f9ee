import { useEffect, useEffectEvent } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import { useParams } from '@/hooks/useParams'
import type { StationWithSystems, TaskStation } from '@/services/endpoints/tasks.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors, Dimension } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { useWorkspace } from '@/workspace/useWorkspace'
import { TaskFormItem } from '../form/TaskFormItem'
import { TaskSelect } from '../form/TaskSelect'
import { TaskStationField } from '../form/TaskStationField'
import { movedTo, type SetTaskForm, type TaskFormState } from '../form/taskForm'

interface Props {
  resultData: TaskFormState
  setResultData: SetTaskForm
  locked: boolean
}

/** Where the work is to be done. */
export function StationRows(props: Props) {
  return useWorkspace().tasks.editor.choosesSystem ? <StationAndSystem {...props} /> : <Station {...props} />
}

/** A task for a whole station. */
function Station({ resultData, setResultData, locked }: Props) {
  const { stationLabel } = useWorkspace().tasks.editor
  const { stationItem: found } = useParams<'TodoEditor'>()
  const navigate = useNavigate()
  const [, loadStations] = useRequest(useApi().todo.devices)

  const choose = useEffectEvent(({ stationId, stationName }: TaskStation) =>
    setResultData((form) => movedTo(form, { stationId, stationName })),
  )
  useEffect(() => {
    if (found) choose(found)
  }, [found])

  const search = () =>
    navigate('SimpleSearchList', {
      getData: loadStations,
      getDataPath: ({ stationToDos }: { stationToDos?: TaskStation[] }) => entriesOf(stationToDos),
      placeholder: '请输入电站名称',
      filterFn: ({ stationName }: TaskStation, text: string) => String(stationName).includes(text),
      renderItem: ({ item }: { item: TaskStation }) =>
        renderSearchItem(item.stationName, () => navigate('TodoEditor', { stationItem: item })),
    })

  return (
    <TaskFormItem label={stationLabel} required needArrow={!locked}>
      <TaskStationField stationData={resultData} toSearch={search} disable={locked} />
    </TaskFormItem>
  )
}

/** A task for one of a station's systems. */
function StationAndSystem({ resultData, setResultData, locked }: Props) {
  const { stationId, stationName, projectName } = resultData
  const { stationLabel } = useWorkspace().tasks.editor
  const { superStationItem: found } = useParams<'TodoEditor'>()
  const navigate = useNavigate()
  const { todo } = useApi()
  const [, loadStations] = useRequest(todo.getSuperStations)
  // Alarms and warnings name their system alone.
  const [station] = useLoad(todo.getSuperStationBySystem, stationId && !projectName ? { thingId: stationId } : null)

  const systems = found
    ? entriesOf(found.subclass).map(({ id, name }) => ({ value: id, label: name }))
    : stationId
      ? [{ value: stationId, label: stationName ?? '' }]
      : []

  const choose = useEffectEvent(({ id, name, subclass }: StationWithSystems) => {
    const [only, ...others] = entriesOf(subclass)
    const system = others.length === 0 ? only : undefined
    setResultData((form) =>
      movedTo(form, { projectId: id, projectName: name, stationId: system?.id, stationName: system?.name }),
    )
  })
  useEffect(() => {
    if (found) choose(found)
  }, [found])

  const search = () =>
    navigate('SimpleSearchList', {
      getData: loadStations,
      getDataPath: ({ dataList }: { dataList?: StationWithSystems[] }) => entriesOf(dataList),
      placeholder: '请输入场站名称',
      filterFn: ({ name }: StationWithSystems, text: string) => String(name).includes(text),
      initShowList: true,
      renderItem: ({ item }: { item: StationWithSystems }) =>
        renderSearchItem(item.name, () => navigate('TodoEditor', { superStationItem: item })),
    })

  return (
    <>
      <TaskFormItem label={stationLabel} required needArrow={!locked}>
        <TaskStationField
          stationData={{ stationName: projectName ?? station.data?.data?.parentName }}
          toSearch={search}
          disable={locked}
        />
      </TaskFormItem>
      <TaskSelect
        label="系统名称"
        placeholder="请选择系统"
        options={systems}
        value={stationId}
        editable={!locked}
        onChange={(id) => {
          const system = systems.find(({ value }) => value === id)
          setResultData((form) => movedTo(form, { stationId: id, stationName: system?.label }))
        }}
      />
    </>
  )
}

/** A station among those that were found. */
const renderSearchItem = (name: string, onSelect: () => void) => (
  <Pressable role="button" onPress={onSelect} style={({ pressed }) => [styles.found, pressed && styles.pressed]}>
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
  </Pressable>
)

const styles = StyleSheet.create({
  found: {
    marginTop: 12,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: Dimension.radiusBase,
    backgroundColor: Colors.white,
  },
  pressed: { opacity: 0.7 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
})
