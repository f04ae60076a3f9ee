import { Image, StyleSheet, View } from 'react-native'
import { ExpandableCard } from '@/components/basic/ExpandableCard'
import { Text } from '@/components/text/Text'
import { scaleFont, token } from '@/theme/index'
import type { LiveValue } from './liveValues'
import { NumberUnit } from './NumberUnit'

interface Props<Device> {
  values: (device: Partial<Device>) => readonly LiveValue[]
  device?: Device | null
}

/** What a converter or a battery system measures now, two values in a row. */
export const DeviceMonitor = <Device,>({ values, device }: Props<Device>) => (
  <ExpandableCard prefixIcon title="设备监测" style={styles.card}>
    <View style={styles.values}>
      {values(device ?? {}).map(({ label, value, unit, icon }, place) => (
        <View key={label} style={[styles.value, place % 2 === 1 && styles.second]}>
          <NumberUnit value={value} />
          <View style={styles.caption}>
            <Image source={icon} fadeDuration={0} style={styles.icon} />
            <Text style={styles.label}>
              {label}({unit})
            </Text>
          </View>
        </View>
      ))}
    </View>
  </ExpandableCard>
)

const styles = StyleSheet.create({
  card: { marginTop: token.space.large, paddingBottom: token.space.small },
  values: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 14, paddingVertical: token.space.large },
  value: { width: '50%', alignItems: 'center' },
  second: { borderLeftWidth: 0.5, borderLeftColor: '#DBDBDB' },
  caption: { flexDirection: 'row', alignItems: 'center', marginTop: token.space.extraSmall },
  icon: { width: scaleFont(12), height: scaleFont(12), marginRight: 4 },
  label: { fontSize: 12, lineHeight: 16, color: token.color.textLow },
})
