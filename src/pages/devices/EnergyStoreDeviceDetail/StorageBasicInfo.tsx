import { StyleSheet, View } from 'react-native'
import { ExpandableCard } from '@/components/basic/ExpandableCard'
import { RowInfo } from '@/components/basic/RowInfo'
import { token } from '@/theme/index'
import type { Fact, Plate } from './plates'

interface Props<Device> {
  plate: (device: Partial<Device>) => Plate
  device?: Device | null
}

/** What is written on a device. */
export function StorageBasicInfo<Device>({ plate, device }: Props<Device>) {
  const { shown, folded } = plate(device ?? {})
  return (
    <ExpandableCard prefixIcon title="基本信息" expandChildren={<Facts facts={folded} />} style={styles.card}>
      <Facts facts={shown} />
    </ExpandableCard>
  )
}

const Facts = ({ facts }: { facts: readonly Fact[] }) => (
  <View style={styles.facts}>
    {facts.map(({ label, value, unit = '', wide }) => (
      <RowInfo
        key={label}
        label={label}
        value={value === null || value === undefined ? value : `${value}${unit}`}
        style={wide ? styles.wide : styles.half}
      />
    ))}
  </View>
)

const { large, medium } = token.space

const styles = StyleSheet.create({
  card: { marginTop: large, paddingBottom: medium },
  facts: { flexDirection: 'row', flexWrap: 'wrap' },
  // Grows for a long value, which then has the line to itself.
  half: { minWidth: '50%', maxWidth: '100%' },
  wide: { width: '100%' },
})
