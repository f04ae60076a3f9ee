import type { ContractRecord } from '@/services/endpoints/contracts.records'
import { type ContractForm, changesOfOthers, initRecord, recordOf } from './contractForm'
import { contractAttributes } from './template'
import { validityForm } from './validityForm'

const capacity = { attributeCode: 'FinishedPowerCapacity', attributeName: '装机容量(W)' }
const template = contractAttributes([{ attributeCode: 'Alias', attributeName: '别名' }, capacity])

const form: ContractForm = {
  code: ' XN2026061601 ',
  signDate: '2026-06-16',
  stationName: '苏州新禾2.5MW分布式光伏',
  stationAliasName: '新禾智慧光伏',
  owner: { id: 1 },
  EPC: { id: 2 },
  location: { adcode: '320501', poi: { pcode: '320000' } },
  priceTemplateCategory: { id: 3 },
  specialPriceTriggerStatus: 'disable',
  attributes: [
    { attributeCode: 'StationElements', attributeValue: 'DistributedPV' },
    { attributeCode: 'InvestmentType', attributeValue: 'investedByThirdParty' },
    { attributeCode: 'FinishedPowerCapacity', attributeValue: '2.01' },
    { attributeCode: 'RoofMaterial', attributeValue: null },
  ],
  modeSwitch: false,
}

const station = (change: object) => (contract: ContractRecord) => ({
  stationInfo: { ...contract.stationInfo, ...change },
})

test.each<[string | undefined, object | ((contract: ContractRecord) => object)]>([
  [undefined, {}],
  ['请输入合同编号', { code: ' ' }],
  ['合同编号只允许录入数字、字母、-、_，请确认', { code: 'XN2026.0616' }],
  ['合同编号允许输入长度为10~18位，请确认', { code: '123456789' }],
  [undefined, { code: '1234567890' }],
  [undefined, { code: '123456789012345678' }],
  ['合同编号允许输入长度为10~18位，请确认', { code: '1234567890123456789' }],
  ['请选择业主', { ownerTenantId: undefined, partnerTenantId: undefined }],
  ['请选择EPC', { partnerTenantId: undefined }],
  ['请选择系统电价类型', station({ priceTemplateCategoryId: undefined })],
  ['请输入场站名称', station({ stationName: ' ', attributes: [] })],
  ['请选择场站元素', station({ stationName: '新_禾', attributes: [] })],
  ['场站名称只允许录入中 英文 数字和小数点', station({ stationName: '新_禾' })],
  ['场站名称最多输入30位，请确认', station({ stationName: '站'.repeat(31) })],
  ['请输入场站简称', station({ stationAliasName: '' })],
  ['场站简称最多输入50位，请确认', station({ stationAliasName: '站'.repeat(51) })],
  ['请选择场站地址', station({ location: { address: '江苏省' } })],
  ['请选择合同日期', { signDate: '' }],
  ['请输入装机容量(kW)', station({ attributes: [{ attributeCode: 'StationElements', attributeValue: 'x' }] })],
  ['请选择授信银行', { isFinance: true }],
  ['请选择授信项目', { isFinance: true, financeBankId: 1 }],
])('the first fault of a contract: %s', (fault, change) => {
  const contract = recordOf(form)
  expect(validityForm({ ...contract, ...(typeof change === 'function' ? change(contract) : change) }, template)).toBe(
    fault,
  )
})

test('a contract is sent with all its digits and with what follows from the rest', () => {
  const { stationInfo, ...contract } = recordOf(form)
  expect(contract).toEqual({
    code: 'XN2026061601',
    ownerTenantId: 1,
    partnerTenantId: 2,
    signDate: '2026-06-16',
    investType: 'thirdPart',
    isFinance: false,
  })
  expect(
    Object.fromEntries(stationInfo?.attributes?.map((one) => [one.attributeCode, one.attributeValue]) ?? []),
  ).toEqual({
    StationElements: 'DistributedPV',
    InvestmentType: 'investedByThirdParty',
    FinishedPowerCapacity: '2010',
    IsFinancial: 'No',
    Province: '320000',
  })
})

test('a stored contract goes back as it came', () => {
  const stored = {
    ...recordOf({ ...form, modeSwitch: true, financeBankId: 1, bankTenantId: 500, financeProjectId: 7 }),
    signDate: '2026-06-16 08:00:00',
  }
  expect(initRecord(stored).attributes).toContainEqual({
    ...capacity,
    attributeName: undefined,
    attributeValue: '2.01',
  })
  expect(recordOf(initRecord(stored))).toEqual({ ...stored, signDate: '2026-06-16' })
  expect(initRecord({})).toMatchObject({ signDate: '', attributes: [], modeSwitch: false })
})

test('what others change meanwhile is taken where the user has written nothing himself', () => {
  const lent: ContractForm = { ...form, modeSwitch: true, financeBankId: 1, bankTenantId: 500, financeProjectId: 7 }
  const attribute = (attributeCode: string, attributeValue: string) => ({ attributeCode, attributeValue })
  const now: ContractForm = {
    ...lent,
    code: 'XN2026061602',
    stationName: '新禾',
    financeBankId: 2,
    bankTenantId: 600,
    financeProjectId: 8,
    attributes: [attribute('InvestmentType', 'InvestedBySelf'), attribute('RoofMaterial', '混凝土')],
  }
  const written: ContractForm = {
    ...lent,
    code: 'XN2026061603',
    financeProjectId: 9,
    attributes: [...lent.attributes.slice(0, 3), attribute('RoofMaterial', '彩钢瓦')],
  }
  const { attributes, ...fields } = changesOfOthers(written, lent, now)
  expect(fields).toEqual({ stationName: '新禾' })
  expect(Object.fromEntries(attributes?.map((one) => [one.attributeCode, one.attributeValue]) ?? [])).toEqual({
    StationElements: '',
    InvestmentType: 'InvestedBySelf',
    FinishedPowerCapacity: '',
    RoofMaterial: '彩钢瓦',
  })
  expect(changesOfOthers(written, lent, { ...lent, code: 'XN2026061604' })).toEqual({})

  // What the user has sent himself may be there though the answer was lost, with what was added to it.
  const wrong = { ...form, stationAliasName: '新河' }
  const stored = initRecord(recordOf(wrong))
  expect(changesOfOthers(form, form, stored, [wrong])).toEqual({})
  expect(changesOfOthers(form, form, { ...stored, signDate: '2026-06-17' }, [wrong])).toEqual({
    signDate: '2026-06-17',
  })
})
