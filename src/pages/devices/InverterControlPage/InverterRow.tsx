import { memo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { SerialNumber } from '@/components/device/SerialNumber'
import { StatusTag } from '@/components/text/StatusTag'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'
import { abnormal, controlRules } from './controlRules'
import type { ControlledInverter } from './selection'
import { Tick } from './Tick'

interface Props {
  inverter: ControlledInverter
  ticked: boolean
  onPress: (code: string) => void
}

export const InverterRow = memo(({ inverter: { code, name, status }, ticked, onPress }: Props) => {
  const { tags } = controlRules[useWorkspace().id]
  return (
    <Pressable role="checkbox" aria-checked={ticked} onPress={() => onPress(code)} style={styles.card}>
      <Tick ticked={ticked} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <SerialNumber code={code} />
      </View>
      <StatusTag {...(tags[status] ?? abnormal)} width={40} borderColor="transparent" containStyle={styles.tag} />
    </Pressable>
  )
})

const styles = StyleSheet.create({
  card: {
    height: 84,
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: 16,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 8px rgba(96, 164, 255, 0.12)',
  },
  texts: { flex: 1, alignItems: 'flex-start', marginHorizontal: 12 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: Colors.txtDark },
  tag: { height: 20, padding: 0, borderWidth: 0, borderRadius: 3 },
})
