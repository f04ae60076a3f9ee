/** The extension of a path or address, without its query; the whole name where there is none. */
export function getFileExt(path: string): string {
  const name = path.slice(path.lastIndexOf('/') + 1)
  const [extension = ''] = name.slice(name.lastIndexOf('.') + 1).split('?')
  return extension
}

export function getUploadImageFormData(uris: readonly string[]): FormData {
  const form = new FormData()
  for (const [index, uri] of uris.entries()) {
    // The toolkit's forms take a file by its address.
    form.append('file', { uri, type: 'multipart/form-data', name: `img${index}.jpg` } as unknown as Blob)
  }
  return form
}
