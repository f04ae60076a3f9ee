import { groups } from '@/services/endpoints/groups'
import { serve } from '../../http/routes'

const { tabHome } = groups['3.0']

serve(tabHome.stationPriority, ({ account, station }) => {
  const { index } = station('id')
  const [identity] = account.identities
  if (identity && identity !== 'investorOwner') return { tenantIdentity: identity }
  // Companies look after their own stations, and after some that others share with them.
  return { tenantIdentity: index % 4 === 3 ? 'shared' : 'owner' }
})
