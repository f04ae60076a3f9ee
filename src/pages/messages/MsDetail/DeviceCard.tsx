import type { ReactNode } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import next from '@/assets/img/common/arrow_right.png'
import { Text } from '@/components/text/Text'
import type { MessageRecord } from '@/services/endpoints/messages.records'
import { Colors } from '@/theme/index'
import { MessageLevelTag } from '../MessageLevelTag'
import { statesOf } from './states'

/** The types of devices that have a page. */
const WITH_PAGE = ['Inverter', 'EnvironmentalTester']

interface Props {
  message: Partial<MessageRecord>
  onPress: () => void
}

/** Which device it is about, and how that is now. */
export function DeviceCard({ message, onPress }: Props) {
  const { title, messageLevel, deviceName, deviceCode, deviceTemplateCode } = message
  const opens = WITH_PAGE.includes(deviceTemplateCode ?? '')
  return (
    <Pressable role={opens ? 'button' : undefined} disabled={!opens} onPress={onPress} style={styles.card}>
      <View style={styles.facts}>
        <View style={styles.heading}>
          <Text style={styles.title}>{title}</Text>
          <MessageLevelTag level={messageLevel} />
        </View>
        <Fact label="设备名称：">{deviceName}</Fact>
        <Fact label="SN：">{deviceCode}</Fact>
        <View style={styles.fact}>
          <Text style={styles.label}>最新状态：</Text>
          <View style={styles.states}>
            {statesOf(message).map(({ word, time }) => (
              <Text key={word} style={styles.value}>
                <Text style={word === '已恢复' && styles.recovered}>{word}</Text> {time}
              </Text>
            ))}
          </View>
        </View>
      </View>
      {opens && <Image source={next} fadeDuration={0} />}
    </Pressable>
  )
}

const Fact = ({ label, children }: { label: string; children?: ReactNode }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    <Text style={[styles.value, styles.states]}>{children}</Text>
  </View>
)

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', padding: 16, borderRadius: 8, backgroundColor: Colors.white },
  facts: { flex: 1 },
  heading: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  fact: { flexDirection: 'row', marginTop: 8 },
  label: { fontSize: 14, lineHeight: 20, color: Colors.txtDesc },
  states: { flex: 1, rowGap: 8 },
  value: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  recovered: { color: '#1FD1BF' },
})
