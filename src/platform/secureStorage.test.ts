import { secureStorage } from './secureStorage'

jest.unmock('./secureStorage')

const mockItems = new Map<string, string>()
/** Those whose key still encrypts. */
let mockWorks = (_service: string) => true
const mockPlace = (key: string, { keychainService = 'first' } = {}) => `${keychainService}-${key}`

jest.mock('expo-secure-store', () => ({
  getItemAsync: async (...place: [string]) => mockItems.get(mockPlace(...place)) ?? null,
  deleteItemAsync: async (...place: [string]) => mockItems.delete(mockPlace(...place)),
  setItemAsync: async (key: string, value: string, options: { keychainService?: string }) => {
    if (!mockWorks(options.keychainService ?? 'first')) throw new Error('Could not encrypt the value')
    mockItems.set(mockPlace(key, options), value)
  },
}))

test('a token is kept however often the key that encrypts it goes bad', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const now = jest.spyOn(Date, 'now').mockReturnValue(1)
  mockItems.set('first-token', 'of an older version')
  expect(await secureStorage.getItem('token')).toBe('of an older version')

  mockWorks = (service) => service !== 'first'
  await secureStorage.setItem('token', 'second')
  expect(await secureStorage.getItem('token')).toBe('second')

  now.mockReturnValue(2)
  mockWorks = () => false
  await expect(secureStorage.setItem('token', 'third')).rejects.toThrow('encrypt')
  expect(await secureStorage.getItem('token')).toBe('second')
  mockWorks = (service) => service === '2'
  await secureStorage.setItem('token', 'third')
  expect(await secureStorage.getItem('token')).toBe('third')

  await secureStorage.removeItem('token')
  expect(await secureStorage.getItem('token')).toBe(null)
})
