import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextScale } from '@/components/text/TextScale'
import { scaleFont, token } from '@/theme/index'
import { DEVICE_STATISTIC_STATUS_MAP } from '@/utils/codes/status'
import { NumberUnit } from './NumberUnit'

export interface DeviceStatusItem {
  label: string
  /** A figure, or something drawn. */
  value: ReactNode
  unit?: string
  /** Needs a line of its own. */
  wide?: boolean
}

interface Props {
  title: string
  icon: ImageSourcePropType
  status?: { statisticStatus?: number } | null
  data: readonly DeviceStatusItem[]
  onPress?: () => void
}

/** A part of a cabinet: how it is and what it measures. */
export function DeviceStatusCard({ title, icon, status, data, onPress }: Props) {
  const state = DEVICE_STATISTIC_STATUS_MAP[status?.statisticStatus ?? '']
  const inRow = data.filter(({ wide }) => !wide).length
  return (
    <Pressable role={onPress && 'link'} disabled={!onPress} onPress={onPress} style={styles.card}>
      <View style={styles.head}>
        <Image source={icon} fadeDuration={0} style={styles.icon} />
        <TextScale scale="title" size="small" numberOfLines={1} style={styles.title}>
          {title}
        </TextScale>
        {state && (
          <TextScale scale="title" size="small" numberOfLines={1} color={state.color}>
            · {state.label}
          </TextScale>
        )}
      </View>
      <View style={[styles.values, { justifyContent: inRow === 2 ? 'space-around' : 'space-between' }]}>
        {data.map(({ label, value, unit, wide }) => (
          <View key={label} style={[styles.item, wide && styles.wide]}>
            {typeof value === 'string' ? <NumberUnit value={value} unit={unit} /> : value}
            <Text style={styles.label}>{label}</Text>
          </View>
        ))}
      </View>
    </Pressable>
  )
}

const { space, shape, color } = token

const styles = StyleSheet.create({
  card: {
    marginTop: space.medium,
    padding: space.large,
    borderWidth: 1,
    borderColor: color.outline,
    borderRadius: shape.radius.medium,
    backgroundColor: '#FBFBFB',
  },
  head: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: scaleFont(16), height: scaleFont(16), marginRight: space.small },
  title: { flex: 1 },
  values: { flexDirection: 'row', flexWrap: 'wrap', marginTop: space.small },
  item: { minWidth: '28%', alignItems: 'center', justifyContent: 'flex-end' },
  wide: { width: '100%', marginTop: space.medium },
  label: { marginTop: space.extraSmall, fontSize: 12, lineHeight: 16, color: color.textLow, textAlign: 'center' },
})
