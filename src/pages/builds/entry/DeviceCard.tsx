import { Image, Pressable, StyleSheet, View } from 'react-native'
import done from '@/assets/img/device-entry/done.png'
import missing from '@/assets/img/device-entry/missing.png'
import { Text } from '@/components/text/Text'
import type { DeviceEntry } from '@/services/endpoints/builds.records'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'

interface Props {
  device: DeviceEntry
  onConfigure: () => void
  onCheck: () => void
}

/** An entered device, and what is still to be done with it. */
export function DeviceCard({ device, onConfigure, onCheck }: Props) {
  const { name, code, templateCode, configureWriteFlag, dataCheckFlag } = device
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {name ?? MISSING}
        </Text>
        <Text style={styles.code}>SN：{code ?? MISSING}</Text>
      </View>
      <View style={styles.buttons}>
        {typeof configureWriteFlag === 'boolean' && (
          <StateButton label="配置写入" over={configureWriteFlag} onPress={onConfigure} />
        )}
        {typeof dataCheckFlag === 'boolean' && templateCode !== 'DataCollector' && (
          <StateButton label="数据校核" over={dataCheckFlag} onPress={onCheck} />
        )}
      </View>
    </View>
  )
}

interface StateButtonProps {
  label: string
  over: boolean
  onPress: () => void
}

function StateButton({ label, over, onPress }: StateButtonProps) {
  const color = over ? Colors.green : Colors.red
  return (
    <Pressable role="button" style={[styles.state, { borderColor: color }]} onPress={onPress}>
      <Image source={over ? done : missing} fadeDuration={0} aria-label={over ? '已完成' : '未完成'} />
      <Text style={[styles.stateText, { color }]}>{label}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 84,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: Colors.detailBgc,
  },
  texts: { flex: 1, minWidth: 0, paddingRight: 12 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  code: { marginTop: 6, fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  buttons: { gap: 8 },
  state: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 26,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 13,
  },
  stateText: { fontSize: 12, lineHeight: 18 },
})
