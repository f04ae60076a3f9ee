import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native'
import weekAfter from '@/assets/img/station-profit/week-after.png'
import weekBefore from '@/assets/img/station-profit/week-before.png'
import { LoadFrame } from '@/components/page/LoadFrame'
import { DayProfit } from '@/pages/stations/StationDetail/profit/days/DayProfit'
import type { useSevenDays } from './useSevenDays'

interface Props extends ReturnType<typeof useSevenDays> {
  stationId: string
}

/** Seven days, and the way to those before and after them. */
export const SevenDays = ({ stationId, dayProfit, request, load, earlier, later }: Props) => (
  <View>
    <LoadFrame request={request} onRetry={load}>
      <DayProfit dayProfit={dayProfit} stationId={stationId} />
    </LoadFrame>
    {earlier && <Arrow label="前7日" picture={weekBefore} side="left" onPress={earlier} />}
    {later && <Arrow label="后7日" picture={weekAfter} side="right" onPress={later} />}
  </View>
)

interface ArrowProps {
  label: string
  picture: ImageSourcePropType
  side: 'left' | 'right'
  onPress: () => void
}

const Arrow = ({ label, picture, side, onPress }: ArrowProps) => (
  <TouchableOpacity role="button" aria-label={label} onPress={onPress} style={[styles.arrow, { [side]: -16 - ROOM }]}>
    <Image source={picture} fadeDuration={0} />
  </TouchableOpacity>
)

/** Around an arrow, for fingers. */
const ROOM = 8

const styles = StyleSheet.create({ arrow: { position: 'absolute', top: 125 - ROOM, padding: ROOM } })
