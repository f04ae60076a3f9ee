/*
 * Shows how one PV system ran, in a verdict and two cards of figures. When the page is opened with
 * a station but no system, it first loads the station and takes its first distributed PV system;
 * the health request depends on that id. One loading frame covers both steps and follows whichever
 * request is the current one. Unlike on the station page, the monitor status and the string loss
 * come with the health record itself, so no further requests are needed.
 */
import { ScrollView } from 'react-native'
import { Card } from '@/components/basic/Card'
import { LoadFrame } from '@/components/page/LoadFrame'
import { PageContainer } from '@/components/page/PageContainer'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { useApi } from '@/services/useApi'
import { generateConvert } from '@/utils/convert'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'
import { writeFigure, writeRatio } from '../health/texts'
import { contentStyle } from './contentStyle'
import { type HealthFigure, RunHealthFigureRow } from './RunHealthFigureRow'
import { RunHealthHeader } from './RunHealthHeader'
import { RunHealthStatusCard } from './RunHealthStatusCard'
import { systemVerdicts, verdictOn } from './verdicts'

/** How a PV system ran in the last thirty days, and what it lost. */
export default function SystemHealthDetail() {
  // Either id is enough to start from, and the system id goes first when both are given.
  const { stationId, stationName, address, systemId } = useParams<'InefficientPowerGenerationDetail'>()
  const { stationHome, runningAnalyze } = useApi()
  // A list of stations knows no systems.
  const [station, loadStation] = useLoad(stationHome.basic, systemId || !stationId ? null : { stationId })
  // Systems of other types are passed over, even when they stand earlier in the list.
  const first = entriesOf(station.data?.data?.systemList).find(({ systemType }) => systemType === 'DistributedPV')
  // Undefined until the station has answered, and afterwards too if it has no system of that type.
  const id = systemId ?? first?.systemId
  // The parameters change from null to the id once it is known, which joins the second step to the
  // first.
  const [health, loadHealth] = useLoad(runningAnalyze.thirtyDaysRunHealthy, id ? { systemId: id } : null)
  const record = health.data?.data
  // Worked out ahead of the markup because the unit depends on it: a missing ratio is shown
  // without a percent sign.
  const ratio = writeRatio(record?.performanceRatio?.value)

  // Frame and retry change together on the same id. Before it is known, a failure belongs to the
  // station request and a retry must repeat that one; afterwards both belong to health.
  return (
    <PageContainer title="近30天运行健康度详情" safeAreaShown>
      <RunHealthHeader
        name={stationName}
        address={address}
        record={record}
        monitorStatus={record?.monitorStatus}
        subject="本光伏系统"
      />
      <ScrollView contentContainerStyle={contentStyle}>
        <LoadFrame request={id ? health : station} onRetry={id ? loadHealth : loadStation}>
          {record && (
            <RunHealthStatusCard verdict={verdictOn(systemVerdicts, record.healthyStatus, record.lessThanThirtyDays)} />
          )}
          <Card titleMask title="运行数据">
            <RunHealthFigureRow
              left={energy('实际发电量', record?.actualE?.value)}
              right={{ label: '等效发电小时数', value: writeFigure(record?.equivalentHours?.value), unit: 'h' }}
            />
          </Card>
          <Card titleMask title="分析数据">
            <RunHealthFigureRow
              left={energy('理论发电量', record?.theoreticalE?.value)}
              right={{ label: '系统效率(PR)', value: ratio, unit: ratio === MISSING ? undefined : '%' }}
            />
            <RunHealthFigureRow left={energy('组串损失电量', record?.stringFallingLoss?.value)} />
          </Card>
        </LoadFrame>
      </ScrollView>
    </PageContainer>
  )
}

/**
 * The amounts of this record are wrapped in objects, so callers pass the inner value, which is
 * undefined until the record is there.
 */
function energy(label: string, kWh: unknown): HealthFigure {
  const [value, unit] = generateConvert(kWh)
  return { label, value, unit }
}
