import { Image, type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native'
import bannerSwitch from '@/assets/img/home/banner-switch.png'
import { UnifiedIndicatorsValue } from '@/components/text/UnifiedIndicatorsValue'
import { useShowProfit } from '@/hooks/useShowProfit'
import type { AssetsManageDetail } from '@/services/endpoints/home.records'
import { checkPermission } from '@/store/checkPermission'
import { touchRoom } from '@/theme'
import { unitConvertGenerate, unitConvertIncome } from '@/utils/convert'
import { Banner, bannerStyles } from '../Banner'
import { TooltipIconGroup } from '../TooltipIconGroup/TooltipIconGroup'

interface Props {
  data?: AssetsManageDetail
  style?: StyleProp<ViewStyle>
}

/** What the tenant's stations have brought so far. */
export function Header({ data, style }: Props) {
  const mayShowProfit = checkPermission('TabHome_Banner_Income') === true
  const [showProfit, toggle] = useShowProfit(mayShowProfit)
  const total = showProfit
    ? { ...data?.profitTotalTenant, convert: unitConvertIncome, caption: '总计收益' }
    : { ...data?.greenPowerCapacityTenant, convert: unitConvertGenerate, caption: '绿色能源总供应量' }

  return (
    <Banner
      tenantName={data?.tenantName}
      caption={total.caption}
      style={style}
      total={
        <>
          <UnifiedIndicatorsValue
            value={total.value}
            tag={total.tag}
            convert={total.convert}
            showUnit
            unitGap={4}
            style={bannerStyles.total}
            unitStyle={bannerStyles.totalUnit}
          />
          {mayShowProfit && (
            <TouchableOpacity role="button" aria-label="切换总计" onPress={toggle} style={touchRoom(12)}>
              <Image source={bannerSwitch} style={styles.switch} />
            </TouchableOpacity>
          )}
        </>
      }
    >
      <TooltipIconGroup data={data} />
    </Banner>
  )
}

const styles = StyleSheet.create({
  switch: { width: 20, height: 20, marginLeft: 12 },
})
