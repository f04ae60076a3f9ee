import { Children, type ReactNode } from 'react'
import { View } from 'react-native'
import { CardBoundary } from '@/components/home/CardBoundary'
import { useWorkspace } from '@/workspace/useWorkspace'
import { StationDevicesCard } from './StationDevicesCard'
import { SystemDevicesCard } from './SystemDevicesCard'
import type { MonitorProps } from './types'
import { useRunningStatus } from './useRunningStatus'

export type { MonitorProps }

/** How a PV system or a station runs now. It is as high as its cards: whoever shows it scrolls. */
export default function Monitor(props: MonitorProps) {
  const Cards = stacks[useWorkspace().id]
  return <Cards {...props} />
}

const stacks = { '3.0': SystemCards, '2.0': StationCards }

function SystemCards(props: MonitorProps) {
  return (
    <Stack>
      <SystemDevicesCard {...props} />
    </Stack>
  )
}

function StationCards(props: MonitorProps) {
  const running = useRunningStatus(props)
  return (
    <Stack>
      <StationDevicesCard {...props} running={running} />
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
