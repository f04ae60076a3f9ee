type Params = Record<string, unknown>

/** Ids travel as numbers and as texts; both name the same thing. */
function told(params: object | undefined, name: string) {
  const value = (params as Params | undefined)?.[name] ?? ''
  return typeof value === 'object' ? JSON.stringify(value) : String(value)
}

/** What the params say a screen is about, as one text. */
export const subjectOf = (subject: readonly string[], params?: object) =>
  JSON.stringify(subject.map((name) => told(params, name)))

/** Results of a pick, for one, name none. */
export const namesSubject = (subject: readonly string[], params?: object) =>
  subject.some((name) => params && name in params)

/**
 * Whether params name another subject than those of an open screen. A station alone is another subject than one of its
 * systems.
 */
export const isOtherSubject = (subject: readonly string[], known?: object, next?: object) =>
  namesSubject(subject, next) && subjectOf(subject, known) !== subjectOf(subject, next)
