import type { AxiosResponse } from 'axios'
import type { ClientRules } from '@/workspace/client'
import { redact } from './redact'

/** Enough to see what came; whole lists of stations would hold up the app. */
const ROWS = 5

/** Whoever has the address that this endpoint answers is logged in on the learning site. */
const ANSWERS_A_LOGIN = /\/no_auth_url\//

export function logResponse({ config, data }: AxiosResponse, { title, params }: ClientRules['log']) {
  const { 'access-token': _token, ...headers } = config.headers
  const line = `--------- ${title} -------------------`
  console.log(line)
  console.log('Request URL: ', redact(config.url))
  console.log('Request HEADRS: ', headers)
  if (params) console.log('Request Params: ', redact(config.params, ROWS))
  console.log('Request Data: ', params ? redact(config.data, ROWS) : JSON.stringify(redact(config.params, ROWS)))
  console.log('Response Data: ', ANSWERS_A_LOGIN.test(config.url ?? '') ? '***' : redact(data, ROWS))
  console.log(line)
}
