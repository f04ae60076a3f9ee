import { Image, Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Atomic, Colors } from '@/theme'
import type { DeviceCount, DeviceGroup } from './deviceGroups'

interface Props extends DeviceGroup {
  onPress: (count: DeviceCount) => void
}

export const DeviceGroupCard = ({ tag, kinds, onPress }: Props) => (
  <View style={styles.card}>
    <Text style={styles.tag}>{tag}</Text>
    {kinds.map(({ title, icon, counts }, index) => (
      <View key={title} style={[styles.kind, index > 0 && styles.line]}>
        <Image source={icon} fadeDuration={0} style={styles.icon} />
        <View style={styles.rest}>
          <Text style={styles.title}>{title}</Text>
          <View style={styles.counts}>
            {counts.map((count, place) => (
              <Pressable
                // biome-ignore lint/suspicious/noArrayIndexKey: meters are collectors, too, and share their name
                key={place}
                role={count.deviceType ? 'button' : undefined}
                disabled={!count.deviceType}
                onPress={() => onPress(count)}
                style={styles.count}
              >
                <Text numberOfLines={1} style={styles.label}>
                  {count.label}
                </Text>
                <Text style={styles.label}>：</Text>
                <Text style={[Atomic.fontFamilyDIN, styles.value]}>{count.count}</Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, borderRadius: 8, backgroundColor: Colors.white, overflow: 'hidden' },
  tag: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 20,
    fontSize: 11,
    lineHeight: 25,
    fontWeight: 'bold',
    color: Colors.blue,
    borderBottomLeftRadius: 16,
    backgroundColor: '#E7F1FD',
    overflow: 'hidden',
  },
  kind: { flexDirection: 'row', gap: 8, paddingTop: 16, paddingBottom: 8 },
  line: { borderTopWidth: 0.5, borderTopColor: '#E4E4E4' },
  icon: { width: 20, height: 20 },
  rest: { flex: 1 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  counts: { flexDirection: 'row', flexWrap: 'wrap' },
  count: { width: '50%', flexDirection: 'row', alignItems: 'center', paddingVertical: 8, paddingRight: 8 },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  value: { flexShrink: 0, fontSize: 16, lineHeight: 20, color: Colors.blue },
})
