import type { HeldFile } from '@/services/uploadFiles'
import { publishDocument } from './publishDocument'

const mockParts: unknown[] = []
jest.mock('@/platform/files', () => ({
  appendFile: async (_form: FormData, field: string, { uri, name }: { uri: string; name: string }) =>
    mockParts.push([field, uri, name]),
}))

const file = (fileKey: string) => ({ fileKey, url: `https://files.example/${fileKey}?sign=1.2` })
const stored = [file('a+b&c.png'), file('plan.pdf'), file('d,e.png')]
const [first, plan, second] = stored.map(({ fileKey, url }): HeldFile => ({ uri: url, key: fileKey }))

const publish = async (pictures: unknown[], pdfs: unknown[], known = stored) => {
  mockParts.length = 0
  const answer = { code: '00000', data: { subMatter: { username: '吴建松' } } }
  const send = jest.spyOn(globalThis, 'fetch').mockResolvedValue({ json: async () => answer } as Response)
  const held = { pictures: pictures as HeldFile[], pdfs: pdfs as HeldFile[] }
  const publication = { stationId: '10014', id: 1001423, businessDate: '2026-06-15', stored: known, ...held }
  await publishDocument('2.0', 'token', publication, new AbortController().signal)
  const [address, { body, headers } = {}] = send.mock.lastCall ?? []
  const [, query] = String(address).split('/api/process-control/progress/sub/finish?businessDate=2026-06-15&')
  return { query, hasBody: body !== undefined, token: (headers as Record<string, string>)['access-token'] }
}

test('a first publication sends its files, named by their places', async () => {
  expect(await publish([{ uri: 'blob:1' }], [{ uri: 'blob:2', name: '交底.pdf' }], [])).toEqual({
    query: 'subMatterId=1001423&thingId=10014&isFirstTime=true',
    hasBody: true,
    token: 'token',
  })
  expect(mockParts).toEqual([
    ['file', 'blob:1', 'img0.jpg'],
    ['file', 'blob:2', 'pdf0.pdf'],
  ])
})

test.each([
  ['what was taken out, pictures first and each key as one', [], [], false, 'a%2Bb%26c.png,d%2Ce.png,plan.pdf'],
  ['only what is new', [first, second, { uri: 'blob:1' }], [plan], true, undefined],
  ['nothing but a new date', [first, second], [plan], false, undefined],
])('a later publication sends %s', async (_case, pictures, pdfs, hasBody, removed) => {
  const query = `subMatterId=1001423&thingId=10014&isFirstTime=false${removed ? `&fileKeys=${removed}` : ''}`
  expect(await publish(pictures, pdfs)).toMatchObject({ query, hasBody })
  expect(mockParts).toEqual(hasBody ? [['file', 'blob:1', 'img2.jpg']] : [])
})
