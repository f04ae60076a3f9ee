import { fileName } from './fileName'
import type { FilePart } from './files'
import { mimeType } from './mimeType'

export type { FilePart }

async function read(uri: string): Promise<Blob> {
  // Without an address the app's own page would answer.
  if (!uri) throw new Error('There is no file to read.')
  const answer = await fetch(uri)
  if (!answer.ok) throw new Error(`The file cannot be read: ${answer.status}`)
  return answer.blob()
}

export async function appendFile(form: FormData, field: string, { uri, name, type }: FilePart): Promise<void> {
  form.append(field, new File([await read(uri)], name, { type }))
}

export async function readBase64(uri: string): Promise<string> {
  const blob = await read(uri)
  return new Promise((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result).replace(/^[^,]*,/, ''))
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(blob)
  })
}

/** The browser puts the file where it puts all downloads, and does not tell the folder. */
export async function downloadForUser(url: string, givenName: string): Promise<string | undefined> {
  const name = fileName(givenName)
  const link = document.createElement('a')
  link.href = URL.createObjectURL(new Blob([await read(url)], { type: mimeType(name) }))
  link.download = name
  link.click()
  URL.revokeObjectURL(link.href)
  return `Download/${name}`
}

export async function downloadFile(url: string, name: string): Promise<string> {
  return URL.createObjectURL(new Blob([await read(url)], { type: mimeType(name) }))
}

export async function openFile(uri: string): Promise<void> {
  window.open(uri, '_blank', 'noopener')
}
