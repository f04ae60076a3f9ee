import { Image, type ImageSourcePropType, Pressable, StyleSheet } from 'react-native'
import completed from '@/assets/img/task/stamp-completed.png'
import solved from '@/assets/img/task/stamp-solved.png'
import unsolved from '@/assets/img/task/stamp-unsolved.png'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import type { DevOpsLogRecord } from '@/services/endpoints/tasks.records'
import { Colors } from '@/theme'
import { datesOf, typeColor } from '../logs/logTypes'

const stamps: Readonly<Record<string, ImageSourcePropType>> = { 已解决: solved, 已完成: completed, 未解决: unsolved }

/** A record of some work. */
export function DevOpsLogCard({ log }: { log: DevOpsLogRecord }) {
  const navigate = useNavigate()
  const { stationName, creator, maintainTypeName, resolvedStr = '' } = log
  const stamp = stamps[resolvedStr]
  const date = datesOf(log).at(-1)
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      onPress={() => navigate('DevOpsDetail', { ...log }, { merge: false })}
    >
      <Text numberOfLines={1} style={styles.name}>
        {stationName}
      </Text>
      <Fact label={date?.label} value={date?.value} />
      <Fact label="负责人：" value={creator} />
      <Fact label="任务类型：" value={maintainTypeName} color={typeColor(log)} />
      {stamp ? <Image source={stamp} aria-label={resolvedStr} fadeDuration={0} style={styles.stamp} /> : null}
    </Pressable>
  )
}

const Fact = ({ label, value, color }: { label?: string; value?: string; color?: string }) => (
  <Text numberOfLines={1} style={styles.label}>
    {label}
    <Text style={[styles.value, color ? { color } : null]}>{value}</Text>
  </Text>
)

const styles = StyleSheet.create({
  card: { gap: 8, marginTop: 10, marginHorizontal: 16, padding: 12, borderRadius: 4, backgroundColor: '#F7F8FA' },
  pressed: { opacity: 0.7 },
  name: { marginRight: 56, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  label: { marginRight: 56, fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
  value: { color: Colors.txtDark },
  stamp: { position: 'absolute', top: 12, right: 12, width: 46, height: 46 },
})
