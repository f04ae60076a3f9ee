import dayjs from 'dayjs'
import { useMemo, useState } from 'react'
import { Animated, Easing, Image, Pressable, StyleSheet } from 'react-native'
import arrow from '@/assets/img/common/arrow_right.png'
import { Card } from '@/components/basic/Card'
import { Charts } from '@/components/chart/Charts'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Text } from '@/components/text/Text'
import { useClientLayout } from '@/hooks/useClientLayout'
import { useSource } from '@/hooks/useSource'
import { isBrowser } from '@/platform/system'
import { Colors } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'
import type { CardProps } from '../types'
import { WeatherNote } from '../WeatherNote'
import { powerDay } from './powerDay'
import { powerOption } from './powerOption'

const ratioNames = { '3.0': '实时功率归一化', '2.0': '输出电力百分比' }

/** The power of one day, which can be turned to any day before it. */
export function PowerCard({ id, envMonitorStatus }: CardProps) {
  const toast = useToast()
  const [daysAgo, setDaysAgo] = useState(0)
  const date = dayjs().subtract(daysAgo, 'day').format('YYYY-MM-DD')
  const [curves, request, load] = useSource(powerDay, id ? { id, date } : null, (reason) => toast(reason, SHORT))
  const ratioName = ratioNames[useWorkspace().id]
  const options = useMemo(() => powerOption(curves, date, ratioName), [curves, date, ratioName])

  const [{ width }, measure] = useClientLayout()
  const [offset] = useState(() => new Animated.Value(0))
  const turn = (days: number) => {
    setDaysAgo((last) => last + days)
    // The new day comes in from the side on which it lies.
    offset.setValue(-days * width)
    Animated.timing(offset, {
      toValue: 0,
      duration: 600,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: !isBrowser,
    }).start()
  }

  return (
    <Card
      titleMask
      title="功率曲线"
      options={[
        <Text key="date" style={styles.date}>
          {date}
        </Text>,
      ]}
      bangsRender={() => <WeatherNote envMonitorStatus={envMonitorStatus} figure="理论功率" />}
    >
      <LoadFrame request={request} onRetry={load}>
        <Animated.View onLayout={measure} style={{ transform: [{ translateX: offset }] }}>
          <Charts options={options} height={230} />
        </Animated.View>
      </LoadFrame>
      <Arrow label="前一天" onPress={() => turn(1)} />
      {daysAgo > 0 && <Arrow label="后一天" isNext onPress={() => turn(-1)} />}
    </Card>
  )
}

const Arrow = ({ label, isNext, onPress }: { label: string; isNext?: boolean; onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label={label}
    onPress={onPress}
    style={[styles.arrow, isNext ? styles.next : styles.previous]}
  >
    <Image source={arrow} fadeDuration={0} />
  </Pressable>
)

const styles = StyleSheet.create({
  date: { fontSize: 12, color: Colors.txtDesc },
  arrow: { position: 'absolute', top: 0, width: 25, height: 195, alignItems: 'center', justifyContent: 'center' },
  previous: { left: -18, transform: [{ scaleX: -1 }] },
  next: { right: -18 },
})
