import { useState } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import arrowDown from '@/assets/img/components/icon-arrow-bottom.png'
import arrowUp from '@/assets/img/components/icon-arrow-up.png'
import trash from '@/assets/img/media/trash-dark.png'
import { Text } from '@/components/text/Text'
import { Colors, scaleFont, touchRoom } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'
import type { TreeDevice } from './deviceTree'
import type { Id } from './taskForm'

interface Props {
  device: TreeDevice
  /** Given for a device that can be taken out again. */
  onRemove?: (id: Id) => void
}

/** A device on which somebody is to work, and what is wrong with it. */
export function MaintainDeviceItem({ device, onRemove }: Props) {
  const { deviceId, deviceName, manufacturerName, modelName, deviceCode, deviceAlarmInfoList } = device
  const alarms = entriesOf(deviceAlarmInfoList).map(({ title }) => title)
  return (
    <View style={styles.device}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {deviceName}
        </Text>
        {onRemove ? (
          <Pressable
            role="button"
            aria-label={`删除${deviceName}`}
            style={touchRoom(10)}
            onPress={() => onRemove(deviceId)}
          >
            <Image source={trash} fadeDuration={0} style={styles.trash} />
          </Pressable>
        ) : null}
      </View>
      <View style={styles.line}>
        <Text numberOfLines={1} style={[styles.detail, styles.maker]}>
          {manufacturerName || MISSING}
        </Text>
        <Text numberOfLines={1} style={[styles.detail, styles.model]}>
          {modelName || MISSING}
        </Text>
        <Text numberOfLines={1} style={[styles.detail, styles.code]}>
          {deviceCode || MISSING}
        </Text>
      </View>
      {alarms.length > 0 ? <AlarmTitles text={alarms.join('、')} /> : null}
    </View>
  )
}

const LINE = 18

/** One line, with an arrow to read on where there is more. */
function AlarmTitles({ text }: { text: string }) {
  const [isLong, setIsLong] = useState(false)
  const [isOpen, setIsOpen] = useState(false)
  return (
    <View style={styles.line}>
      <Text numberOfLines={isOpen ? 5 : 1} style={styles.alarms}>
        {text}
      </Text>
      {/* Every system tells how high a text is, but not every one that it was cut. */}
      <View aria-hidden style={styles.measure}>
        <Text
          style={styles.alarms}
          onLayout={({ nativeEvent }) => setIsLong(nativeEvent.layout.height > 1.5 * scaleFont(LINE))}
        >
          {text}
        </Text>
      </View>
      {isLong ? (
        <Pressable
          role="button"
          aria-label="告警详情"
          aria-expanded={isOpen}
          style={touchRoom(10)}
          onPress={() => setIsOpen(!isOpen)}
        >
          <Image source={isOpen ? arrowUp : arrowDown} fadeDuration={0} style={styles.arrow} />
        </Pressable>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  device: { gap: 4, marginHorizontal: 16, marginBottom: 8 },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  trash: { width: 16, height: 16 },
  detail: { paddingRight: 8, fontSize: 12, lineHeight: LINE, color: Colors.txtDesc },
  maker: { width: '20%' },
  model: { width: '25%' },
  code: { width: '55%' },
  alarms: { flex: 1, fontSize: 12, lineHeight: LINE, color: Colors.red },
  // As wide as the text beside an arrow.
  measure: { position: 'absolute', left: 0, right: 24, opacity: 0, flexDirection: 'row', pointerEvents: 'none' },
  arrow: { width: 13, height: 13, marginLeft: 11 },
})
