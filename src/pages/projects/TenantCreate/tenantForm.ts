import type { InputType } from '@/components/form/input/rules'
import { cleanPhone } from '@/utils/cleanPhone'

export interface TenantForm {
  /** Of the company. */
  name: string
  /** The rest is about its first user. */
  realName: string
  username: string
  phone: string
  mail: string
  initPassword: string
}

export const EMPTY_TENANT: TenantForm = { name: '', realName: '', username: '', phone: '', mail: '', initPassword: '' }

interface Field {
  key: keyof TenantForm
  label: string
  longest?: number
  pattern?: RegExp
  type?: InputType
  clean?: (text: string) => string
}

/** In the order in which they are asked for and checked. */
export const tenantFields: readonly Field[] = [
  { key: 'name', label: '公司名称', longest: 30 },
  { key: 'realName', label: '代表姓名', longest: 30 },
  { key: 'username', label: '用户名', longest: 30 },
  { key: 'phone', label: '手机号', longest: 15, pattern: /^(?:(?:\+|00)86)?1\d{10}$/, clean: cleanPhone },
  { key: 'mail', label: '邮箱', longest: 64, pattern: /^\w+([-+.]\w+)*@\w+([-.]\w+)*\.\w+([-.]\w+)*$/ },
  { key: 'initPassword', label: '初始密码', pattern: /^(?=.*[A-Za-z])(?=.*\d)[A-Za-z\d]{8,}$/, type: 'password' },
]

function faultOf(text: string, { label, longest = Number.POSITIVE_INFINITY, pattern }: Field) {
  if (!text.trim()) return `请输入${label}`
  if (text.length > longest) return `${label}最多输入${longest}位`
  if (pattern && !pattern.test(text)) return `${label}格式不合法`
}

/** What has to be mended first, if anything. */
export function faultIn(form: TenantForm): string | undefined {
  for (const field of tenantFields) {
    const fault = faultOf(form[field.key], field)
    if (fault) return fault
  }
}

/** What the platform is sent. The page that asks for an EPC company has that as its title. */
export const tenantRequest = ({ name, ...userCreateRequest }: TenantForm, title?: string) => ({
  identity: title === 'EPC' ? 'epc' : 'owner',
  name,
  userCreateRequest,
})
