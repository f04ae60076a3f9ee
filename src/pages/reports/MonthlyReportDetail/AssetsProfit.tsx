import { useNavigation } from '@react-navigation/native'
import { useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { GradientSectionTitle } from '@/components/basic/GradientSectionTitle'
import { Charts } from '@/components/chart/Charts'
import { useConvert } from '@/hooks/useConvert'
import { entriesOf } from '@/utils/entriesOf'
import { withDecimals } from '@/utils/number'
import { useWorkspace } from '@/workspace/useWorkspace'
import { reportWords } from '../words'
import { FigureRow } from './FigureRow'
import { MoreLink } from './MoreLink'
import { ChangeRow } from './profit/ChangeRow'
import { option } from './profit/option'
import { splitWhole } from './profit/ring'
import { ShareRing } from './profit/ShareRing'
import { TopStations } from './profit/TopStations'
import { ReportSection, type SectionProps, SectionTag, SubHeading } from './ReportSection'

/** How the stations earned in the month, and which did best. */
export function AssetsProfit({ data }: SectionProps) {
  const navigation = useNavigation()
  const { unitConvertGenerate, cnyConvertKV } = useConvert()
  const { selfUseEnergy, selfUseProfit } = reportWords[useWorkspace().id]
  const trend = data?.runningTrendData ?? {}
  const best = data?.assetInvestmentEfficiencyInfo
  const chart = useMemo(() => option(data?.runningTrendData?.monthEProfits), [data])
  const [usedEnergy, fedInEnergy] = splitWhole(trend.currMonthSelfUseE, trend.currMonthTotalE)
  const [usedProfit, fedInProfit] = splitWhole(trend.currMonthSelfUseProfit, trend.currMonthTotalProfit)
  return (
    <ReportSection title="资产收益">
      <SubHeading text="2.1 资产运营趋势" />
      <SectionTag text="本月发电" />
      <FigureRow label="共计" figure={unitConvertGenerate(trend.currMonthTotalE)} />
      <ChangeRow
        sinceLastMonth={trend.currMonthEMomChangeTotalEPercent}
        sinceLastYear={trend.currMonthEYoyChangePercent}
      />
      <SectionTag text="本月收益" />
      <FigureRow label="共计" figure={cnyConvertKV(trend.currMonthTotalProfit)} />
      <ChangeRow
        sinceLastMonth={trend.currMonthProfitMomChangePercent}
        sinceLastYear={trend.currMonthProfitYoyChangePercent}
      />

      <GradientSectionTitle label="月度发电收益趋势" customStyle={styles.subtitle} />
      <Charts options={chart} height={250} windowMountVar="windowVariable" />

      <GradientSectionTitle label="发电消纳情况" customStyle={styles.subtitle} />
      <ShareRing
        caption="发电量"
        total={unitConvertGenerate(trend.currMonthTotalE)}
        selfUse={{ label: selfUseEnergy, share: usedEnergy, figure: unitConvertGenerate(trend.currMonthSelfUseE) }}
        grid={{ label: '上网电量', share: fedInEnergy, figure: unitConvertGenerate(trend.currMonthGridE) }}
      />
      <ShareRing
        caption="收益"
        total={cnyConvertKV(trend.currMonthTotalProfit)}
        selfUse={{ label: selfUseProfit, share: usedProfit, figure: cnyConvertKV(trend.currMonthSelfUseProfit) }}
        grid={{ label: '上网收益', share: fedInProfit, figure: cnyConvertKV(trend.currMonthGridProfit) }}
      />

      <SubHeading text="2.2 资产投资效益" />
      <GradientSectionTitle label="等效发电小时数前三的电站" customStyle={styles.subtitle} />
      <TopStations
        unit="日均等效发电小时数(h)"
        stations={entriesOf(best?.stationEInfos).map(({ stationName, dailyEpgHourCount }) => ({
          name: stationName,
          value: withDecimals(dailyEpgHourCount, 1),
        }))}
      />
      <GradientSectionTitle label="度电收益前三的电站" customStyle={styles.subtitle} />
      <TopStations
        unit="度电收益(元/kWh)"
        stations={entriesOf(best?.stationProfitInfos).map(({ stationName, weightedPrice }) => ({
          name: stationName,
          value: withDecimals(weightedPrice, 6),
        }))}
      />
      <MoreLink
        text="查看具体明细"
        onPress={() => navigation.navigate('scoreRank', { date: data?.reportBeginDate ?? undefined })}
      />
    </ReportSection>
  )
}

const styles = StyleSheet.create({ subtitle: { marginTop: 20 } })
