export type LoginMode = 'code' | 'password'

const PHONE_LENGTH = 11
const MOBILE_NUMBER = /^1[3-9]\d{9}$/

export const canSubmit = (mode: LoginMode, phone: string, password: string) =>
  phone.length === PHONE_LENGTH && (mode === 'code' || password !== '')

/** What is wrong with the phone; empty when nothing is. A code is only sent to a possible number. */
export function phoneError(mode: LoginMode, phone: string) {
  if (mode === 'code') return MOBILE_NUMBER.test(phone) ? '' : '请输入正确的手机号！'
  return phone.length === PHONE_LENGTH ? '' : '请输入11位的手机号！'
}
