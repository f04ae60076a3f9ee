import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { Form } from '@/components/form/Form'
import { Boundary } from '@/components/page/Boundary'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { PageFailure } from '@/components/page/PageFailure'
import { useHardwareBackEffect } from '@/hooks/useHardwareBackEffect'
import { useLastKnown } from '@/hooks/useLastKnown'
import { useParams } from '@/hooks/useParams'
import { Colors } from '@/theme'
import { DataCheck } from '../dataCheck/DataCheck'
import { DeviceList } from '../entry/DeviceList'
import { NO_HANDOFF, type ScanHandoff } from '../entry/scanHandoff'
import { BindDevice } from '../mounting/BindDevice'
import { InputNode } from '../topology/InputNode'
import { BuildContext } from '../useBuild'
import { BuildSteps } from './BuildSteps'
import { EditSwitch } from './EditSwitch'
import { StepBtns } from './StepBtns'
import { useCycle } from './useCycle'

interface Station {
  id: string | number
  name?: string
}

/** The scanner hands back a set of params that names no station. */
export type StationBuildCycleParams = Partial<Station> & ScanHandoff & { triggeredInPage?: boolean }

/** Params that are cleared sooner would hide the visit from the page views. */
const RESET_MS = 300

/** Brings a station onto the platform, in four steps. */
export default function StationBuildCycle() {
  const { id, name } = useParams<'StationBuildCycle'>()
  const stationId = useLastKnown(id)
  const stationName = useLastKnown(name)
  if (stationId) return <Wizard key={stationId} id={stationId} name={stationName} />
  return (
    <PageContainer title="快速建站">
      <Empty />
    </PageContainer>
  )
}

const bodies = [DeviceList, InputNode, BindDevice, DataCheck]

function Wizard({ id: stationId, name: stationName }: Station) {
  const navigation = useNavigation()
  const { cycle, failed, toggleWrite, ...actions } = useCycle(stationId)
  const { currStep = 0, finishFlag, latestStatus } = cycle ?? {}

  const leave = () => {
    navigation.navigate('StationBuild', { stationId, latestStatus })
    return true
  }
  useHardwareBackEffect(leave)

  // A sheet that the scanner has opened again stays closed when its step is shown another time.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each step begins without it.
  useEffect(() => {
    const reset = setTimeout(() => navigation.setParams({ ...NO_HANDOFF, triggeredInPage: true }), RESET_MS)
    return () => clearTimeout(reset)
  }, [navigation, currStep, finishFlag])

  const Body = bodies[currStep] ?? DataCheck
  return (
    <PageContainer
      title="快速建站"
      backgroundColor={Colors.white}
      safeAreaShown
      onBack={leave}
      headerRight={<EditSwitch cycle={cycle} onPress={toggleWrite} />}
    >
      <BuildSteps cycle={cycle} onPress={actions.visit} />
      {cycle ? (
        <BuildContext value={{ ...cycle, ...actions, stationId, stationName }}>
          <Form>
            <View style={styles.body}>
              {cycle.content ? (
                <Boundary subject={cycle.content} renderFailure={(retry) => <PageFailure onRetry={retry} />}>
                  <Body />
                </Boundary>
              ) : (
                <LoadState failed onRetry={actions.reload} />
              )}
            </View>
            {cycle.content && <StepBtns />}
          </Form>
        </BuildContext>
      ) : (
        <LoadState failed={failed} onRetry={actions.loadLatest} />
      )}
    </PageContainer>
  )
}

const styles = StyleSheet.create({ body: { flex: 1 } })
