export interface FilledRequest {
  reqUrl: string
  reqBody: object
  /** Required places of the URL for which the call had no value. */
  missing: string[]
}

const PLACE = /\{([\w-]+)(\?)?\}/g
/** What would lead a request elsewhere if a value held it. */
const SEPARATORS = /[/?#&\\]/g

/** Names a folder above, however it is written: no escape keeps it in its place. */
const DOTS = /^(\.|%2e){1,2}$/i

/** Whether a value is sent as it is instead of as JSON. */
export const isFileType = (value: unknown): value is FormData | Blob =>
  value instanceof FormData || value instanceof Blob

/**
 * Puts the parameters of a call where they belong: `{name}` and, if optional, `{name?}` in the URL, all others in the
 * query or the body. A value fills its place and never more; one that the caller has encoded stays as it is.
 */
export function dataConfig(url: string, params: object = {}): FilledRequest {
  const rest = new Map<string, unknown>(isFileType(params) ? [] : Object.entries(params))
  const missing: string[] = []
  const reqUrl = url.replace(PLACE, (_place, name: string, optional?: string) => {
    const value = rest.get(name)
    rest.delete(name)
    const absent = value === undefined || value === null || value === ''
    if (absent && !optional) missing.push(name)
    if (DOTS.test(String(value))) missing.push(name)
    return absent ? '' : String(value).replace(SEPARATORS, encodeURIComponent)
  })
  const file = isFileType(params) ? params : [...rest.values()].find(isFileType)
  return { reqUrl, reqBody: file ?? Object.fromEntries(rest), missing }
}
