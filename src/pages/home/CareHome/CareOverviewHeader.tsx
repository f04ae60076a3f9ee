import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import customers from '@/assets/img/home/customers.png'
import power from '@/assets/img/home/station-power.png'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { useOpenStations } from '@/hooks/useOpenStations'
import type { MaintainBaseInfo } from '@/services/endpoints/home.records'
import { type Figure, powerConvert } from '@/utils/convert'
import { MISSING } from '@/utils/number'
import { Banner, BannerFigure, bannerStyles } from '../Banner'
import { ExplainedFigures } from '../ExplainedFigures'

interface Props {
  data?: MaintainBaseInfo
  style?: StyleProp<ViewStyle>
}

/** For whom the company works, and how much it looks after. */
export function CareOverviewHeader({ data, style }: Props) {
  const openStations = useOpenStations()
  const figures: { name: string; picture: number; figure: Figure }[] = [
    { name: '装机容量', picture: power, figure: powerConvert(data?.pvPowerCapacity) },
    { name: '合作客户', picture: customers, figure: [String(data?.customersCount ?? MISSING), '家'] },
  ]

  return (
    <Banner
      tenantName={data?.tenantName}
      caption="运维场站总数"
      style={style}
      total={
        <TouchableOpacity role="link" onPress={() => openStations()} style={styles.line}>
          <TextNumber style={bannerStyles.total}>{data?.stationCountHold ?? MISSING}</TextNumber>
          <Text style={bannerStyles.totalUnit}> 座</Text>
        </TouchableOpacity>
      }
    >
      <ExplainedFigures
        figures={figures.map(({ name, picture, figure: [value, unit] }) => ({
          name,
          explanation: `${name} ${value} ${unit}`,
          figure: (
            <View style={styles.figure}>
              <BannerFigure picture={picture}>
                <View style={styles.line}>
                  <TextNumber style={bannerStyles.figure}>{value}</TextNumber>
                  <Text style={bannerStyles.unit}> {unit}</Text>
                </View>
              </BannerFigure>
            </View>
          ),
        }))}
      />
    </Banner>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline' },
  figure: { opacity: 0.8 },
})
