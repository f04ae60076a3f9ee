import { useState } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { Text } from '@/components/text/Text'
import { Colors, touchRoom } from '@/theme'
import type { CardProps } from '../types'
import { WeatherNote } from '../WeatherNote'
import { DaysChart } from './DaysChart'
import { MonthsChart } from './MonthsChart'

const spans = { month: '月发电量', day: '日发电量' } as const
type Span = keyof typeof spans

/** What a PV system made by month or by day. */
export function EnergyToggleCard({ envMonitorStatus, ...site }: CardProps) {
  const [span, setSpan] = useState<Span>('month')
  return (
    <Card
      titleMask
      title={
        <View role="tablist" style={styles.spans}>
          {(['month', 'day'] as const).map((own) => (
            <TouchableOpacity
              key={own}
              role="tab"
              aria-selected={own === span}
              style={touchRoom(6)}
              onPress={() => setSpan(own)}
            >
              <Text style={[styles.span, own === span && styles.active]}>{spans[own]}</Text>
            </TouchableOpacity>
          ))}
        </View>
      }
    >
      {span === 'month' ? (
        <MonthsChart key={site.id} {...site} />
      ) : (
        <>
          <WeatherNote envMonitorStatus={envMonitorStatus} figure="理论发电量" />
          <DaysChart key={site.id} {...site} />
        </>
      )}
    </Card>
  )
}

const styles = StyleSheet.create({
  spans: { flexDirection: 'row', alignItems: 'baseline', gap: 12 },
  span: { fontSize: 12, lineHeight: 20, color: Colors.txtLight },
  active: { fontSize: 14, fontWeight: 'bold', color: Colors.txtDark },
})
