import type { FilePart } from './files'
import { mimeType } from './mimeType'

export type { FilePart }

const read = async (uri: string) => (await fetch(uri)).blob()

function download(uri: string, name: string) {
  const link = document.createElement('a')
  link.href = uri
  link.download = name
  link.click()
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
export async function saveForUser(name: string, base64: string): Promise<string | undefined> {
  const bytes = Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0))
  const uri = URL.createObjectURL(new Blob([bytes], { type: mimeType(name) }))
  download(uri, name)
  URL.revokeObjectURL(uri)
  return `Download/${name}`
}

export async function downloadFile(url: string, name: string): Promise<string> {
  return URL.createObjectURL(new Blob([await read(url)], { type: mimeType(name) }))
}

export async function openFile(uri: string): Promise<void> {
  window.open(uri, '_blank', 'noopener')
}
