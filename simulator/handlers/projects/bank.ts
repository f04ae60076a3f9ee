import { groups } from '@/services/endpoints/groups'
import { codes, failure } from '../../http/answers'
import { serve } from '../../http/routes'

const { bank } = groups['3.0']

serve(bank.allBank, ({ world }) => ({ dataList: world.contracts.banks }))

serve(bank.bankProject, ({ world, text }) => {
  const lender = world.contracts.banks.find(({ id }) => id === text('id'))
  if (!lender) throw failure(codes.refused, '银行不存在')
  return { dataList: world.contracts.projectsOf(lender).map(({ id, station }) => ({ id, name: station.name })) }
})
