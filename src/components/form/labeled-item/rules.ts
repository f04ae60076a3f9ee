export interface FormRule {
  required?: boolean
  type?: 'email'
  pattern?: RegExp
  /** Answers true for a value that is wrong. */
  validator?: (value: unknown) => boolean
  /** Shown while the rule fails. */
  message?: string
}

const EMAIL = /^[\w.-]+@[a-z\d-]+(\.[a-z\d-]+)*\.[a-z\d]{2,6}$/i

/** Nothing, or an empty text or list; 0 is a value. */
const isEmpty = (value: unknown) =>
  value === null || ((typeof value === 'string' || Array.isArray(value)) && value.length === 0)

/** The first rule that a value breaks. One that was never set breaks none. */
export function failingRule(value: unknown, rules: readonly FormRule[] = []): FormRule | undefined {
  if (value === undefined) return undefined
  const text = String(value ?? '')
  return rules.find(
    ({ required, type, pattern, validator }) =>
      (required && isEmpty(value)) ||
      (type === 'email' && !EMAIL.test(text)) ||
      // Not `test`, which would go on from its last place in a global pattern.
      (pattern && text.search(pattern) < 0) ||
      validator?.(value),
  )
}
