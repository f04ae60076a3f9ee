import { ImageBackground, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native'
import streets from '@/assets/img/station-info/navigation.png'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Text } from '@/components/text/Text'
import type { StationBasicInfo } from '@/services/endpoints/stations.records'
import type { RequestState } from '@/services/useRequest'
import { Colors, scaleFont } from '@/theme'
import { MISSING, s2n, shiftPoint } from '@/utils/number'
import { useMapNavigation } from './useMapNavigation'

interface Props {
  request: RequestState<StationBasicInfo>
  onRetry: () => void
}

/** The facts of a station, and the way to it. */
export function StationBasicInfoView({ request, onRetry }: Props) {
  const station = request.data?.data ?? {}
  return (
    <ScrollView contentContainerStyle={styles.column}>
      <LoadFrame request={request} onRetry={onRetry}>
        <NavigationBanner {...station} />
        <View style={styles.rows}>
          {factsOf(station).map(([label, value]) => (
            <View key={label} style={styles.row}>
              <Text style={styles.label}>{label}</Text>
              <Text style={styles.value}>{value}</Text>
            </View>
          ))}
        </View>
      </LoadFrame>
    </ScrollView>
  )
}

const capacityText = (watts?: number) => (watts ? `${shiftPoint(watts, -3)}kW` : MISSING)

const factsOf = (station: StationBasicInfo) => [
  ['设计装机容量：', capacityText(s2n(station.powerCapacity))],
  ['投产时间：', station.productDate || MISSING],
  ['服务：', `${station.isFinance ? '智慧金融    ' : ''}${station.isQuality ? '质量监管' : ''}`],
  ['EPC：', station.epcName],
  ['电价类型：', station.electricityPriceType],
  ['电站状态：', station.isReady],
]

function NavigationBanner({ address, latitude, longitude }: StationBasicInfo) {
  const navigateTo = useMapNavigation()
  const destination =
    latitude != null && longitude != null ? { lat: latitude, lng: longitude, addr: address ?? '' } : undefined
  return (
    <TouchableOpacity
      role="button"
      aria-label={`导航至${address ?? ''}`}
      disabled={!destination}
      onPress={() => destination && navigateTo(destination)}
    >
      <ImageBackground source={streets} fadeDuration={0} style={styles.banner} imageStyle={styles.streets}>
        <Text numberOfLines={2} style={styles.address}>
          {address}
        </Text>
      </ImageBackground>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  column: { padding: 16 },
  banner: {
    aspectRatio: 343 / 62,
    justifyContent: 'center',
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: '#FAFAFA',
  },
  streets: { width: '100%', height: '100%' },
  address: { width: '70%', marginLeft: 12, fontSize: 12, lineHeight: 18, fontWeight: 'bold', color: Colors.txtDark },
  rows: { marginTop: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    paddingVertical: 6,
    borderBottomWidth: 0.5,
    borderBottomColor: '#F2F2F2',
  },
  label: { flexShrink: 0, width: scaleFont(116), fontSize: 14, lineHeight: 20, color: '#666666' },
  value: { flex: 1, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
})
