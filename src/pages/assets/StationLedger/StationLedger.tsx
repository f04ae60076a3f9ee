/*
 * Loads what the ledger page shows and spreads it over the tabs of LedgerFrame. The station and
 * its devices are asked for by station id; the stakeholders come from a detail that needs the id
 * of the first system, so it depends on the station's answer. That answer also feeds the head, the
 * basic facts and the system list, and the device tab takes the systems from it.
 */
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { groups } from '@/services/endpoints/groups'
import type { LedgerStationBasic } from '@/services/endpoints/ledger.records'
import { entriesOf } from '@/utils/entriesOf'
import { stationFacts } from './facts'
import { LedgerDeviceTab } from './LedgerDeviceTab'
import { LedgerFacts } from './LedgerFacts'
import { LedgerFrame } from './LedgerFrame'
import { LedgerPart } from './LedgerPart'
import { LedgerStakeholderTab } from './LedgerStakeholderTab'
import { LedgerSystemTab } from './LedgerSystemTab'

const { ledger, ledgerV2 } = groups['3.0']

export interface StationLedgerParams {
  stationId: string | number
}

/** What the asset ledger knows of a station, its systems and devices. */
export default function StationLedger() {
  const { stationId } = useParams<'StationLedger'>()
  const params = stationId ? { stationId } : null
  const [station, loadStation] = useLoad(ledgerV2.systemInfo, params)
  const [devices, loadDevices] = useLoad(ledgerV2.deviceInfo, params)
  const systems = entriesOf(station.data?.data?.systemList)
  const [first] = systems
  // With the systems 11 and 12 only the detail of 11 is asked for. Without a system the params are
  // null, and the stakeholder tab is drawn without data rather than behind a load state.
  const [detail, loadDetail] = useLoad(ledger.stationV2LedgerDetail, first ? { systemId: first.systemId } : null)

  function retry() {
    void loadStation()
    // Devices that have already come are not fetched again. The detail is not asked for here,
    // because its params follow from the first system of the station.
    if (!devices.data) void loadDevices()
  }
  return (
    <LedgerFrame
      request={station}
      onRetry={retry}
      contents={{
        stationBasicInfo: (
          <LedgerPart request={station} onRetry={loadStation}>
            {(data) => <LedgerBasicInfoTab data={data} />}
          </LedgerPart>
        ),
        stationRelateInfo: first ? (
          <LedgerPart request={detail} onRetry={loadDetail}>
            {({ stationStakeholders }) => <LedgerStakeholderTab data={stationStakeholders} />}
          </LedgerPart>
        ) : (
          <LedgerStakeholderTab />
        ),
        stationSystemInfo: <LedgerSystemTab system={systems} />,
        deviceSummary: (
          <LedgerPart request={devices} onRetry={loadDevices}>
            {(data) => <LedgerDeviceTab data={data} system={systems} stationId={stationId} />}
          </LedgerPart>
        ),
      }}
    />
  )
}

/**
 * May stand below the component that uses it: the constant is read at render time, when the module
 * has been evaluated.
 */
const LedgerBasicInfoTab = ({ data }: { data: LedgerStationBasic }) => <LedgerFacts facts={stationFacts(data)} />
