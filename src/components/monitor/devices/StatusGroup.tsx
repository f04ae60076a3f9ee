import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native'
import tester from '@/assets/img/device/icon-environmentalTesters.png'
import inverter from '@/assets/img/device/icon-inverter.png'
import collector from '@/assets/img/device/icon-terminalCollector.png'
import { StatusText } from '@/components/text/StatusText'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import {
  GROUP_INVERTER_STATUS,
  GROUP_INVERTER_STATUS_COLOR_MAP,
  GROUP_NOT_INVERTER_STATUS,
  GROUP_NOT_INVERTER_STATUS_COLOR_MAP,
} from '@/utils/codes/status/groups'
import { MISSING } from '@/utils/number'
import type { DeviceCounts } from './deviceCounts'

/** The tabs of a station's device list. */
export type DeviceTab = 'Inverter' | 'Collector' | 'EnvironmentalTester'

interface Props {
  /** Until they are known, no count is shown. */
  data?: DeviceCounts
  dormancyColor?: string
  /** Without it the cells can't be tapped by themselves. */
  onOpen?: (tab: DeviceTab) => void
}

/** The devices of a site by kind and status. */
export function StatusGroup({ data, dormancyColor, onOpen }: Props) {
  const inverterColors = { ...GROUP_INVERTER_STATUS_COLOR_MAP, ...(dormancyColor && { dormancy: dormancyColor }) }
  return (
    <View style={styles.group}>
      <Cell
        icon={inverter}
        title="光伏逆变器"
        keys={GROUP_INVERTER_STATUS}
        colors={inverterColors}
        counts={data?.inverter}
        onPress={onOpen && (() => onOpen('Inverter'))}
      />
      <View style={styles.pair}>
        <Cell
          icon={collector}
          title="智能终端采集器"
          counts={data?.collector}
          onPress={onOpen && (() => onOpen('Collector'))}
        />
        <Cell
          icon={tester}
          title="环境监测仪"
          counts={data?.envtest}
          onPress={onOpen && (() => onOpen('EnvironmentalTester'))}
        />
      </View>
    </View>
  )
}

interface CellProps {
  icon: ImageSourcePropType
  title: string
  keys?: readonly string[]
  colors?: Readonly<Record<string, string>>
  counts?: Readonly<Record<string, number>>
  onPress?: () => void
}

function Cell({
  icon,
  title,
  keys = GROUP_NOT_INVERTER_STATUS,
  colors = GROUP_NOT_INVERTER_STATUS_COLOR_MAP,
  counts,
  onPress,
}: CellProps) {
  return (
    <TouchableOpacity role={onPress && 'link'} disabled={!onPress} onPress={onPress} style={styles.cell}>
      <View style={styles.head}>
        <Image source={icon} fadeDuration={0} style={styles.icon} />
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </View>
      <View style={styles.counts}>
        {keys.map((key) => (
          <StatusText key={key} name={key} num={counts ? counts[key] : MISSING} color={colors[key]} />
        ))}
      </View>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  group: { gap: 8 },
  pair: { flexDirection: 'row', gap: 8 },
  cell: { flex: 1, paddingVertical: 12, paddingHorizontal: 8, borderRadius: 8, backgroundColor: Colors.bgLight },
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  icon: { width: 24, height: 24, marginRight: 4 },
  title: { flexShrink: 1, fontSize: 12, lineHeight: 18, color: Colors.txtDark },
  counts: { flexDirection: 'row' },
})
