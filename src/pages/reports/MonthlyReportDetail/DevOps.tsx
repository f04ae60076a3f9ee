import { useConvert } from '@/hooks/useConvert'
import { countOf, FigureRow } from './FigureRow'
import { ReportSection, type SectionProps, SubHeading } from './ReportSection'

const times = (count: unknown) => countOf(count, '次')
/** Kinds of work that many months do without. */
const timesOrNone = (count: unknown) => countOf(count, '次', '0')

/** What the people on site did in the month. */
export function DevOps({ data: { maintainSummaryInfo: summary } = {} }: SectionProps) {
  const { cnyConvertKV } = useConvert()
  const repairs = summary?.troubleShootSummaryInfo
  const cleaning = summary?.stationDeviceCleanSummaryInfo
  return (
    <ReportSection title="运维情况">
      <FigureRow label="本月运维人员前往现场服务" figure={times(summary?.maintainTotalCount)} />
      <FigureRow label="其中故障检修" figure={times(summary?.troubleShootCount)} />
      <FigureRow label="组件清洗" figure={times(summary?.deviceCleanCount)} />
      <FigureRow label="告警运维" figure={timesOrNone(summary?.alarmMaintainCount)} />
      <FigureRow label="预警运维" figure={timesOrNone(summary?.warningMaintainCount)} />
      <FigureRow label="安全巡检" figure={timesOrNone(summary?.securityCheckCount)} />
      <FigureRow label="定期巡检" figure={times(summary?.regularCheckCount)} />

      <SubHeading text="3.1 故障检修" />
      <FigureRow label="其中" figure={countOf(repairs?.resolvedCount, '个问题已解决')} />
      <FigureRow figure={countOf(repairs?.unresolvedCount, '个问题仍未解决')} />

      <SubHeading text="3.2 组件清洗" />
      <FigureRow label="本月清洗电站" figure={countOf(cleaning?.deviceCleanStationCount, '座')} />
      <FigureRow label="挽回损失金额约" figure={cnyConvertKV(cleaning?.cleanTotalProfit)} />
    </ReportSection>
  )
}
