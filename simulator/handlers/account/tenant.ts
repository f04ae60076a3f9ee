/*
 * Lets an owner look up companies and tie the account to one that maintains stations. The app
 * lists the maintainers, asks for the users of one, and then adds the link with a company and a
 * lead from those lists. The links are kept by the world's companies, where the index reads them
 * back.
 */
import { groups } from '@/services/endpoints/groups'
import { codes, failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { serve } from '../../http/routes'

const { tenant, tenants } = groups['3.0']

/** Companies whose names contain what was typed so far. */
function alternatives(call: Call) {
  // An empty query matches each name. The total counts the matches before the cut, and a size of 0
  // falls back to 10.
  const found = call.world.companies.all.filter(({ name }) => name.includes(call.text('query')))
  return { dataList: found.slice(0, call.number('size') || 10), total: found.length }
}

serve(tenant.alternatives, alternatives, { ignores: ['returnFieldNames', 'type', 'filterTenantByEnable'] })
serve(tenants.alternatives, alternatives)

serve(tenants.index, ({ world, account }) => ({
  dataList: world.companies.linksOf(account).map(({ company, lead }) => ({
    tenantName: company.name,
    userRealName: lead.realName,
    userPhone: lead.phone,
  })),
}))

serve(tenants.getTenants, ({ world }) => ({
  dataList: world.companies.maintainers.map(({ id, name }) => ({ tenantId: id, tenantName: name })),
}))

function maintainer({ world }: Call, id: unknown) {
  // The id arrives untyped, so it is turned into text before the comparison; 7 and '7' find the
  // same company.
  const company = world.companies.maintainers.find((one) => one.id === String(id))
  if (!company) throw failure(codes.refused, '运维公司不存在')
  return company
}

serve(tenants.users, (call) => ({
  dataList: call.world.companies.usersOf(maintainer(call, call.params.tenantId)),
}))

serve(
  tenants.addTenants,
  (call) => {
    const { companies } = call.world
    const wanted = call.params.tenantRelatedReq as { tenantId?: string; userId?: string }
    const company = maintainer(call, wanted.tenantId)
    // The lead is sought among the users of the chosen company, so a user of another one is
    // refused before anything is linked.
    const lead = companies.usersOf(company).find(({ id }) => id === wanted.userId)
    if (!lead) throw failure(codes.refused, '运维负责人不存在')
    companies.link(call.account, company, lead)
  },
  { ignores: ['tenantCreateReq', 'tenantExistFlag'] },
)
