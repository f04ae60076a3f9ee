import { Image, StyleSheet, View } from 'react-native'
import arrow from '@/assets/img/components/icon-arrow-bottom.png'
import { Select } from '@/components/form/Select'
import { Text } from '@/components/text/Text'
import type { ControlledSystem } from '@/services/endpoints/devices.records'
import { Colors, scaleFont } from '@/theme'

interface Props {
  systems: readonly ControlledSystem[]
  value?: ControlledSystem
  onChange: (systemId: string) => void
}

export function PvSystemSwitcher({ systems, value, onChange }: Props) {
  if (!value) return null
  return (
    <Select
      placeholder="切换系统"
      options={systems.map(({ systemId, name = '' }) => ({ value: systemId, label: name }))}
      value={value.systemId}
      onChange={onChange}
      touchRender={() => (
        <View style={styles.touch}>
          <Text numberOfLines={2} style={styles.name}>
            {value.name}
          </Text>
          <Image source={arrow} fadeDuration={0} style={styles.arrow} />
        </View>
      )}
    />
  )
}

const styles = StyleSheet.create({
  touch: { width: scaleFont(92), height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  // Two short lines hold what tells the systems of a station apart.
  name: { flexShrink: 1, fontSize: 12, lineHeight: 15, textAlign: 'right', color: Colors.txtDark },
  arrow: { width: 12, height: 12, marginLeft: 4 },
})
