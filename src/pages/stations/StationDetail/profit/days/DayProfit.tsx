import { useMemo } from 'react'
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import fullScreen from '@/assets/img/station-profit/full-screen.png'
import { Card } from '@/components/basic/Card'
import { Charts } from '@/components/chart/Charts'
import { Empty } from '@/components/page/Empty'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import { system } from '@/platform/system'
import type { SevenDayProfit } from '@/services/endpoints/profit.records'
import { Colors, touchRoom } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { getDayProfitOption } from './getDayProfitOption'

interface Props {
  dayProfit?: SevenDayProfit
  stationId: string
}

/** What a station earned and made on each of some days. */
export function DayProfit({ dayProfit, stationId }: Props) {
  const list = dayProfit?.stationPowerProfitTimeList
  const option = useMemo(() => {
    const days = entriesOf(list)
    return days.length ? getDayProfitOption(days) : undefined
  }, [list])
  return (
    <Card
      titleMask
      title="7日收益/发电"
      options={system() === 'android' ? [<FullScreenButton key="full" stationId={stationId} />] : undefined}
    >
      <View style={styles.body}>
        {dayProfit && !option && <Empty />}
        {option && <Charts options={option} height={HEIGHT} windowMountVar="windowVariable" />}
      </View>
    </Card>
  )
}

/** The chart on its side, with more of it. */
function FullScreenButton({ stationId }: { stationId: string }) {
  const navigate = useNavigate()
  return (
    <TouchableOpacity
      role="link"
      onPress={() => navigate('StationChartOrientation', { stationId })}
      style={touchRoom(8)}
    >
      <View style={styles.chip}>
        <Image source={fullScreen} fadeDuration={0} />
        <Text style={styles.chipText}>全屏</Text>
      </View>
    </TouchableOpacity>
  )
}

const HEIGHT = 260

const styles = StyleSheet.create({
  body: { height: HEIGHT },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 4,
    backgroundColor: Colors.bgLight,
  },
  chipText: { fontSize: 12, lineHeight: 16, color: Colors.txtLight },
})
