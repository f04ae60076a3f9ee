/** @jest-environment node */
import { appendFile, downloadFile, downloadForUser, readBase64 } from './files.web'

const ADDRESS = 'https://files.example/a.pdf?sign=old'
const answer = (status: number) => {
  global.fetch = jest.fn(async () => ({ ok: status === 200, status, blob: async () => new Blob(['%PDF']) }) as Response)
}
const link = { click: jest.fn(), href: '', download: '' }
beforeAll(() => {
  global.document = { createElement: () => link } as unknown as Document
  URL.createObjectURL = () => 'blob:1'
  URL.revokeObjectURL = () => {}
})
beforeEach(() => link.click.mockClear())

test.each<[string, () => Promise<unknown>]>([
  ['sent', () => appendFile(new FormData(), 'file', { uri: ADDRESS, name: 'a.pdf', type: 'application/pdf' })],
  ['read', () => readBase64(ADDRESS)],
  ['opened', () => downloadFile(ADDRESS, 'a.pdf')],
  ['saved', () => downloadForUser(ADDRESS, 'a.pdf')],
])('the page of an expired address is never %s as the file', async (_, use) => {
  answer(403)
  await expect(use()).rejects.toThrow('403')
  expect(link.click).not.toHaveBeenCalled()
})

test('without an address there is no file', async () => {
  answer(200)
  await expect(downloadForUser('', 'a.pdf')).rejects.toThrow()
  expect(link.click).not.toHaveBeenCalled()
})

test('a file from an address reaches the user under a clean name', async () => {
  answer(200)
  await expect(downloadForUser(ADDRESS, '../账单.pdf')).resolves.toBe('Download/_账单.pdf')
  expect(link).toMatchObject({ href: 'blob:1', download: '_账单.pdf' })
  expect(link.click).toHaveBeenCalledTimes(1)
})
