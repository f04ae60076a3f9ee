export interface Upload {
  name: string
  type: string
  content: Buffer
}

/** Files that users sent; each is kept under a key and can be looked at again. */
export class Uploads {
  private readonly files = new Map<string, Upload>()

  /** The key ends in the file's name: its kind can be told from an address. */
  keep(file: Upload) {
    const key = `${Date.now().toString(36)}${this.files.size + 1}-${file.name.replace(/.*[/\\]/, '')}`
    this.files.set(key, file)
    return key
  }

  get(key: string) {
    return this.files.get(key)
  }
}
