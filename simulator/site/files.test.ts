import { samples } from '../world/files'
import { World } from '../world/world'
import { storedFile } from './files'

test('a stored file has an address that anybody can read, until it expires', async () => {
  const world = new World()
  const { uploads, files } = world
  const read = (address: string) => storedFile(new URL(address, 'http://localhost'), world)
  // As the app sends them: the parts of a form don't tell their type, and a name may hold anything.
  const content = Buffer.from('picture')
  const key = uploads.keep({ name: '../屋顶 #1.JPG', type: 'multipart/form-data', content })
  const address = files.addressOf(key)
  expect(address).toMatch(/\.JPG\?/)
  expect(await read(address)).toEqual({ status: 200, type: 'image/jpeg', content })
  expect(await read(address.replace(/expires=\d+/, 'expires=9999999999999'))).toMatchObject({ status: 403 })
  expect(await read(files.addressOf('nothing.pdf'))).toMatchObject({ status: 404 })
  for (const sample of [samples.document, samples.pictures[0]])
    expect(await read(files.addressOf(sample))).toMatchObject({ status: 200 })
})
