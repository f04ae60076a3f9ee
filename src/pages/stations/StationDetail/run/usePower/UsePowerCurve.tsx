import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { Charts } from '@/components/chart/Charts'
import { LoadFrame } from '@/components/page/LoadFrame'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { getPowerCurveOption, plot } from './getPowerCurveOption'
import { TariffStrip } from './TariffStrip'
import { pricedHours } from './tariffPeriods'

/** Which powers a park has had today, above the prices of the day. */
export function UsePowerCurve({ stationId }: { stationId: string }) {
  const [curves, load] = useLoad(useApi().run.powerCurve, { stationId })
  const data = curves.data?.data?.stationCurveData ?? undefined
  const option = useMemo(() => getPowerCurveOption(data), [data])
  return (
    <Card titleMask title="园区用电功率曲线">
      <LoadFrame request={curves} onRetry={load}>
        {/* Below the chart, whose tooltip may cover it. */}
        <View style={styles.strip}>
          <TariffStrip periods={pricedHours(data?.pricePeriodList)} />
        </View>
        <Charts options={option} height={250} />
      </LoadFrame>
    </Card>
  )
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', left: plot.left, right: plot.right, bottom: 44, pointerEvents: 'none' },
})
