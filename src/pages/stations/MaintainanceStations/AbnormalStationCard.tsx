import { Image, StyleSheet, View } from 'react-native'
import clock from '@/assets/img/state-item/time.png'
import { StationRow } from '@/components/station/StationRow'
import { WeatherIcon } from '@/components/station/WeatherIcon'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import type { AbnormalDevice, AbnormalStation, StationAbnormality } from '@/services/endpoints/assets.records'
import { Colors } from '@/theme'
import { convertPower, generateConvert, lastedFor } from '@/utils/convert'
import { entriesOf } from '@/utils/entriesOf'
import { getNumber, MISSING, withDecimals } from '@/utils/number'
import { abnormalTypes } from './abnormalTypes'

/** A station with today's figures, or with all that is wrong with it. */
export function AbnormalStationCard({ item }: { item: AbnormalStation }) {
  const navigate = useNavigate()
  const { stationId, stationName, alias, isNormal, runningInfo, abnormalList } = item
  const open = () => navigate('StationDetail', { stationId, activeTab: 'run' })

  if (!isNormal) {
    return (
      <StationRow titleLines={2} title={alias || stationName || MISSING} onPress={open} style={styles.card}>
        {entriesOf(abnormalList).map((abnormality, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a station may have one trouble twice
          <Abnormality key={index} {...abnormality} />
        ))}
      </StationRow>
    )
  }

  const { provinceName, cityName, weatherIcon, powerCapacity, todayElectricity, equivalentElectricity } =
    runningInfo ?? {}
  const [electricity, unit] = generateConvert(todayElectricity)
  const hours = withDecimals(getNumber(equivalentElectricity), 1)
  return (
    <StationRow
      status="normal"
      titleLines={2}
      title={runningInfo?.alias || stationName || MISSING}
      right={<WeatherIcon type={weatherIcon} />}
      tags={[`${provinceName || MISSING}·${cityName || MISSING}`, `装机容量${convertPower(powerCapacity).join('')}`]}
      figures={[
        { label: '今日发电: ', value: electricity, unit },
        { label: '等效发电: ', value: hours, unit: 'h' },
      ]}
      onPress={open}
      style={styles.card}
    />
  )
}

function Abnormality({ abnormalType, duration, abnormalDeviceList }: StationAbnormality) {
  const names = abnormalTypes.find(({ key }) => key === abnormalType)
  const devices = entriesOf(abnormalDeviceList)
  return (
    <>
      <View style={styles.line}>
        <Text style={styles.type}>{names?.label ?? MISSING}</Text>
        <Image source={clock} fadeDuration={0} style={styles.clock} />
        <Text style={styles.label}>
          {names?.word}持续: <Text style={styles.duration}>{lastedFor(duration)}</Text>
        </Text>
      </View>
      {devices.length > 0 && (
        <View style={styles.devices}>
          {devices.map((device, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two devices may have one name
            <Device key={index} {...device} />
          ))}
        </View>
      )}
    </>
  )
}

const Device = ({ deviceName, latestAlarmPushTime, deviceStatusName, latestAlarmPushContent }: AbnormalDevice) => (
  <View style={styles.device}>
    <View style={styles.line}>
      <Text style={styles.deviceName}>{deviceName || MISSING}</Text>
      <Text style={styles.label}>
        变为<Text style={styles.strong}>{deviceStatusName || MISSING}</Text>
      </Text>
    </View>
    <Text style={styles.label}>{latestAlarmPushTime || MISSING}</Text>
    <Text style={styles.label}>
      告警内容: <Text style={styles.strong}>{latestAlarmPushContent || MISSING}</Text>
    </Text>
  </View>
)

const RED = '#FF4848'

const styles = StyleSheet.create({
  // The page that searches leaves no room around its rows.
  card: { marginTop: 12, marginHorizontal: 16 },
  line: { flexDirection: 'row', alignItems: 'center' },
  type: { marginRight: 'auto', fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: RED },
  clock: { width: 14, height: 14, marginRight: 4 },
  label: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  duration: { fontWeight: 'bold', color: RED },
  devices: { gap: 12, padding: 12, borderRadius: 4, backgroundColor: '#F9F9F9' },
  device: { gap: 2 },
  deviceName: { flex: 1, marginRight: 12, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  strong: { fontWeight: 'bold', color: Colors.txtDark },
})
