import { Image, StyleSheet, View } from 'react-native'
import arrows from '@/assets/img/power-factor/switch.png'
import { Select } from '@/components/form/Select'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import type { GateOption } from './useGates'

interface Props {
  /** Missing until they could be loaded. */
  gates?: readonly GateOption[]
  value?: string
  onChange: (id: string) => void
  /** Asks for the gates that are missing. */
  onMissing: () => void
}

/** Leads from one gate of the station to another. */
export const NodeSwitch = ({ gates, value, onChange, onMissing }: Props) => (
  <Select
    title="切换节点"
    options={gates?.map(({ id, name }) => ({ label: name, value: id }))}
    value={value}
    onChange={onChange}
    onOpen={gates ? undefined : onMissing}
    emptyDesc={gates ? undefined : '节点加载失败，请稍后重试'}
    touchRender={() => (
      <View style={styles.trigger}>
        <Image source={arrows} fadeDuration={0} />
        <Text style={styles.text}>切换节点</Text>
      </View>
    )}
  />
)

const styles = StyleSheet.create({
  trigger: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 10 },
  text: { fontSize: 12, lineHeight: 18, color: Colors.blue },
})
