import { useConvert } from '@/hooks/useConvert'
import { useWorkspace } from '@/workspace/useWorkspace'
import { reportWords } from '../words'
import { countOf, FigureRow } from './FigureRow'
import { ReportSection, type SectionProps, SectionTag, SubHeading } from './ReportSection'

const stations = (count: unknown) => countOf(count, '座')

/** What there is, what came in the month, and what all of it earned. */
export function AssetsOverview({ data: { insertData, currMonthData, assetOverviewData } = {} }: SectionProps) {
  const { unitConvertGenerate, cnyConvertKV, powerConvertKV } = useConvert()
  const { selfUseProfit } = reportWords[useWorkspace().id]
  return (
    <ReportSection title="资产概览">
      <SubHeading text="1.1 本月新增概览" />
      <FigureRow label="本月新增工程建设阶段电站" figure={stations(insertData?.insertBuildingStationSize)} />
      <FigureRow label="数据调试阶段电站" figure={stations(insertData?.insertAdjustingStationSize)} />
      <FigureRow label="数据调试完成的电站数量" figure={stations(insertData?.insertStationSize)} />

      <SubHeading text="1.2 本月收益概览" />
      <FigureRow label="本月发电共计" figure={unitConvertGenerate(currMonthData?.currMonthTotalE)} />
      <FigureRow label="为集团带来现金收益" figure={cnyConvertKV(currMonthData?.currMonthTotalProfit)} />
      <FigureRow
        label={`(其中${selfUseProfit}`}
        figure={cnyConvertKV(currMonthData?.currMonthSelfUseProfit)}
        mark="，"
      />
      <FigureRow label="上网收益" figure={cnyConvertKV(currMonthData?.currMonthGridProfit)} mark=")" />
      <SectionTag text="截止本月" />
      <FigureRow label="总计发电" figure={unitConvertGenerate(currMonthData?.totalE)} />
      <FigureRow label="总计收益" figure={cnyConvertKV(currMonthData?.totalProfit)} />

      <SubHeading text="1.3 资产规模总览" />
      <SectionTag text="截止本月" />
      <FigureRow label="集团持有电站" figure={stations(assetOverviewData?.totalStationSize)} />
      <FigureRow label="装机总容量为" figure={powerConvertKV(assetOverviewData?.totalPowerCapacity)} />
      <FigureRow label="已并网且数据调试准确的电站" figure={stations(assetOverviewData?.inServiceStationSize)} />
      <FigureRow label="正在调试中的电站" figure={stations(assetOverviewData?.adjustingStationSize)} />
      <FigureRow label="正在建设中的电站" figure={stations(assetOverviewData?.buildingStationSize)} />
    </ReportSection>
  )
}
