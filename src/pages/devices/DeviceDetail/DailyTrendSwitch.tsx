import { useMemo, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Charts } from '@/components/chart/Charts'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Text } from '@/components/text/Text'
import type { DayPoint, DeviceDetailInfo } from '@/services/endpoints/devices.records'
import type { RequestState } from '@/services/useRequest'
import { Colors } from '@/theme/index'
import { useWorkspace } from '@/workspace/useWorkspace'
import { irradianceOption, temperatureOption } from './charts/options'
import { variants } from './variants'

interface Answer<T> {
  request: RequestState<T>
  onRetry: () => void
}

interface Props {
  irradiance: Answer<DeviceDetailInfo>
  /** ℃ */
  temperature: Answer<{ dataList?: DayPoint[] }>
}

const views = ['辐照度', '温度'] as const

const none: DayPoint[] = []

/** The sun or the temperature in the course of a day. */
export function DailyTrendSwitch({ irradiance, temperature }: Props) {
  const [view, setView] = useState<(typeof views)[number]>('辐照度')
  const { momentIrradiance, momentIrrTiltMoment } = irradiance.request.data?.data ?? {}
  return (
    <>
      {view === '温度' ? (
        <LoadFrame key={view} {...temperature}>
          <TemperatureDayChart sourceData={temperature.request.data?.data?.dataList ?? none} />
        </LoadFrame>
      ) : (
        <LoadFrame key={view} {...irradiance}>
          <IrradianceDayChart sourceData1={momentIrradiance ?? none} sourceData2={momentIrrTiltMoment ?? none} />
        </LoadFrame>
      )}
      <View role="tablist" style={styles.buttons}>
        {views.map((name) => (
          <Pressable
            key={name}
            role="tab"
            aria-selected={name === view}
            onPress={() => setView(name)}
            style={[styles.button, name === view && styles.selected]}
          >
            <Text style={[styles.name, name === view && styles.selectedName]}>{name}</Text>
          </Pressable>
        ))}
      </View>
    </>
  )
}

function IrradianceDayChart({ sourceData1, sourceData2 }: Record<'sourceData1' | 'sourceData2', readonly DayPoint[]>) {
  const { cutsDayCharts } = variants[useWorkspace().id]
  const options = useMemo(
    () => irradianceOption(sourceData1, sourceData2, cutsDayCharts),
    [sourceData1, sourceData2, cutsDayCharts],
  )
  return <Charts options={options} height={250} />
}

function TemperatureDayChart({ sourceData }: { sourceData: readonly DayPoint[] }) {
  const { cutsDayCharts } = variants[useWorkspace().id]
  const options = useMemo(() => temperatureOption(sourceData, cutsDayCharts), [sourceData, cutsDayCharts])
  return <Charts options={options} height={250} />
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 10, height: 30, marginTop: 14, marginBottom: 4 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 4, backgroundColor: '#F8F8F8' },
  selected: { backgroundColor: 'rgba(10, 117, 238, 0.10)' },
  name: { fontSize: 13, fontWeight: '500', color: Colors.txtLight },
  selectedName: { color: Colors.blue },
})
