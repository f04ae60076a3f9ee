import { groups } from '@/services/endpoints/groups'
import type { Call } from '../../http/call'
import { serve } from '../../http/routes'

const { tenant, tenants } = groups['3.0']

/** Companies whose names contain what was typed so far. */
function alternatives(call: Call) {
  const found = call.world.companies.all.filter(({ name }) => name.includes(call.text('query')))
  return { dataList: found.slice(0, call.number('size') || 10), total: found.length }
}

serve(tenant.alternatives, alternatives)
serve(tenants.alternatives, alternatives)
