/*
 * Shows how one station ran over a range of days, by default the last thirty. Three requests feed
 * it: health gives the verdict and most figures, losses give the dust and string figures, and
 * environment gives only the monitor chip in the head. The card of figures waits for health and
 * losses together, whereas the verdict appears as soon as health is in. A retry asks only for what
 * is still missing.
 */
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { Card } from '@/components/basic/Card'
import { LoadFrame } from '@/components/page/LoadFrame'
import { PageContainer } from '@/components/page/PageContainer'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import type { EnergyLossRecord } from '@/services/endpoints/efficiency.records'
import { groups } from '@/services/endpoints/groups'
import { generateTenConvert } from '@/utils/convert'
import { getThirtyDays } from '@/utils/dates'
import { entriesOf } from '@/utils/entriesOf'
import { writeFigure } from '../health/texts'
import { contentStyle } from './contentStyle'
import { type HealthFigure, RunHealthFigureRow } from './RunHealthFigureRow'
import { RunHealthHeader } from './RunHealthHeader'
import { RunHealthStatusCard } from './RunHealthStatusCard'
import { StationSwitch } from './StationSwitch'
import { stationVerdicts, verdictOn } from './verdicts'

const { monitor, efficiency } = groups['2.0']

/** How a station ran in the last thirty days, and what it lost. */
export default function StationHealthDetail() {
  // The rest object carries the range of days, if the screen before passed one.
  const { stationId, stationName, address, ...days } = useParams<'InefficientPowerGenerationDetail'>()
  // The function itself is handed to useState, so it runs once and the range stays the same
  // through later renders.
  const [[firstDay, lastDay]] = useState(getThirtyDays)
  // Each end falls back on its own, and only when it is undefined.
  const { beginDate = firstDay, endDate = lastDay } = days
  // Without a station id there are no parameters at all, and null is passed on in their place to
  // all three requests.
  const station = stationId ? { stationId } : null
  const [health, loadHealth] = useLoad(monitor.thirtydaysrunhealthy, station)
  const [environment, loadEnvironment] = useLoad(efficiency.status, station)
  // The days go to this request alone; the other two take just the station.
  const [losses, loadLosses] = useLoad(
    efficiency.energyLoss,
    station && { ...station, beginDateTime: beginDate, endDateTime: endDate },
  )
  const record = health.data?.data
  // Takes the first entry of the type. While the list is not loaded or has no such entry the
  // result is undefined, which energy passes on to the converter.
  const lossBy = (type: EnergyLossRecord['type']) =>
    entriesOf(losses.data?.data?.dataList).find((loss) => loss.type === type)?.lossValue

  // Two requests seen as one: data counts only when both have answered, loading while either runs,
  // and the error of health goes before that of losses. Environment is left out, so its failure
  // costs no more than a chip.
  const figures = {
    data: health.data && losses.data,
    loading: health.loading || losses.loading,
    error: health.error ?? losses.error,
  }
  // Answers already in are kept. Environment is included because it has no retry of its own on the
  // page.
  const loadMissing = () => {
    if (!health.data) void loadHealth()
    if (!losses.data) void loadLosses()
    if (!environment.data) void loadEnvironment()
  }

  return (
    <PageContainer title="近30天运行分析详情" safeAreaShown>
      <RunHealthHeader
        name={stationName}
        address={address}
        record={record}
        monitorStatus={environment.data?.data?.status}
        subject="本电站"
        right={<StationSwitch days={{ beginDate, endDate }} />}
      />
      <ScrollView contentContainerStyle={contentStyle}>
        {record && (
          <RunHealthStatusCard verdict={verdictOn(stationVerdicts, record.healthyStatus, record.lessThanThirtyDays)} />
        )}
        <LoadFrame request={figures} onRetry={loadMissing}>
          <Card titleMask title="运行数据">
            <RunHealthFigureRow
              left={energy('实际发电量', record?.actualE)}
              right={{ label: '等效发电小时数', value: writeFigure(record?.equivalentHours), unit: 'h' }}
            />
            <RunHealthFigureRow
              left={energy('理论发电量', record?.theoreticalE)}
              right={energy('灰尘损失', lossBy('dustLoss'))}
            />
            <RunHealthFigureRow left={energy('组串掉串', lossBy('stringFallingApartLoss'))} />
          </Card>
        </LoadFrame>
      </ScrollView>
    </PageContainer>
  )
}

/**
 * Turns an amount into text and a fitting unit, so the unit depends on the size of the value and
 * is not fixed by the caller.
 */
function energy(label: string, kWh: unknown): HealthFigure {
  const [value, unit] = generateTenConvert(kWh)
  return { label, value, unit }
}
