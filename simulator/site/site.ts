/*
 * Tries one kind of address after another and answers with the first that fits: fixed pages, the
 * simulator's controls, support apps, map data, stored files and pictures. The result is true once
 * an answer was sent. When nothing fits it is false and the response is untouched, so the caller
 * can still answer.
 */
import type { IncomingMessage, ServerResponse } from 'node:http'
import { PICTURES } from '../http/call'
import type { Simulator } from '../server'
import { FILES } from '../world/files'
import { control, controlPage } from './control'
import { storedFile } from './files'
import { mapAnswer } from './map'
import { download, learning, questionnaire } from './pages'
import { pictureFile } from './pictures'
import { protocols } from './protocols'
import { supportApp } from './support'

const HTML = 'text/html; charset=utf-8'

const pages: Record<string, (simulator: Simulator) => string> = {
  '/simulator': controlPage,
  '/protocol_h5/': protocols,
  '/questionnaire': questionnaire,
  '/learning': learning,
  '/download': download,
}

/** Answers the platform's own web pages and pictures, and says whether the address is one of them. */
export async function site(request: IncomingMessage, response: ServerResponse, simulator: Simulator) {
  // The request carries only a path, which URL cannot parse without a base.
  const url = new URL(request.url ?? '/', simulator.url)
  const { pathname, searchParams } = url
  // Returns true so that a route can answer and finish in one statement.
  const send = (type: string, content: string | Buffer) => {
    response.writeHead(200, { 'content-type': type }).end(content)
    return true
  }

  // Only an exact path counts, with its closing slash where the table has one.
  const page = pages[pathname]?.(simulator)
  if (page) return send(HTML, page)
  if (pathname.startsWith('/simulator/'))
    return send('application/json; charset=utf-8', JSON.stringify(await control(request, simulator)))
  if (pathname.startsWith('/mobile/')) {
    const account = simulator.sessions.whose(searchParams.get('ptoken') ?? '')
    const app = supportApp(pathname, simulator.world, account)
    // An unknown app falls through to the checks below.
    if (app) return send(HTML, app)
  }
  const found = mapAnswer(url)
  if (found) return send('application/json; charset=utf-8', JSON.stringify(found))
  if (pathname.startsWith(FILES)) {
    // The status comes with the file, so send, which is fixed to 200, does not fit here.
    const { status, type, content } = await storedFile(url, simulator.world)
    response.writeHead(status, { 'content-type': type }).end(content)
    return true
  }
  if (pathname.startsWith(PICTURES)) {
    const name = pathname.slice(PICTURES.length).replace('.png', '')
    const picture = await pictureFile(name, `http://${request.headers.host}/download`)
    if (picture) return send('image/png', picture)
  }
  return false
}
