import { alert } from '@/platform/alert'
import { type CameraPermission, cameraPermission } from '@/platform/cameraPermission'
import { requestStorage } from '@/platform/storagePermission'
import { system } from '@/platform/system'
import { getCameraPermission, hasReadWritePermission } from './mediaPermission'

jest.mock('@/platform/alert', () => ({ alert: jest.fn() }))
jest.mock('@/platform/appSettings', () => ({ openAppSettings: jest.fn() }))
jest.mock('@/platform/cameraPermission', () => ({ cameraPermission: { get: jest.fn(), request: jest.fn() } }))
jest.mock('@/platform/photoLibrary', () => ({ LIBRARY_DENIED: 'denied' }))
jest.mock('@/platform/storagePermission', () => ({ requestStorage: jest.fn() }))
jest.mock('@/platform/system', () => ({ ...jest.requireActual('@/platform/system'), system: jest.fn() }))

const navigation = { isFocused: jest.fn(() => true), canGoBack: jest.fn(() => true), goBack: jest.fn() }
const alerted = () => jest.mocked(alert).mock.calls.map(([title]) => title)

beforeEach(() => jest.clearAllMocks())

test.each<[ReturnType<typeof system>, CameraPermission, CameraPermission | undefined, string[]]>([
  ['android', 'authorized', undefined, []],
  ['android', 'denied', 'authorized', []],
  ['android', 'denied', 'denied', ['相机权限未开启']],
  ['android', 'restricted', undefined, []],
  ['ios', 'not-determined', 'denied', ['相机权限未开启']],
  ['ios', 'denied', undefined, ['相机权限未开启']],
])('on %s a camera that is %s is asked for (%s) and told of: %j', async (phone, held, answer, alerts) => {
  jest.mocked(system).mockReturnValue(phone)
  jest.mocked(cameraPermission.get).mockResolvedValue(held)
  jest.mocked(cameraPermission.request).mockResolvedValue(answer ?? 'authorized')
  expect(await getCameraPermission(navigation)).toBe(answer ?? held)
  expect(cameraPermission.request).toHaveBeenCalledTimes(answer ? 1 : 0)
  expect(alerted()).toEqual(alerts)
})

test('only a refusal of the photos is told, and "取消" leaves the screen while it is in front and another lies below', async () => {
  for (const answer of [true, undefined, false]) {
    jest.mocked(requestStorage).mockResolvedValue(answer)
    expect(await hasReadWritePermission(navigation)).toBe(answer)
  }
  navigation.isFocused.mockReturnValueOnce(false)
  expect(await hasReadWritePermission(navigation)).toBe(false)
  expect(alerted()).toEqual(['照片权限未开启'])
  const [cancel] = jest.mocked(alert).mock.calls[0]?.[2] ?? []
  for (const reason of [navigation.canGoBack, navigation.isFocused]) {
    reason.mockReturnValueOnce(false)
    cancel?.onPress?.()
  }
  expect(navigation.goBack).not.toHaveBeenCalled()
  cancel?.onPress?.()
  expect(navigation.goBack).toHaveBeenCalledTimes(1)
})
