import { Platform } from 'react-native'
import BlobUtil from 'react-native-blob-util'
import { downloadForUser } from './files'

jest.mock('expo-file-system', () => ({
  Paths: { cache: 'file:///cache' },
  File: class {
    uri: string
    exists = true
    static downloadFileAsync = jest.fn()
    delete = jest.fn()
    constructor(folder: string, name: string) {
      this.uri = `${folder}/${name}`
    }
  },
}))
jest.mock('react-native-blob-util', () => ({
  fs: { dirs: { LegacyDownloadDir: '/Download' }, stat: jest.fn() },
  MediaCollection: { copyToMediaStore: async () => 'content://media/7' },
}))

test.each([
  ['the name that the phone gave it', async () => ({ path: '/Download/账单 (1).pdf' }), '/Download/账单 (1).pdf'],
  ['its own name where the phone does not tell', () => Promise.reject(new Error()), '/Download/账单.pdf'],
])('a saved file is told by %s', async (_case, stat, path) => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(34)
  jest.mocked(BlobUtil.fs.stat).mockImplementation(stat as never)
  expect(await downloadForUser('https://files.example/a.pdf', '账单.pdf')).toBe(path)
})
