import { useState } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import gridIcon from '@/assets/img/power-use/grid.png'
import sunIcon from '@/assets/img/power-use/sun.png'
import totalIcon from '@/assets/img/power-use/total.png'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { LoadFrame } from '@/components/page/LoadFrame'
import { PeriodCursor } from '@/components/station/PeriodCursor'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { useLoad } from '@/hooks/useLoad'
import type { MetricValue } from '@/services/endpoints/metric'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme/index'
import { widthRate } from '@/theme/scale'
import { type Figure, generateConvert } from '@/utils/convert'
import { MISSING } from '@/utils/number'
import { sharesOf } from './sharesOf'

const periods = [
  { key: 'd', label: '日', record: 'todayEpData', total: '今日用电量', divided: true },
  { key: 'm', label: '月', record: 'thisMonthData', total: '当月用电量', divided: true },
  { key: 'y', label: '年', record: 'thisYearData', total: '当年用电量', divided: false },
] as const

/** What a park has used today, this month or this year. */
export function RunSideCursor({ stationId }: { stationId: string }) {
  const toast = useToast()
  const [active, setActive] = useState<(typeof periods)[number]>(periods[0])
  const [basics, load] = useLoad(useApi().run.basicData, { stationId }, (reason) => toast(reason, SHORT))
  const summary = basics.data?.data?.[active.record]
  const shares = sharesOf(summary ?? {})
  // What is not known at all has no unit either.
  const write = (metric?: MetricValue): Figure => (summary ? generateConvert(metric?.value) : [MISSING, ''])
  return (
    <View style={styles.row}>
      <PeriodCursor
        periods={periods}
        active={active.key}
        onChange={(key) => setActive(periods.find((period) => period.key === key) ?? periods[0])}
      />
      <LoadFrame request={basics} onRetry={load} style={styles.panel}>
        <Row label={active.total} figure={write(summary?.totalEp)} icon={totalIcon} />
        {active.divided && <View style={styles.divider} />}
        <Row label="市电用电量" figure={write(summary?.ep)} share={shares.grid} icon={gridIcon} />
        {active.divided && <View style={styles.divider} />}
        <Row label="光伏消纳电量" figure={write(summary?.selfUseE)} share={shares.sun} icon={sunIcon} />
      </LoadFrame>
    </View>
  )
}

interface RowProps {
  label: string
  figure: Figure
  /** Percent */
  share?: string
  icon: ImageSourcePropType
}

function Row({ label, figure: [value, unit], share, icon }: RowProps) {
  return (
    <View style={styles.figure}>
      <Text style={styles.label}>{label}</Text>
      <Text numberOfLines={1} style={styles.unit}>
        <TextNumber style={styles.value}>{value}</TextNumber>
        {share && <TextNumber style={styles.share}> ({share}%)</TextNumber>} {unit}
      </Text>
      <Image source={icon} style={styles.icon} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 16 },
  panel: { flex: 1, height: 152, paddingHorizontal: 10, borderRadius: 8, backgroundColor: Colors.white },
  figure: { height: 152 / 3, flexDirection: 'row', alignItems: 'center', gap: 6 },
  divider: {
    height: StyleSheet.hairlineWidth,
    marginTop: -StyleSheet.hairlineWidth,
    backgroundColor: Colors.borderLight,
  },
  label: { width: 74 * widthRate, fontSize: 12, color: Colors.txtLight },
  value: { fontSize: 16, fontWeight: 'bold', color: Colors.txtDark },
  share: { fontSize: 12, color: Colors.txtDark },
  unit: { flex: 1, fontSize: 10, color: Colors.txtLight },
  icon: { width: 20, height: 20 },
})
