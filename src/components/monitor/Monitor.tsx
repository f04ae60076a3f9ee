import { Children, type ReactNode } from 'react'
import { View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { CardBoundary } from '@/components/home/CardBoundary'
import { useStationPermission } from '@/hooks/useStationPermission'
import { useWorkspace } from '@/workspace/useWorkspace'
import { StationDevicesCard } from './devices/StationDevicesCard'
import { SystemDevicesCard } from './devices/SystemDevicesCard'
import { DaysChart } from './energy/DaysChart'
import { EnergyToggleCard } from './energy/EnergyToggleCard'
import { MonthsChart } from './energy/MonthsChart'
import { GatePowerFactorCard } from './GatePowerFactorCard'
import { RunHealthCard } from './health/RunHealthCard'
import { LatestTasksCard } from './LatestTasksCard'
import { PowerCard } from './power/PowerCard'
import { SystemMonitor } from './SystemMonitor'
import type { MonitorProps } from './types'
import { useRunningStatus } from './useRunningStatus'
import { WeatherNote } from './WeatherNote'

export type { MonitorProps }

/** How a PV system or a station runs now. It is as high as its cards: whoever shows it scrolls. */
export default function Monitor(props: MonitorProps) {
  const Cards = stacks[useWorkspace().id]
  return <Cards {...props} />
}

const stacks = { '3.0': SystemCards, '2.0': StationCards }

function SystemCards(props: MonitorProps) {
  const { systemId, stationId, envMonitorStatus } = props
  const site = { id: systemId, stationId }
  const { status } = useRunningStatus(props)
  const mayShow = useStationPermission()
  const showsGates = status?.statusOfConstruction === 'InService' && mayShow('Station_Tab_Run_PvPowerFactor')
  return (
    <Stack>
      <SystemMonitor {...props} />
      <SystemDevicesCard {...props} />
      <PowerCard key={systemId} {...site} envMonitorStatus={envMonitorStatus} />
      <RunHealthCard {...site} />
      {showsGates && <GatePowerFactorCard {...site} />}
      <EnergyToggleCard {...site} envMonitorStatus={envMonitorStatus} />
    </Stack>
  )
}

function StationCards(props: MonitorProps) {
  const { stationId, envMonitorStatus } = props
  const site = { id: stationId, stationId }
  const running = useRunningStatus(props)
  return (
    <Stack>
      <StationDevicesCard {...props} running={running} />
      <RunHealthCard {...site} />
      <PowerCard key={stationId} {...site} envMonitorStatus={envMonitorStatus} />
      {running.status?.statusOfConstruction === 'InService' && <GatePowerFactorCard {...site} />}
      <Card
        titleMask
        title="日发电量"
        bangsRender={() => <WeatherNote envMonitorStatus={envMonitorStatus} figure="理论发电量" />}
      >
        <DaysChart {...site} />
      </Card>
      <Card titleMask title="月发电量趋势图">
        <MonthsChart {...site} />
      </Card>
      <LatestTasksCard {...props} />
    </Stack>
  )
}

const Stack = ({ children }: { children: ReactNode }) => (
  <View style={{ paddingBottom: 48 }}>
    {Children.map(children, (card) => (
      <CardBoundary>{card}</CardBoundary>
    ))}
  </View>
)
