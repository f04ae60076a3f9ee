import { groups } from '@/services/endpoints/groups'
import { codes, failure } from '../../http/answers'
import { answerTo } from '../../http/paging'
import { serve } from '../../http/routes'
import { priceCategories } from '../../world/contracts'

const { projectCollections } = groups['3.0']

serve(projectCollections.index, ({ page }) =>
  answerTo(priceCategories, page, { categoryName: ({ categoryName }) => categoryName }),
)

serve(projectCollections.tenants, ({ world, params, text }) => {
  const { realName, phone } = params.userCreateRequest as { realName: string; phone: string }
  if (!['owner', 'epc'].includes(text('identity'))) throw failure(codes.refused, '公司类型有误')
  if (world.companies.byName(text('name'))) throw failure(codes.refused, '该公司已存在')
  if (world.people.byPhone(phone)) throw failure(codes.refused, '该手机号已注册')
  return { tenantId: world.companies.create(text('name'), { name: realName, phone }).id }
})
