import type { UserInfoIssue } from '@/services/endpoints/users.records'
import { cleanPhone } from '@/utils/cleanPhone'
import { entriesOf } from '@/utils/entriesOf'
import { isForUsers } from '@/utils/failures'

export interface UserForm {
  phone: string
  name: string
  username: string
}

export type UserField = keyof UserForm

/** What is wrong, by field. */
export type Faults = Partial<Record<UserField | 'tenant', string>>

interface FieldLook {
  label: string
  placeholder: string
  maxLength?: number
  type?: 'number'
}

export const fieldLooks: Readonly<Record<UserField, FieldLook>> = {
  phone: { label: '请输入用户的手机号：', placeholder: '请输入11位的手机号码', type: 'number' },
  name: { label: '请输入用户的姓名', placeholder: '中文名，如：林知远', maxLength: 30 },
  username: { label: '请设置用户名：', placeholder: '姓名拼音或英文名，如：linzhiyuan', maxLength: 30 },
}

const PHONE_LENGTH = 11

/**
 * What stands in a field once a text was written there. With a `maxLength` it would cut a pasted number before its blanks
 * are gone. One digit too many is refused: it would push out the last.
 */
export function entryIn(field: UserField, text: string, before: string) {
  if (field !== 'phone') return text
  const phone = cleanPhone(text)
  return phone.length > PHONE_LENGTH && before.length === PHONE_LENGTH ? before : phone.slice(0, PHONE_LENGTH)
}

interface FieldRule {
  shortest: number
  pattern: RegExp
  /** Told when the text does not match the pattern. */
  fault: string
}

const rules: Readonly<Record<UserField, FieldRule>> = {
  phone: { shortest: PHONE_LENGTH, pattern: /^1[3-9]\d{9}$/, fault: '请输入正确格式的手机号！' },
  name: { shortest: 2, pattern: /^[\u4e00-\u9fa5]+$/, fault: '请输入中文!' },
  username: { shortest: 2, pattern: /^[a-zA-Z]+$/, fault: '请输入英文！' },
}

export const STEPS = ['手机号', '用户姓名', '所属租户', '信息预览']
export const TENANT_STEP = 2
export const PREVIEW_STEP = 3

/** What is typed in the steps before the company is chosen. */
const typedIn: readonly (readonly UserField[])[] = [['phone'], ['name', 'username']]
export const fieldsOf = (step: number) => typedIn[step] ?? []

export const isLongEnough = (form: UserForm, fields: readonly UserField[]) =>
  fields.every((field) => form[field].length >= rules[field].shortest)

/** The first thing that is wrong with what was typed in these fields. */
export function faultIn(form: UserForm, fields: readonly UserField[]): Faults | undefined {
  const wrong = fields.find((field) => !rules[field].pattern.test(form[field]))
  return wrong && { [wrong]: rules[wrong].fault }
}

/** What the platform refuses, by field. */
export const refusedIn = (issues?: readonly UserInfoIssue[]): Faults =>
  Object.fromEntries(
    entriesOf(issues).flatMap(({ column, errorMsg }) =>
      Object.hasOwn(rules, column) ? [[column, isForUsers(errorMsg) ? errorMsg : '请更换后重试']] : [],
    ),
  )

/** An id stands for a company that was chosen; without one the name is what the user has typed so far. */
export interface Tenant {
  tenantId: string
  tenantName: string
}

/** What the platform is sent. */
export interface NewUserRecord extends UserForm {
  targetTenantId: string
  tenantName: string
}
