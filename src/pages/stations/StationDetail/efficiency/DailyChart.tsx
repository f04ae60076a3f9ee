import { useMemo, useState } from 'react'
import { Image, Pressable, StyleSheet } from 'react-native'
import arrow from '@/assets/img/common/arrow_right.png'
import { Card } from '@/components/basic/Card'
import { Charts } from '@/components/chart/Charts'
import { LoadFrame } from '@/components/page/LoadFrame'
import type { RequestState } from '@/services/useRequest'
import type { DailyFigures } from './dailyFigures'
import { getWeekOption, WEEK } from './getWeekOption'

interface Props {
  title: string
  figures: DailyFigures
  height: number
  /** Of the figures. */
  request: RequestState<unknown>
  onRetry: () => void
}

/** A month in charts of seven days, turned by arrows. */
export function DailyChart({ title, figures, height, request, onRetry }: Props) {
  const [first, setFirst] = useState(0)
  const [marked, setMarked] = useState<string>()
  const option = useMemo(() => getWeekOption(figures, first, marked), [figures, first, marked])
  return (
    <Card titleMask title={title}>
      <LoadFrame request={request} onRetry={onRetry}>
        {/* Each week anew: the tooltip of a day would stay, over another one. */}
        <Charts
          key={first}
          options={option}
          height={height}
          onSelected={(column) => setMarked(figures.days[first + column])}
        />
      </LoadFrame>
      <Turn label="前七天" back shown={first > 0} onPress={() => setFirst(first - WEEK)} />
      <Turn label="后七天" shown={first + WEEK < figures.days.length} onPress={() => setFirst(first + WEEK)} />
    </Card>
  )
}

interface TurnProps {
  label: string
  back?: boolean
  shown: boolean
  onPress: () => void
}

const Turn = ({ label, back, shown, onPress }: TurnProps) =>
  shown && (
    <Pressable role="button" aria-label={label} onPress={onPress} style={[styles.turn, back ? styles.back : styles.on]}>
      <Image source={arrow} />
    </Pressable>
  )

const styles = StyleSheet.create({
  // Beside the plot, up to the edge of the card.
  turn: { position: 'absolute', top: 0, height: 150, width: 28, alignItems: 'center', justifyContent: 'center' },
  back: { left: -16, transform: [{ scaleX: -1 }] },
  on: { right: -16 },
})
