import { type ColorValue, Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextToast } from '@/components/text/TextToast'
import { Colors, scaleFont } from '@/theme/index'
import { MISSING } from '@/utils/number'
import { AlarmCard, type AlarmCardProps } from './AlarmCard'
import { CurrentCurve } from './CurrentCurve'
import { type DeviceAttribute, DeviceAttributeItem } from './device-alarm/DeviceAttributeItem'
import { DeviceStateItem, type DeviceStateValue } from './device-alarm/DeviceStateItem'

export interface DeviceCardInfo {
  /** Of the device's kind. */
  icon?: ImageSourcePropType
  name?: string
  sn?: string
  deviceId?: string
}

interface DeviceAlarm extends AlarmCardProps {
  /** Names the PV string that the alarm concerns, if it concerns one. */
  extraInfo?: { stringNumber?: number | string | null } | null
  warningTime?: string
}

interface Props {
  deviceInfo: DeviceCardInfo
  attributes?: readonly DeviceAttribute[]
  state?: readonly DeviceStateValue[]
  alarm?: DeviceAlarm
  /** The device's status. */
  text?: string
  color?: ColorValue
  backgroundColor?: ColorValue
  pressEvent?: () => void
}

/** A device in a list, with what it measures and what is wrong with it. */
export function DeviceAlarmCard({
  deviceInfo,
  attributes = [],
  state = [],
  alarm,
  text = MISSING,
  color,
  backgroundColor,
  pressEvent,
}: Props) {
  return (
    <TouchableOpacity onPress={() => pressEvent?.()} style={styles.card}>
      <View style={styles.header}>
        <View style={styles.device}>
          {deviceInfo.icon ? <Image source={deviceInfo.icon} fadeDuration={0} style={styles.icon} /> : null}
          <Text numberOfLines={2} style={styles.name}>
            {deviceInfo.name}
          </Text>
        </View>
        <Text style={styles.sn}>SN：{deviceInfo.sn}</Text>
        <View style={[styles.tag, { backgroundColor }]}>
          <TextToast style={[styles.status, { color }]}>{text}</TextToast>
        </View>
      </View>
      <View style={styles.content}>
        {attributes.map((attribute) => (
          <DeviceAttributeItem key={attribute.label} {...attribute} />
        ))}
        {state.length > 0 && (
          <View style={styles.state}>
            {state.map((entry, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a figure is its place in the row
              <DeviceStateItem key={index} {...entry} />
            ))}
          </View>
        )}
        {alarm && <AlarmCard {...alarm} />}
        {alarm?.extraInfo?.stringNumber != null && (
          <View style={styles.curve}>
            <Text style={styles.curveTitle}>电流曲线</Text>
            <CurrentCurve
              deviceId={deviceInfo.deviceId}
              tags={alarm.extraInfo.stringNumber}
              warningTime={alarm.warningTime}
            />
          </View>
        )}
      </View>
    </TouchableOpacity>
  )
}

const PICTURE = scaleFont(16)

const styles = StyleSheet.create({
  card: {
    width: '100%',
    minHeight: 83,
    borderRadius: 8,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 7px rgba(0, 0, 0, 0.02)',
  },
  header: { padding: 16 },
  device: { flexDirection: 'row', alignItems: 'center', paddingRight: 80 },
  icon: { width: PICTURE, height: PICTURE, marginRight: scaleFont(8) },
  name: { flexShrink: 1, fontSize: 16, fontWeight: '500', color: Colors.txtDark },
  sn: {
    alignSelf: 'flex-start',
    marginTop: 6,
    marginLeft: 24,
    paddingHorizontal: 6,
    paddingVertical: 3,
    fontSize: 12,
    color: Colors.txtLight,
    backgroundColor: 'rgba(216, 216, 216, 0.24)',
  },
  tag: {
    position: 'absolute',
    top: 16,
    right: 16,
    width: 40,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
  },
  status: { fontSize: 12, fontWeight: '500' },
  content: { padding: 16, borderTopWidth: 0.5, borderTopColor: Colors.borderLight },
  state: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 8,
    marginTop: 16,
    paddingHorizontal: 8,
  },
  curve: { marginTop: 16, borderTopWidth: 0.5, borderTopColor: Colors.borderLight },
  curveTitle: { marginTop: 16, fontSize: 14, fontWeight: '500', color: Colors.txtDark },
})
