import { useMemo, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Charts } from '@/components/chart/Charts'
import { LoadState } from '@/components/page/LoadState'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import type { Guarantee, GuaranteeSeries } from '@/services/endpoints/guarantee.records'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { achievementOption } from './achievementOption'
import { trendOption } from './trendOption'

const charts = {
  trend: { title: '当月考核趋势', optionOf: ({ currentMonth }: GuaranteeSeries) => trendOption(currentMonth) },
  achievement: {
    title: '每月达成情况',
    optionOf: ({ currentPeriod }: GuaranteeSeries) => achievementOption(currentPeriod),
  },
}

/** This month day by day, or the period month by month. */
export function GuaranteeChartPanel({ stationId }: Pick<Guarantee, 'stationId'>) {
  // Year 0 is the present period.
  const [request, load] = useLoad(useApi().guarantee.periodsProgresses, { station_id: stationId, year: '0' })
  const [shown, setShown] = useState<keyof typeof charts>('trend')
  const answer = request.data
  const option = useMemo(() => answer && charts[shown].optionOf(answer.data ?? {}), [answer, shown])
  return (
    <View style={styles.panel}>
      <View role="tablist" style={styles.tabs}>
        {(['trend', 'achievement'] as const).map((key) => (
          <Pressable
            key={key}
            role="tab"
            aria-selected={key === shown}
            onPress={() => setShown(key)}
            style={styles.tab}
          >
            <Text style={[styles.title, key === shown && styles.active]}>{charts[key].title}</Text>
          </Pressable>
        ))}
      </View>
      {option ? (
        <Charts key={shown} options={option} style={styles.chart} />
      ) : (
        <LoadState request={request} onRetry={load} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  panel: { height: 320, backgroundColor: Colors.white, overflow: 'hidden' },
  tabs: { flexDirection: 'row', justifyContent: 'space-around' },
  tab: { height: 40, justifyContent: 'center', paddingHorizontal: 8 },
  title: { fontSize: 12, lineHeight: 20, color: Colors.txtDesc },
  active: { fontSize: 14, fontWeight: 'bold', color: Colors.txtDark },
  chart: { flex: 1 },
})
