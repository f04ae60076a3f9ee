/** The extension in lower case; the whole name where there is none. A signed address has dots in its query. */
export function getFileExt(path: string): string {
  const [address = ''] = path.split('?')
  const name = address.slice(address.lastIndexOf('/') + 1)
  return name.slice(name.lastIndexOf('.') + 1).toLowerCase()
}

/** A name as it was before an address took it in. */
export function unescaped(name?: string): string | undefined {
  try {
    return name && decodeURIComponent(name)
  } catch {
    // It holds a percent sign of its own.
    return name
  }
}

export function getUploadImageFormData(uris: readonly string[]): FormData {
  const form = new FormData()
  for (const [index, uri] of uris.entries()) {
    // The toolkit's forms take a file by its address.
    form.append('file', { uri, type: 'multipart/form-data', name: `img${index}.jpg` } as unknown as Blob)
  }
  return form
}
