import { randomUUID } from 'node:crypto'

export interface Upload {
  name: string
  type: string
  content: Buffer
}

/** Files that users sent; each is kept under a key and can be looked at again. */
export class Uploads {
  private readonly files = new Map<string, Upload>()

  keep(file: Upload) {
    const key = randomUUID()
    this.files.set(key, file)
    return key
  }

  get(key: string) {
    return this.files.get(key)
  }
}
