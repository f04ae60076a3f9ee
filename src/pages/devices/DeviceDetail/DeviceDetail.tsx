import { useParams } from '@/hooks/useParams'
import { InverterDetail } from './InverterDetail'
import { TesterDetail } from './TesterDetail'

export interface DeviceDetailParams {
  /** The serial number. */
  code: string
  /** "inverter" in any case; everything else is an environmental tester. */
  deviceType?: string
  /** By which the asset ledger knows an inverter. */
  deviceId?: string | number
}

/** One device of a station. */
export default function DeviceDetail() {
  const { code, deviceType, deviceId } = useParams<'DeviceDetail'>()
  if (String(deviceType).toLowerCase() === 'inverter') return <InverterDetail code={code} deviceId={deviceId} />
  return <TesterDetail code={code} />
}
