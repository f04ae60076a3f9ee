import { Pressable, StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { holdsButtons } from '@/components/basic/holdsButtons'
import { type MarkColors, Pages } from '@/components/basic/Pages'
import { useClientLayout } from '@/hooks/useClientLayout'
import type { PfGridNode } from '@/services/endpoints/monitoring.records'
import { GateFigures } from './GateFigures'
import { NoGate } from './NoGate'
import { PowerAlarm } from './PowerAlarm'

interface Props {
  title: string
  /** The days that the figures are from. */
  period: string
  /** Until they are known, their place stays empty. */
  nodes?: readonly PfGridNode[]
  /** What all gates of the station are measured against, null when that is unknown; left out where each has a standard of its own. */
  pfEvaluation?: number | null
  markColors?: MarkColors
  onOpen: (node: PfGridNode) => void
}

/** The power factor of a station's gates, one a page. */
export function GatePages({ title, period, nodes, pfEvaluation, markColors, onOpen }: Props) {
  const [{ width }, measure] = useClientLayout()
  return (
    <Card titleMask title={title} titleDesc={period}>
      <View onLayout={measure} style={!nodes && styles.unknown}>
        {nodes?.length === 0 && <NoGate />}
        {nodes && nodes.length > 0 && width > 0 && (
          <Pages width={width} markColors={markColors}>
            {nodes.map((node, index) => (
              <Gate
                key={node.gridNodeId ?? index}
                name={`关口${index + 1}`}
                node={node}
                standard={pfEvaluation === undefined ? node.pfBefore : pfEvaluation}
                onOpen={onOpen}
              />
            ))}
          </Pages>
        )}
      </View>
    </Card>
  )
}

interface GateProps extends Pick<Props, 'onOpen'> {
  name: string
  node: PfGridNode
  standard?: number | null
}

function Gate({ name, node, standard, onOpen }: GateProps) {
  if (!node.gridNodeId) return <PowerAlarm detail={node} />
  return (
    <Pressable role="link" {...holdsButtons} aria-label={name} onPress={() => onOpen(node)}>
      <PowerAlarm detail={node} />
      <GateFigures name={`${name}：`} node={node} standard={standard} style={styles.figures} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  unknown: { height: 30 },
  figures: { marginLeft: 22 },
})
