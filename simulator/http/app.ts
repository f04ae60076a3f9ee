import { createReadStream, existsSync, statSync } from 'node:fs'
import { type IncomingMessage, type ServerResponse, request as send } from 'node:http'
import { connect } from 'node:net'
import { extname, join, normalize, resolve } from 'node:path'
import type { Duplex } from 'node:stream'

/** Where the app comes from: a built folder, or the development server behind this one. */
export interface AppSource {
  answer(request: IncomingMessage, response: ServerResponse): void
  upgrade?(request: IncomingMessage, socket: Duplex, head: Buffer): void
}

export const appFrom = (source: string): AppSource =>
  /^https?:/.test(source) ? developmentServer(new URL(source)) : builtFolder(resolve(source))

/** What a file is, by its extension. */
export const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.pdf': 'application/pdf',
  '.gif': 'image/gif',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.mp4': 'video/mp4',
}

function builtFolder(folder: string): AppSource {
  return {
    answer(request, response) {
      // An absolute path cannot climb above its root.
      const path = normalize(decodeURIComponent(new URL(request.url ?? '/', 'http://app').pathname))
      const wanted = join(folder, path)
      const isFile = existsSync(wanted) && statSync(wanted).isFile()
      if (!isFile && extname(path)) return void response.writeHead(404).end()
      const file = isFile ? wanted : join(folder, 'index.html')
      if (!existsSync(file))
        return void response.writeHead(503, { 'content-type': types['.html'] }).end(`应用尚未构建：${folder}`)
      // Bundles carry a hash of their content in their names.
      const caching = path.startsWith('/_expo/static/') ? 'max-age=31536000, immutable' : 'no-cache'
      response.writeHead(200, {
        'content-type': types[extname(file)] ?? 'application/octet-stream',
        'cache-control': caching,
      })
      createReadStream(file).pipe(response)
    },
  }
}

function developmentServer(target: URL): AppSource {
  const headers = (request: IncomingMessage) => ({ ...request.headers, host: target.host })
  return {
    answer(request, response) {
      const { method, url: path } = request
      const forwarded = send({ hostname: target.hostname, port: target.port, method, path, headers: headers(request) })
      forwarded.on('response', (answer) => {
        response.writeHead(answer.statusCode ?? 502, answer.headers)
        answer.pipe(response)
      })
      forwarded.on('error', () => {
        response
          .writeHead(502, { 'content-type': types['.html'] })
          .end(`开发服务器尚未就绪：${target.href}，请稍后刷新。`)
      })
      request.pipe(forwarded)
    },
    upgrade(request, socket, head) {
      const upstream = connect(Number(target.port), target.hostname, () => {
        const lines = Object.entries(headers(request)).map(([name, value]) => `${name}: ${value}`)
        upstream.write(`${request.method} ${request.url} HTTP/1.1\r\n${lines.join('\r\n')}\r\n\r\n`)
        upstream.write(head)
        upstream.pipe(socket).pipe(upstream)
      })
      upstream.on('error', () => socket.destroy())
      socket.on('error', () => upstream.destroy())
    },
  }
}
