const HIDDEN = '***'

/** Names under which credentials travel, as fields or in the query of an address. */
const SECRET = /^(pwd|[\w-]*(password|token))$/i
/** An apostrophe may stand in a password: addresses leave it as it is. */
const SECRET_IN_QUERY = /([?&](?:pwd|code|[\w-]*(?:password|token|secret|sig|sign|signature|auth[_-]?key))=)[^&#\s"]*/gi
const SECRET_IN_JSON = /("(?:pwd|[\w-]*(?:password|token))":)"(?:[^"\\]|\\.)*"/gi
/** The inverter control takes its password as a part of the path. */
const PASSWORD_IN_PATH = /(\/command\/down\/)[^/?#\s"]+/g

/** A `code` beside a phone number is the one that was sent to it. */
const isSecret = (field: string, record: object) => SECRET.test(field) || (field === 'code' && 'phone' in record)

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype

/**
 * A copy without passwords, tokens and login codes: everything that is logged or reported passes through here.
 * Longer lists than `rows` are cut.
 */
export function redact(value: unknown, rows = Number.POSITIVE_INFINITY): unknown {
  if (typeof value === 'string')
    return value
      .replace(SECRET_IN_QUERY, `$1${HIDDEN}`)
      .replace(SECRET_IN_JSON, `$1"${HIDDEN}"`)
      .replace(PASSWORD_IN_PATH, `$1${HIDDEN}`)
  if (Array.isArray(value)) {
    const shown = value.slice(0, rows).map((row) => redact(row, rows))
    return value.length > rows ? [...shown, `… ${value.length - rows} more`] : shown
  }
  if (!isRecord(value)) return value
  return Object.fromEntries(
    Object.entries(value).map(([field, data]) => [field, isSecret(field, value) ? HIDDEN : redact(data, rows)]),
  )
}
