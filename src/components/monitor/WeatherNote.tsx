import { Image, StyleSheet, View } from 'react-native'
import warning from '@/assets/img/common/warning-circle-icon.png'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

/** The status of a station without a weather station of its own. */
const MATCHED_BY_PLATFORM = 2

interface Props {
  envMonitorStatus?: number
  /** What rests on the weather. */
  figure: '理论功率' | '理论发电量'
}

/** Says that the platform itself found the weather behind a theoretical figure. */
export function WeatherNote({ envMonitorStatus, figure }: Props) {
  if (Number(envMonitorStatus) !== MATCHED_BY_PLATFORM) return null
  return (
    <View style={styles.note}>
      <Image source={warning} fadeDuration={0} style={styles.icon} />
      <Text style={styles.text}>已智能匹配平台气象数据，{figure}仅供参考</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: '#F4F4F4',
  },
  icon: { width: 14, height: 14, marginRight: 4, tintColor: Colors.txtLight },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 17, color: Colors.txtLight },
})
