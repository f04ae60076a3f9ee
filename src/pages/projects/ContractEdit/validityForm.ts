import type { ContractRecord } from '@/services/endpoints/contracts.records'
import type { TemplateAttribute } from '@/services/endpoints/templates.records'
import { attributeOf } from './contractForm'

/** What is wrong with the number of a contract, without blanks around it. */
export function codeFault(code: string): string | undefined {
  if (!code) return '请输入合同编号'
  if (!/^[a-zA-Z0-9_-]+$/.test(code)) return '合同编号只允许录入数字、字母、-、_，请确认'
  if (code.length > 18 || code.length < 10) return '合同编号允许输入长度为10~18位，请确认'
}

/** What has to be mended first before a contract can be saved, if anything. */
export function validityForm(contract: ContractRecord, required: readonly TemplateAttribute[]): string | undefined {
  const { code = '', signDate, ownerTenantId, partnerTenantId, stationInfo = {} } = contract
  const { isFinance, financeBankId, financeProjectId } = contract
  const { attributes = [], location, priceTemplateCategoryId } = stationInfo
  const name = stationInfo.stationName?.trim() ?? ''
  const alias = stationInfo.stationAliasName?.trim() ?? ''
  const missing = required.find(({ attributeCode = '' }) => !attributeOf(attributes, attributeCode).trim())

  const fault = codeFault(code.trim())
  if (fault) return fault
  if (!ownerTenantId) return '请选择业主'
  if (!partnerTenantId) return '请选择EPC'
  if (!priceTemplateCategoryId) return '请选择系统电价类型'
  if (!name) return '请输入场站名称'
  if (!attributeOf(attributes, 'StationElements')) return '请选择场站元素'
  if (!/^[\u4e00-\u9fa5a-zA-Z0-9.]+$/.test(name)) return '场站名称只允许录入中 英文 数字和小数点'
  if (name.length > 30) return '场站名称最多输入30位，请确认'
  if (!alias) return '请输入场站简称'
  if (alias.length > 50) return '场站简称最多输入50位，请确认'
  if (!location?.adcode) return '请选择场站地址'
  if (!signDate) return '请选择合同日期'
  if (missing) return `请输入${missing.attributeName}`
  if (isFinance && !financeBankId) return '请选择授信银行'
  if (isFinance && !financeProjectId) return '请选择授信项目'
}
