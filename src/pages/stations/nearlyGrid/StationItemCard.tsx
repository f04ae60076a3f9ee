import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { RoiProgress } from '@/components/station/RoiProgress'
import { StationRow } from '@/components/station/StationRow'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { useConvert } from '@/hooks/useConvert'
import { useNavigate } from '@/hooks/useNavigate'
import type { NearlyGridStation } from '@/services/endpoints/stations.records'
import { Colors } from '@/theme'
import { getMoment } from '@/utils/dates'
import { MISSING, s2n, withDecimals } from '@/utils/number'
import { useWorkspace } from '@/workspace/useWorkspace'

interface Props extends NearlyGridStation {
  style?: StyleProp<ViewStyle>
}

/** A new station: where it stands, since when, and what it has brought so far. */
export function StationItemCard({ stationId, stationName, location, productTime, style, ...figures }: Props) {
  const navigate = useNavigate()
  const { selfUseRate: selfUseTitle } = useWorkspace().words
  const { powerConvert } = useConvert()
  const { firstLevelName, secondLevelName, powerCapacity } = location ?? {}
  const { isAdjusting, weightedEPrice, dailyEquivalentHours, selfUseRate } = figures
  return (
    <StationRow
      titleLines={2}
      title={stationName || MISSING}
      tags={[`${firstLevelName || '-'}·${secondLevelName || '-'}`, `装机容量：${powerConvert(powerCapacity).join('')}`]}
      onPress={stationId ? () => navigate('StationDetail', { stationId }, { merge: false }) : undefined}
      style={style}
    >
      <Text style={styles.text}>并网时间：{getMoment(productTime, 'YYYY/MM/DD')}</Text>
      <View style={styles.line} />
      {isAdjusting ? (
        <Text style={styles.warning}>平台调试中，数据尚未进行统计…</Text>
      ) : (
        <>
          <View style={styles.figures}>
            <Figure value={withDecimals(weightedEPrice, 6)} caption="度电收益（元/kWh）" />
            <Figure value={withDecimals(dailyEquivalentHours, 1)} unit="h" caption="日等效发电小时数" />
          </View>
          <View style={styles.progress}>
            <RoiProgress title={selfUseTitle} percentage={s2n(selfUseRate) ?? 0} />
          </View>
        </>
      )}
    </StationRow>
  )
}

const Figure = ({ value, unit, caption }: { value: string; unit?: string; caption: string }) => (
  <View style={styles.figure}>
    <View style={styles.value}>
      <TextNumberToast style={styles.number}>{value}</TextNumberToast>
      {unit ? <Text style={styles.text}>{unit}</Text> : null}
    </View>
    <Text style={styles.text}>{caption}</Text>
  </View>
)

const styles = StyleSheet.create({
  text: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: Colors.borderLight },
  warning: { fontSize: 12, lineHeight: 18, color: Colors.abnormalStatus },
  figures: { flexDirection: 'row', gap: 12 },
  figure: { flex: 1 },
  value: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  number: { fontSize: 20, lineHeight: 28, color: Colors.txtDark },
  // Its label stands higher than the bar itself.
  progress: { paddingTop: 12, paddingBottom: 8 },
})
