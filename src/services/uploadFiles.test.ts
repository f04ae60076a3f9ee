import { appendFile } from '@/platform/files'
import { CANCELED } from '@/utils/failures'
import { appendNewPictures, type HeldFile, uploadFiles } from './uploadFiles'
import type { Run } from './useRequest'

jest.mock('@/platform/files', () => ({ appendFile: jest.fn() }))
const append = jest.mocked(appendFile)

const stored: HeldFile = { uri: 'https://files.example/old.jpg?sign=1', key: 'old' }
const blob = (name: string): HeldFile => ({ uri: `blob:${name}`, name, type: 'image/png' })

/** Answers each upload when the test says so. */
function platform() {
  const calls: { answer(key: string): void; refuse(reason: unknown): void; progress(share: number): void }[] = []
  const upload = jest.fn(
    (_form, config) =>
      new Promise((resolve, reject) =>
        calls.push({
          answer: (data) => resolve({ code: '00000', errorMsg: '', data }),
          refuse: reject,
          progress: (share) => config?.onProgress?.(share),
        }),
      ),
  ) as jest.MockedFunction<Run<string>>
  return { calls, upload }
}
const settle = () => new Promise(setImmediate)
beforeEach(() => append.mockClear())

test('new files go a few at a time and in order, and keep their places whichever arrives first', async () => {
  const { calls, upload } = platform()
  const heard: number[] = []
  const files = [blob('a'), stored, { ...blob('b'), from: 'camera' as const }, blob('c')]
  const sent = uploadFiles(files, upload, { atOnce: 2, onProgress: (share) => heard.push(share) })
  await settle()
  expect(append.mock.calls.map(([, , { name }]) => name)).toEqual(['a', 'b'])
  calls[0]?.progress(0.5)
  calls[1]?.answer('B')
  await settle()
  calls[2]?.answer('C')
  calls[0]?.answer('A')
  await expect(sent).resolves.toEqual([
    { key: 'A', isAddWatermark: false },
    stored,
    { key: 'B', isAddWatermark: true },
    { key: 'C', isAddWatermark: false },
  ])
  expect([heard[0], heard.at(-1)]).toEqual([1.5 / 4, 1])
})

test.each([
  ['系统繁忙', '第2张图片未能上传：系统繁忙'],
  [CANCELED, CANCELED],
])('after the failure "%s" no further file is sent', async (reason, told) => {
  const { calls, upload } = platform()
  const sent = uploadFiles([blob('a'), blob('b'), blob('c')], upload, { atOnce: 2 })
  await settle()
  calls[1]?.refuse(reason)
  await expect(sent).rejects.toBe(told)
  calls[0]?.answer('A')
  await settle()
  expect(upload).toHaveBeenCalledTimes(2)
})

test('one form takes the new pictures alone, named by their places', async () => {
  const form = new FormData()
  await appendNewPictures(form, 'pictureFiles', [stored, blob('a'), blob('b')])
  expect(append.mock.calls.map(([, field, { uri, name }]) => [field, uri, name])).toEqual([
    ['pictureFiles', 'blob:a', 'img1.jpg'],
    ['pictureFiles', 'blob:b', 'img2.jpg'],
  ])
})
