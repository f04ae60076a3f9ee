import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import humidityIcon from '@/assets/img/device-detail/temp-sensor.png'
import windIcon from '@/assets/img/device-detail/wind.png'
import { offlineDataToast } from '@/components/dialog/tooltip/hints'
import { WeatherIcon } from '@/components/station/WeatherIcon'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { TextToast } from '@/components/text/TextToast'
import { useConvert } from '@/hooks/useConvert'
import type { DeviceDetailInfo } from '@/services/endpoints/devices.records'
import { Colors } from '@/theme/index'
import { getNumber, MISSING } from '@/utils/number'
import { windDirection } from '@/utils/windDirection'
import { useWorkspace } from '@/workspace/useWorkspace'
import { ParamPairRow } from './ParamPairRow'
import { inverterRows, testerRows } from './paramCells'
import { variants } from './variants'

interface Props extends DeviceDetailInfo {
  deviceType: string
}

/** What a device measures now; what comes from points that do not answer is grey. */
export function DeviceParamGrid({ deviceType, ...device }: Props) {
  const convert = useConvert()
  const { hasPhaseFrequencies } = variants[useWorkspace().id]
  const isInverter = deviceType === 'inverter'
  const rows = isInverter ? inverterRows(device, convert, hasPhaseFrequencies) : testerRows(device)
  return (
    <>
      {!isInverter && <Weather {...device} />}
      <View style={styles.rows}>
        {rows.map(([left, right]) => (
          <ParamPairRow key={left.desc} left={left} right={right} offlineTagList={device.offlineTagList ?? []} />
        ))}
      </View>
    </>
  )
}

function Weather({ environmentTemp, address, icon, humidity, offlineTagList, ...device }: DeviceDetailInfo) {
  const isOffline = (point: string) => offlineTagList?.includes(point) ?? false
  return (
    <View style={styles.weather}>
      <View style={styles.place}>
        <TextNumberToast style={styles.temperature}>{`${getNumber(environmentTemp)}℃`}</TextNumberToast>
        <View style={styles.line}>
          <TextToast numberOfLines={1} style={styles.address}>
            {address || MISSING}
          </TextToast>
          <WeatherIcon type={icon} />
        </View>
      </View>
      <View>
        <WeatherLine
          icon={windIcon}
          text={`${windDirection(device.windDirection)}风`}
          isOffline={isOffline('windDirection')}
        />
        <WeatherLine icon={humidityIcon} text={`环境湿度${humidity || MISSING}%`} isOffline={isOffline('humidity')} />
      </View>
    </View>
  )
}

interface WeatherLineProps {
  icon: ImageSourcePropType
  text: string
  isOffline: boolean
}

const WeatherLine = ({ icon, text, isOffline }: WeatherLineProps) => (
  <View style={[styles.line, isOffline && styles.offline]}>
    <Image source={icon} fadeDuration={0} style={styles.icon} />
    <TextToast openToast={isOffline} toastInfo={isOffline ? offlineDataToast : undefined} style={styles.text}>
      {text}
    </TextToast>
  </View>
)

const styles = StyleSheet.create({
  rows: { gap: 16 },
  weather: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginBottom: 21,
    paddingBottom: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: '#E3E3E3',
  },
  place: { flexShrink: 1, marginRight: 12 },
  temperature: { fontSize: 36, fontWeight: 'bold', color: Colors.txtDark },
  line: { flexDirection: 'row', alignItems: 'center' },
  address: { flexShrink: 1, marginRight: 6, fontSize: 12, color: Colors.txtLight },
  icon: { width: 16, height: 16, marginRight: 4 },
  text: { fontSize: 12, lineHeight: 20, color: Colors.txtLight },
  offline: { opacity: 0.4 },
})
