import dayjs from 'dayjs'
import { useState } from 'react'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { LedgerFacts } from '@/pages/assets/StationLedger/LedgerFacts'
import { LedgerFrame } from '@/pages/assets/StationLedger/LedgerFrame'
import { LedgerPart } from '@/pages/assets/StationLedger/LedgerPart'
import { LedgerStakeholderTab } from '@/pages/assets/StationLedger/LedgerStakeholderTab'
import { groups } from '@/services/endpoints/groups'
import type { LedgerStationDetail } from '@/services/endpoints/ledger.records'
import { MISSING } from '@/utils/number'
import { stationFacts, systemFacts } from './facts'
import { LedgerDeviceChartTab } from './LedgerDeviceChartTab'

const { ledger } = groups['2.0']

/** What the asset ledger knows of a station, and when it was asked. */
export default function StationLedger() {
  const { stationId } = useParams<'StationLedger'>()
  const [askedAt, setAskedAt] = useState(MISSING)
  const params = stationId ? { station_id: stationId } : null
  const [station, loadStation] = useLoad(ledger.stationLedgerBasicInfo, params, undefined, (asked) => {
    setAskedAt(dayjs().format('YYYY-MM-DD HH:mm:ss'))
    return asked
  })
  const [detail, loadDetail] = useLoad(ledger.stationV2LedgerDetail, params)

  function retry() {
    void loadStation()
    if (!detail.data) void loadDetail()
  }
  const part = (draw: (detail: LedgerStationDetail) => React.ReactNode) => (
    <LedgerPart request={detail} onRetry={loadDetail}>
      {draw}
    </LedgerPart>
  )
  return (
    <LedgerFrame
      request={station}
      onRetry={retry}
      note={`数据上次更新时间为：${askedAt}`}
      contents={{
        stationBasicInfo: part((data) => <LedgerBasicInfoTab data={data} />),
        stationRelateInfo: part((data) => <LedgerStakeholderTab data={data.stationStakeholders} />),
        stationSystemInfo: part((data) => <LedgerSystemTab data={data} />),
        deviceSummary: part((data) => <LedgerDeviceChartTab data={data.deviceSummary ?? {}} />),
      }}
    />
  )
}

interface TabProps {
  data: LedgerStationDetail
}

const LedgerBasicInfoTab = ({ data }: TabProps) => <LedgerFacts facts={stationFacts(data.stationBasicInfo ?? {})} />
const LedgerSystemTab = ({ data }: TabProps) => <LedgerFacts facts={systemFacts(data)} />
