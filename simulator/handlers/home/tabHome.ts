import { groups } from '@/services/endpoints/groups'
import type { StationIdentity } from '@/services/endpoints/stations.records'
import { serve } from '../../http/routes'

const { tabHome } = groups['3.0']

serve(tabHome.stationPriority, ({ account, station }) => {
  const { index } = station('id')
  const [identity] = account.identities
  // Companies look after their own stations, and after some that others share with them.
  const ownOrShared: StationIdentity = index % 4 === 3 ? 'shared' : 'owner'
  return { tenantIdentity: identity && identity !== 'investorOwner' ? identity : ownOrShared }
})
