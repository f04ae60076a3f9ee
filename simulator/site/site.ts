import type { IncomingMessage, ServerResponse } from 'node:http'

/** Answers the platform's own web pages and pictures, and says whether the address is one of them. */
export async function site(request: IncomingMessage, response: ServerResponse) {
  if (!request.url?.startsWith('/simulator')) return false
  response.end('simulator')
  return true
}
