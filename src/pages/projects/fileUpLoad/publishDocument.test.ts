import axios, { type AxiosProgressEvent, type AxiosRequestConfig } from 'axios'
import type { HeldFile } from '@/services/uploadFiles'
import { UNCERTAIN } from '@/utils/failures'
import { hasArrived, publishDocument } from './publishDocument'

const mockParts: unknown[] = []
jest.mock('@/platform/files', () => ({
  appendFile: async (_form: FormData, field: string, { uri, name }: { uri: string; name: string }) =>
    mockParts.push([field, uri, name]),
}))

const file = (fileKey: string) => ({ fileKey, url: `https://files.example/${fileKey}?sign=1.2` })
const stored = [file('a+b&c.png'), file('plan.pdf'), file('d,e.png')]
const [first, plan, second] = stored.map(({ fileKey, url }): HeldFile => ({ uri: url, key: fileKey }))

const post = jest.spyOn(axios, 'post')
const place = { stationId: '10014', periodId: 2, id: 1001423 }
const publish = async (pictures: unknown[], pdfs: unknown[], known = stored) => {
  mockParts.length = 0
  const held = { pictures: pictures as HeldFile[], pdfs: pdfs as HeldFile[] }
  const publication = { ...place, businessDate: '2026-06-15', stored: known, ...held }
  await publishDocument('2.0', 'token', publication, new AbortController().signal)
  const [address, body, { headers } = {}] = post.mock.lastCall ?? []
  const [, query] = String(address).split('/api/process-control/progress/sub/finish?businessDate=2026-06-15&')
  return { query, hasBody: body !== undefined, token: (headers as Record<string, string>)['access-token'] }
}

beforeEach(() => post.mockResolvedValue({ status: 200, data: { code: '00000' } }))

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

test.each<[string, object | Error, unknown]>([
  ['a refusal', { status: 200, data: { code: 'A0220' } }, new Error('The document is refused: A0220')],
  ['a form too large for whoever passes it on', { status: 413 }, new Error('The document is refused: 413')],
  ['a broken line', new Error('Network Error'), UNCERTAIN],
  ['a platform that is out of order', { status: 502, data: '<html>' }, UNCERTAIN],
  ['somebody else who answers', { status: 200, data: '<html>' }, UNCERTAIN],
])('after %s it rejects with its own reason', async (_case, answer, reason) => {
  post.mockImplementation(() => (answer instanceof Error ? Promise.reject(answer) : Promise.resolve(answer)))
  await expect(publish([first], [])).rejects.toEqual(reason)
})

test.each<[string, unknown[], number | undefined, boolean]>([
  ['half of which has left the phone is given up', [{ uri: 'blob:1' }], 0.5, true],
  ['that has left the phone runs on', [{ uri: 'blob:1' }], 1, false],
  ['without files runs on', [first], undefined, false],
])('when its user leaves, a form %s', async (_case, pictures, progress, isGivenUp) => {
  jest.useFakeTimers()
  const leaving = new AbortController()
  let call: AxiosRequestConfig = {}
  post.mockImplementation(async (_address, _form, config = {}) => {
    call = config
    if (progress) config.onUploadProgress?.({ progress } as AxiosProgressEvent)
    leaving.abort()
    return { status: 200, data: { code: '00000' } }
  })
  const held = { pictures: pictures as HeldFile[], pdfs: [] }
  await publishDocument('2.0', 'token', { ...place, businessDate: '2026-06-15', stored, ...held }, leaving.signal)
  expect(call.signal?.aborted).toBe(isGivenUp)
  // An answer that never comes is not waited for.
  jest.runAllTimers()
  expect(call.signal?.aborted).toBe(true)
  jest.useRealTimers()
})

test.each([
  [true, '2026-06-15', ['a+b&c.png', 'plan.pdf', 'new.jpg']],
  [true, '2026-06-15 00:00:00', ['a+b&c.png', 'plan.pdf', 'new.jpg']],
  [false, '2026-06-15', ['a+b&c.png', 'plan.pdf']],
  [false, '2026-06-15', ['a+b&c.png', 'plan.pdf', 'd,e.png']],
  [false, '2026-06-15', ['a+b&c.png', 'd,e.png', 'new.jpg']],
  [false, '2026-06-14', ['a+b&c.png', 'plan.pdf', 'new.jpg']],
  [false, undefined, undefined],
])('it has arrived (%s) where the platform tells of %s and %j', (arrived, businessDate, fileKeys) => {
  const held = { pictures: [first, { uri: 'blob:1' }], pdfs: [plan] } as { pictures: HeldFile[]; pdfs: HeldFile[] }
  const publication = { ...place, businessDate: '2026-06-15', stored, ...held }
  expect(hasArrived(publication, { id: place.id, businessDate, fileKeys })).toBe(arrived)
})
