import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ListTabs } from '@/components/basic/ListTabs'
import { ControlCommandModal, type ControlledDevice } from '@/components/control/ControlCommandModal'
import type { CommandOrder } from '@/components/control/useCommand'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { MyFlatList } from '@/components/pull-refresh/MyFlatList'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import { useEvent } from '@/hooks/useEvent'
import { useFlush } from '@/hooks/useFlush'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { usePull } from '@/hooks/usePull'
import { useSource } from '@/hooks/useSource'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import { control } from '@/services/endpoints/devices'
import { Colors, scaleFont } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'
import { useWorkspace } from '@/workspace/useWorkspace'
import { DeviceStatusFilter } from '../DeviceList/DeviceStatusFilter'
import { controlRules, inverterSources } from './controlRules'
import { InverterRow } from './InverterRow'
import { PvSystemSwitcher } from './PvSystemSwitcher'
import { SwitchBar } from './SwitchBar'
import { type Choice, countByStatus, filter, nothing, seen, tabs, toggle, toggleAll } from './selection'

export interface InverterControlParams {
  stationId?: string | number
  stationName?: string
}

interface Command {
  order: CommandOrder | ''
  list: readonly ControlledDevice[]
}

const NO_COMMAND: Command = { order: '', list: [] }

/** Switches inverters of a station on or off, several at a time. */
export default function InverterControlPage() {
  const { stationId, stationName } = useParams<'InverterControlPage'>()
  const { bySystem } = controlRules[useWorkspace().id]
  const toast = useToast()

  const [systemList, loadSystems] = useLoad(control.pvSystem, bySystem && stationId ? { stationId } : null)
  const systems = useMemo(() => entriesOf(systemList.data?.data?.dataList), [systemList.data])
  const [systemId, setSystemId] = useState<string>()
  const system = systems.find((one) => one.systemId === systemId) ?? systems[0]

  const [inverters, request, loadInverters] = useSource(
    inverterSources,
    stationId && (system || !bySystem) ? { stationId, systemId: system?.systemId } : null,
    (reason) => toast(reason, SHORT, 'warning'),
  )
  // Whoever comes back may have switched some of them.
  useUpdateEffect(() => void loadInverters(), [useFlush()])
  const lacksSystem = bySystem && !system
  const load = () => (lacksSystem ? loadSystems() : loadInverters())
  const pull = usePull(load)

  const [choice, setChoice] = useState(nothing)
  const { listed, visible, ticked, allTicked } = seen(inverters ?? [], choice)
  /** What the window is about, whatever becomes of the list below it. */
  const [command, setCommand] = useState(NO_COMMAND)
  const able = { open: ticked.filter(({ canOpen }) => canOpen), close: ticked.filter(({ canClose }) => canClose) }

  useFocusEffect(useCallback(() => () => setChoice((choice) => ({ ...choice, codes: [] })), []))
  const tick = useEvent((code: string) => setChoice(toggle(choice, code)))
  const openTab = (tab: Choice['tab']) => setChoice({ ...nothing, tab })
  const chooseSystem = useEvent((id: string) => {
    if (id === system?.systemId) void loadInverters()
    setSystemId(id)
    openTab(choice.tab)
  })
  const switcher = useMemo(
    () => <PvSystemSwitcher systems={systems} value={system} onChange={chooseSystem} />,
    [systems, system, chooseSystem],
  )

  const hasNone = !stationId || (lacksSystem && systemList.data)
  return (
    <PageContainer
      title={stationName || '设备列表'}
      headerRight={bySystem ? switcher : undefined}
      maxTitleLength={bySystem ? scaleFont(160) : undefined}
      safeAreaShown
      safeAreaBgColor={Colors.white}
      backgroundColor={Colors.bgLight}
    >
      <ListTabs tabs={tabs} activeKey={choice.tab} onPress={({ key }) => openTab(key)} style={styles.tabs} />
      {inverters || hasNone ? (
        <>
          <View style={styles.filter}>
            <DeviceStatusFilter
              key={choice.tab}
              activeTab="Inverter"
              values={choice.statuses}
              onChange={(statuses) => setChoice(filter(listed, choice, statuses))}
              tagNum={countByStatus(listed)}
            />
          </View>
          <MyFlatList
            // Others are read from their beginning.
            key={`${system?.systemId} ${choice.tab} ${choice.statuses}`}
            data={visible}
            keyExtractor={({ code }, index) => `${code} ${index}`}
            renderItem={({ item }) => <InverterRow inverter={item} ticked={ticked.includes(item)} onPress={tick} />}
            refreshControl={<MyRefreshControl {...pull} />}
            ListEmptyComponent={<Empty style={styles.empty} />}
          />
        </>
      ) : (
        <LoadState request={lacksSystem ? systemList : request} onRetry={load} />
      )}
      <SwitchBar
        tab={choice.tab}
        allTicked={allTicked}
        onTickAll={() => setChoice(toggleAll(inverters ?? [], choice))}
        counts={{ open: able.open.length, close: able.close.length }}
        onCommand={(order) =>
          setCommand({ order, list: able[order].map(({ code, name = MISSING }) => ({ code, deviceName: name })) })
        }
      />
      <ControlCommandModal isStation stationId={stationId} {...command} closeModal={() => setCommand(NO_COMMAND)} />
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  tabs: { paddingTop: 20, paddingHorizontal: 45, paddingBottom: 6, backgroundColor: Colors.white },
  filter: { paddingTop: 16, paddingHorizontal: 16, paddingBottom: 6 },
  empty: { marginTop: 40, backgroundColor: 'transparent' },
})
