import type { IncomingMessage } from 'node:http'
import { buffer } from 'node:stream/consumers'
import type { Upload } from '../world/uploads'

interface Body {
  body: unknown
  uploads: Upload[]
}

/** Reads what a call carries: JSON, or the fields and files of a form. */
export async function readBody(request: IncomingMessage): Promise<Body> {
  const content = await buffer(request)
  if (content.length === 0) return { body: undefined, uploads: [] }
  const type = request.headers['content-type'] ?? ''
  if (type.startsWith('multipart/form-data')) return readForm(content, type)
  try {
    return { body: JSON.parse(content.toString()), uploads: [] }
  } catch {
    return { body: content.toString(), uploads: [] }
  }
}

async function readForm(content: Buffer, type: string): Promise<Body> {
  // React Native's types describe another FormData.
  const form = (await new Response(new Uint8Array(content), {
    headers: { 'content-type': type },
  }).formData()) as unknown as Iterable<[string, string | File]>
  const fields: Record<string, string> = {}
  const uploads: Upload[] = []
  for (const [name, value] of form) {
    if (typeof value === 'string') fields[name] = value
    else uploads.push({ name: value.name, type: value.type, content: Buffer.from(await value.arrayBuffer()) })
  }
  return { body: fields, uploads }
}
