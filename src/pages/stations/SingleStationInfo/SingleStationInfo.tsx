import { lazyPart } from '@/components/page/lazyScreen'
import { PageContainer } from '@/components/page/PageContainer'
import { useParams } from '@/hooks/useParams'
import { emptyConvert } from '@/utils/convert'
import { InfoTitle } from './InfoTitle'

export interface SingleStationInfoParams {
  /** Of a system, in "2.0" of a station. */
  id?: string | number
  systemName?: string
  /** In the header. */
  detailTitle?: string
  /** What "2.0" shows of the station. */
  initKey?: 'basicInfo' | 'topography' | 'theoryElectric'
  showTab?: boolean
  isOverviewProgress?: boolean
}

const DeviceTopologyView = lazyPart(() => import('./DeviceTopologyView'))

/** The devices of a PV system. */
export default function SingleStationInfo() {
  const { id, systemName, detailTitle } = useParams<'SingleStationInfo'>()
  return (
    <PageContainer title={detailTitle}>
      <InfoTitle>{emptyConvert(systemName)}</InfoTitle>
      <DeviceTopologyView id={id} />
    </PageContainer>
  )
}
