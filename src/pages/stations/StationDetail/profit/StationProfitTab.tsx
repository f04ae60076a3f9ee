import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { LoadFrame } from '@/components/page/LoadFrame'
import { SystemSegment } from '@/components/station/SystemSegment'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import { useStationPermission } from '@/hooks/useStationPermission'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { TavioKestleVersion } from '@/store/productApps'
import { useIdentityCode } from '@/store/useIdentityCode'
import { useProductApp } from '@/store/useProductApp'
import type { StationTabProps } from '../tabs'
import { BillLink } from './BillLink'
import { CommonChart } from './CommonChart'
import { curvesOf } from './curves'
import { EssOverview } from './EssOverview'
import { PvOverview } from './PvOverview'
import { dateLevels, type PeriodKey } from './periods'
import { ReturnCard } from './return/ReturnCard'
import { SettlementInfoCard } from './SettlementInfoCard'
import { SideCursor } from './SideCursor'
import { optionAt, optionsOf, type SystemOption } from './systems'
import { TotalOverview } from './TotalOverview'
import { useProfitSummaries } from './useProfitSummaries'

/** What a station of "3.0" earns, as a whole or system by system. */
export function StationProfitTab({ station, systemId: askedFor }: StationTabProps) {
  const navigate = useNavigate()
  const [chosenId, choose] = useState(askedFor)
  const [period, setPeriod] = useState<PeriodKey>('d')
  const app = useProductApp()
  const options = optionsOf(station.systems)
  const chosen = optionAt(options, chosenId)
  const summaries = useProfitSummaries(station.id, chosen)
  const { overview, pv, ess } = summaries.data
  const { profitSys } = useApi()
  const isWhole = chosen.systemId === ''
  const [settlement, loadSettlement] = useLoad(profitSys.settlement, isWhole ? null : { systemId: chosen.systemId })
  const [, askForBills] = useRequest(profitSys.settlement)
  const maySeeBills = useStationPermission()('Station_Tab_Income_settlementInfo')

  return (
    <View style={styles.tab}>
      {options.length > 1 && (
        <SystemSegment
          items={options.map(({ systemId, label }) => ({ key: systemId, label }))}
          activeKey={chosen.systemId}
          onChange={choose}
          style={styles.systems}
        />
      )}
      {!isWhole && app === TavioKestleVersion.assetsmanage && (
        <BillLink
          key={chosen.systemId}
          text="点击查看上月电费账单详情"
          known={settlement.data}
          ask={() => askForBills({ systemId: chosen.systemId })}
          open={(data) => {
            const id = data?.lastMonthSettlementId
            if (id) navigate(chosen.systemType === 'Ess_Station' ? 'StoreBillDetail' : 'AccountBillDetail', { id })
            return Boolean(id)
          }}
        />
      )}
      <LoadFrame request={summaries.request} onRetry={summaries.load}>
        {chosen.systemType === 'OverView' && <TotalOverview data={overview} />}
        {chosen.systemType === 'DistributedPV' && <PvOverview data={pv} />}
        {chosen.systemType === 'Ess_Station' && <EssOverview data={ess} />}
        <SideCursor currSys={chosen.systemType} data={summaries.data} active={period} onChange={setPeriod} />
      </LoadFrame>
      <Curves stationId={station.id} system={chosen} period={period} />
      {!isWhole && maySeeBills && (
        <LoadFrame request={settlement} onRetry={loadSettlement}>
          <SettlementInfoCard data={settlement.data?.data} />
        </LoadFrame>
      )}
      {(isWhole || options.length === 1) && <ReturnCard stationId={station.id} />}
    </View>
  )
}

interface CurvesProps {
  stationId: string
  system: SystemOption
  period: PeriodKey
}

/** How revenue and energy went, each with a way to its analysis. */
function Curves({ stationId, system, period }: CurvesProps) {
  const navigate = useNavigate()
  const identityCode = useIdentityCode()
  const { systemId, systemType, productionTime } = system
  const dateType = dateLevels[period]
  return curvesOf(systemType).map(({ titles, requestType, analysis }) => (
    <CommonChart
      key={requestType}
      title={titles[dateType]}
      titleDesc="(截至昨日)"
      id={systemId || stationId}
      requestType={requestType}
      dateType={dateType}
      identityCode={identityCode}
      productionTime={productionTime}
      rightText={analysis?.text}
      onPressOfRight={() =>
        navigate('RevenueAnalysis', {
          stationId,
          systemId,
          systemType,
          type: analysis?.type,
          productionTime,
          selectPoint: period,
        })
      }
    />
  ))
}

const styles = StyleSheet.create({
  tab: { paddingTop: 12, paddingHorizontal: 16 },
  // Scrolls to the edge of the screen.
  systems: { marginBottom: 16 },
})
