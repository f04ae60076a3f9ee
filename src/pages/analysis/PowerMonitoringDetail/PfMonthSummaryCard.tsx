import dayjs from 'dayjs'
import { ImageBackground, StyleSheet, View } from 'react-native'
import gray from '@/assets/img/power-factor/power-factor-gray.png'
import green from '@/assets/img/power-factor/power-factor-green.png'
import yellow from '@/assets/img/power-factor/power-factor-yellow.png'
import { PfStandardCompare } from '@/components/gate/PfStandardCompare'
import { alarmStateOf, PowerAlarm } from '@/components/gate/PowerAlarm'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { monthOfYesterday } from '@/utils/dates'
import { MISSING } from '@/utils/number'
import type { GateOption } from './useGates'

interface Props {
  stationId?: string | number
  nodeId?: string
  nodeOptions?: readonly GateOption[]
  /** The power factor that is asked for. */
  pfEvaluation?: number | null
}

const alarmColor = { normal: green, warning: yellow, unavailable: gray }

/** The power factor of a gate in the month of yesterday. */
export function PfMonthSummaryCard({ stationId, nodeId, nodeOptions, pfEvaluation }: Props) {
  const first = monthOfYesterday()
  const [request, load] = useLoad(
    useApi().powerFactor.powerFactorMonthDetail,
    nodeId ? { stationId, nodeId, month: first.format('YYYY-MM') } : null,
  )
  const detail = request.data?.data ?? {}
  const { pf } = detail
  const period = `（${first.format('MM/DD')}-${dayjs().subtract(1, 'day').format('MM/DD')}）`
  return (
    <LoadFrame request={request} onRetry={load} style={styles.frame}>
      <ImageBackground source={alarmColor[alarmStateOf(detail)]} style={styles.card} imageStyle={styles.ground}>
        <Text numberOfLines={2} style={styles.name}>
          {nodeOptions?.find(({ id }) => id === nodeId)?.name ?? MISSING}
        </Text>
        <View style={styles.figures}>
          <TextNumberToast style={styles.factor}>
            {typeof pf === 'number' ? `cosφ=${pf.toFixed(2)}` : `cosφ= ${MISSING}`}
          </TextNumberToast>
          <PfStandardCompare pf={pf} pfEvaluation={pfEvaluation} />
          <Text style={styles.period}>{period}</Text>
        </View>
        <PowerAlarm detail={detail} />
      </ImageBackground>
    </LoadFrame>
  )
}

const styles = StyleSheet.create({
  frame: { marginBottom: 16 },
  card: { minHeight: 120, justifyContent: 'center', gap: 6, padding: 16, borderRadius: 12, overflow: 'hidden' },
  // In a browser a picture has its own size unless told otherwise.
  ground: { width: '100%', height: '100%', borderRadius: 12, resizeMode: 'cover' },
  name: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  figures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  factor: { fontSize: 22, lineHeight: 30, fontWeight: 'bold', color: Colors.txtDark },
  period: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
})
