import { groups } from '@/services/endpoints/groups'
import { codes, failure } from '../../http/answers'
import { pageOf } from '../../http/paging'
import { serve } from '../../http/routes'

const { addUser } = groups['3.0']

serve(
  addUser.checkUseInfo,
  ({ world, text }) => {
    const { people } = world
    const username = text('username')
    const isTaken = people.accounts.some((account) => username && account.username === username)
    return {
      dataList: [
        ...(people.byPhone(text('phone')) ? [{ column: 'phone', errorMsg: '该手机号已注册' }] : []),
        ...(isTaken ? [{ column: 'username', errorMsg: '该用户名已存在' }] : []),
      ],
    }
  },
  // People may share a name.
  { ignores: ['name'] },
)

serve(addUser.checkIsTenant, ({ world, account }) => {
  const company = world.companies.byName(account.company)
  if (!company) throw failure(codes.refused, '您还没有所属租户')
  return { isTopTenant: world.companies.runsPlatform(company), tenantInfo: company }
})

serve(addUser.getTenantRes, ({ world, text, page }) => {
  const found = world.companies.all.filter(({ name }) => name.includes(text('name')))
  const { dataList, ...rest } = pageOf(found, page)
  return { ...rest, dataList: dataList.map(({ id, name }) => ({ id, tenantId: id, name })) }
})

serve(
  addUser.checkPhoneDuplicate,
  ({ world, text }) => {
    if (world.people.byPhone(text('phone'))) throw failure(codes.refused, '该手机号已注册')
    return true
  },
  { ignores: ['tenantId'] },
)

serve(
  addUser.addUser,
  ({ world, text }) => {
    const { companies, people } = world
    const company = companies.byId(text('targetTenantId'))
    if (!company) throw failure(codes.refused, '租户不存在')
    const phone = text('phone')
    if (people.byPhone(phone)) throw failure(codes.refused, '该手机号已注册')
    companies.addUser(company, { name: text('name'), username: text('username'), phone })
  },
  { ignores: ['tenantName'] },
)
