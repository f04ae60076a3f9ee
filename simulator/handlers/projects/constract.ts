import type { ContractRecord } from '@/services/endpoints/contracts.records'
import { groups } from '@/services/endpoints/groups'
import { codes, failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { answerTo } from '../../http/paging'
import { serve } from '../../http/routes'
import { type Contract, type ContractForm, priceCategories } from '../../world/contracts'

const { constract } = groups['3.0']

const nameOf = ({ world }: Call, id: string) => world.companies.byId(String(id))?.name

const rowOf = (call: Call) => (contract: Contract) => ({
  id: contract.id,
  stationAliasName: contract.stationInfo.stationAliasName,
  epcTenantName: nameOf(call, contract.partnerTenantId),
  ownerTenantName: nameOf(call, contract.ownerTenantId),
  canDelete: contract.canDelete,
})

serve(constract.list, (call) =>
  answerTo(call.world.contracts.of(call.stations).map(rowOf(call)), call.page, {
    stationAliasName: ({ stationAliasName }) => stationAliasName,
    epcTenantName: ({ epcTenantName }) => epcTenantName,
    ownerTenantName: ({ ownerTenantName }) => ownerTenantName,
  }),
)

function contractOf({ world, stations, text }: Call) {
  const contract = world.contracts.of(stations).find(({ id }) => id === text('id'))
  if (!contract) throw failure(codes.refused, '合同不存在')
  return contract
}

/** Also by the contract of a station that the user doesn't see. */
const isTaken = ({ world }: Call, code: string, except?: string) =>
  world.contracts.of(world.stations).some((contract) => contract.code === code && contract.id !== except)

serve(constract.exist, (call) => call.text('columnName') === 'code' && isTaken(call, call.text('columnValue')))

serve(constract.show, (call) => {
  const { id: _, canDelete: __, stationInfo, ...contract } = contractOf(call)
  const loan = call.world.loans.of(call.stations).find(({ id }) => id === contract.financeProjectId)
  const category = priceCategories.find(({ id }) => id === stationInfo.priceTemplateCategoryId)
  return {
    ...contract,
    investType: contract.investType as ContractRecord['investType'],
    signDate: `${contract.signDate} 00:00:00`,
    ownerTenantName: nameOf(call, contract.ownerTenantId),
    partnerTenantName: nameOf(call, contract.partnerTenantId),
    projectName: loan?.station.name,
    stationInfo: { ...stationInfo, priceTemplateCategoryName: category?.categoryName },
  }
})

function save(call: Call, known?: Contract) {
  const { params, text } = call
  if (isTaken(call, text('code'), known?.id)) throw failure(codes.refused, '该合同编号已存在')
  if (!nameOf(call, text('ownerTenantId'))) throw failure(codes.refused, '资产所有方不存在')
  const { code, signDate, ownerTenantId, partnerTenantId, investType, stationInfo } = params
  const { isFinance, financeBankId, bankTenantId, financeProjectId } = params
  const loan = isFinance === true && { financeBankId, bankTenantId, financeProjectId }
  const form = { code, signDate, ownerTenantId, partnerTenantId, investType, stationInfo, ...loan } as ContractForm
  call.world.contracts.save(form, known)
}
serve(constract.create, (call) => save(call))
serve(constract.update, (call) => save(call, contractOf(call)), { ignores: ['contractId'] })

serve(constract.delete, (call) => {
  const { id, canDelete } = contractOf(call)
  if (!canDelete) throw failure(codes.refused, '该合同已关联项目，不能删除')
  call.world.contracts.delete(id)
})
