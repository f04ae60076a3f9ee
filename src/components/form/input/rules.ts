export type InputType = 'text' | 'number' | 'password' | 'email'

export interface InputRule {
  /** Its presence alone demands a text, whatever its value. */
  required?: boolean
  pattern?: RegExp | string
  /** Lends its message to the built-in e-mail rule. */
  type?: 'email'
  message?: string
}

const EMAIL = /^\w+([-+.]\w+)*@\w+([-.]\w+)*\.\w+([-.]\w+)*$/

/** The rules that hold for a field: its own before the one of its type, since the first pattern counts. */
export function rulesFor(type: InputType | undefined, own: readonly InputRule[] = []): readonly InputRule[] {
  if (type !== 'email') return own
  const message = own.find((rule) => rule.type === 'email')?.message ?? '邮箱格式不合法'
  return [...own, { pattern: EMAIL, message }]
}

/** What is wrong with an empty text; an empty answer means nothing. */
export function requiredError(text: string, rules: readonly InputRule[], required = false): string {
  if (text) return ''
  const rule = rules.find((each) => 'required' in each)
  if (rule) return rule.message ?? ''
  return required ? '不能为空' : ''
}

/** What is wrong with the form of a text; an empty answer means nothing. */
export function patternError(text: string, rules: readonly InputRule[]): string {
  const rule = rules.find((each) => 'pattern' in each)
  // A fresh expression each time: one with a global flag would go on from its last match.
  if (!text || !rule?.pattern || new RegExp(rule.pattern).test(text)) return ''
  return rule.message ?? ''
}

export const keyboards = {
  text: 'default',
  number: 'numeric',
  password: 'default',
  email: 'email-address',
} as const
