import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { Charts } from '@/components/chart/Charts'
import { FullScreenButton } from '@/components/chart/FullScreenButton'
import { Empty } from '@/components/page/Empty'
import { useNavigate } from '@/hooks/useNavigate'
import { system } from '@/platform/system'
import type { SevenDayProfit } from '@/services/endpoints/profit.records'
import { entriesOf } from '@/utils/entriesOf'
import { getDayProfitOption } from './getDayProfitOption'

interface Props {
  dayProfit?: SevenDayProfit
  stationId: string
}

/** What a station earned and made on each of some days. */
export function DayProfit({ dayProfit, stationId }: Props) {
  const navigate = useNavigate()
  const list = dayProfit?.stationPowerProfitTimeList
  const option = useMemo(() => {
    const days = entriesOf(list)
    return days.length ? getDayProfitOption(days) : undefined
  }, [list])
  return (
    <Card
      titleMask
      title="7日收益/发电"
      options={
        system() === 'android'
          ? [<FullScreenButton key="full" onPress={() => navigate('StationChartOrientation', { stationId })} />]
          : undefined
      }
    >
      <View style={styles.body}>
        {dayProfit && !option && <Empty />}
        {option && <Charts options={option} height={HEIGHT} windowMountVar="windowVariable" />}
      </View>
    </Card>
  )
}

const HEIGHT = 260

const styles = StyleSheet.create({
  body: { height: HEIGHT },
})
