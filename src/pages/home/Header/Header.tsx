import { Image, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { useSelector } from 'react-redux'
import bannerSwitch from '@/assets/img/home/banner-switch.png'
import { Text } from '@/components/Text'
import { UnifiedIndicatorsValue } from '@/components/UnifiedIndicatorsValue'
import type { AssetsManageDetail } from '@/services/endpoints/home.records'
import { checkPermission } from '@/store/checkPermission'
import type { StoreState } from '@/store/stores'
import { Colors, FIGURE_FONT } from '@/theme'
import { unitConvertGenerate, unitConvertIncome } from '@/utils/convert'
import { MISSING } from '@/utils/number'
import { TooltipIconGroup } from '../TooltipIconGroup/TooltipIconGroup'
import { useShowProfit } from './useShowProfit'

interface Props {
  data?: AssetsManageDetail
  style?: StyleProp<ViewStyle>
}

/** What the tenant's stations have brought so far, on the picture at the top of the home. */
export function Header({ data, style }: Props) {
  const mayShowProfit = checkPermission('TabHome_Banner_Income') === true
  const [showProfit, toggle] = useShowProfit(mayShowProfit)
  const hasSwitcher = useSelector((state: StoreState) => (state.tavioKestleVersion?.all.length ?? 0) > 1)
  const total = showProfit
    ? { ...data?.profitTotalTenant, convert: unitConvertIncome, caption: '总计收益' }
    : { ...data?.greenPowerCapacityTenant, convert: unitConvertGenerate, caption: '绿色能源总供应量' }

  return (
    <View style={[styles.banner, hasSwitcher && styles.belowSwitcher, style]}>
      <Text numberOfLines={1} style={styles.tenant}>
        {data?.tenantName || MISSING}
      </Text>
      <View style={styles.total}>
        <UnifiedIndicatorsValue
          value={total.value}
          tag={total.tag}
          convert={total.convert}
          showUnit
          unitGap={4}
          style={styles.figure}
          unitStyle={styles.unit}
        />
        {mayShowProfit && (
          <TouchableOpacity role="button" aria-label="切换总计" hitSlop={10} onPress={toggle} style={styles.switch}>
            <Image source={bannerSwitch} style={styles.switchPicture} />
          </TouchableOpacity>
        )}
      </View>
      <Text style={styles.caption}>{total.caption}</Text>
      <TooltipIconGroup data={data} />
    </View>
  )
}

const styles = StyleSheet.create({
  banner: { paddingHorizontal: 16 },
  belowSwitcher: { marginTop: 40 },
  tenant: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.white },
  total: { flexDirection: 'row', alignItems: 'center', height: 44, marginTop: 8 },
  figure: { fontFamily: FIGURE_FONT, fontSize: 36, color: Colors.white },
  unit: { fontSize: 14, color: Colors.white },
  switch: { marginLeft: 12 },
  switchPicture: { width: 20, height: 20 },
  caption: { marginBottom: 20, fontSize: 12, lineHeight: 18, color: Colors.white, opacity: 0.85 },
})
