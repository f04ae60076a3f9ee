import { act, render, screen } from '@testing-library/react-native'
import { Text } from '@/components/text/Text'
import { storage } from '@/platform/storage'
import { profiles } from '@/workspace/profile'
import type { Workspace } from '@/workspace/types'
import { WorkspaceContext } from '@/workspace/useWorkspace'
import {
  updateCurrentTavioKestleVersion,
  updatePermissionList,
  updateStationPermissionList,
  updateUserInfo,
} from './actions'
import { appStorage } from './appStorage'
import { checkPermission } from './checkPermission'
import { TavioKestleVersion } from './productApps'
import { StoreProvider } from './StoreProvider'
import { emptySession, stores } from './stores'

const allowed = (componentId: string) => ({ componentId, enable: true })

function Shown({ id, list }: { id: string; list?: ReturnType<typeof allowed>[] }) {
  return <Text>{String(checkPermission(id, list))}</Text>
}

afterEach(emptySession)

describe('the storage', () => {
  const load = (key: string) => appStorage.load({ key })

  test('keeps any value, and rejects where nothing is stored', async () => {
    await expect(load('a')).rejects.toThrow('"a"')
    for (const data of [false, '', 0, { list: [1, '文'] }]) {
      await appStorage.save({ key: 'a', data })
      expect(await load('a')).toEqual(data)
    }
    await appStorage.remove({ key: 'a' })
    await expect(load('a')).rejects.toThrow()
  })

  test('wraps values in a record that may be copied as text', async () => {
    await appStorage.save({ key: 'b', data: 'x' })
    const text = await storage.getItem('b')
    expect(text).toBe('{"rawData":"x"}')
    await appStorage.remove({ key: 'b' })
    await storage.setItem('b', text ?? '')
    expect(await load('b')).toBe('x')
  })

  test('a change of what was loaded stays with whoever made it', async () => {
    await appStorage.save({ key: 'c', data: { n: 1 } })
    Object.assign(await appStorage.load<object>({ key: 'c' }), { n: 2 })
    expect(await load('c')).toEqual({ n: 1 })
  })

  test('a slow read does not bring back what is removed meanwhile', async () => {
    await storage.setItem('d', '{"rawData":"old"}')
    const [read] = [load('d'), appStorage.remove({ key: 'd' })]
    expect(await read).toBe('old')
    await expect(load('d')).rejects.toThrow()
  })
})

describe('the stores', () => {
  test('an action replaces its part of one workspace', () => {
    stores['3.0'].dispatch(updateUserInfo({ id: '1', name: 'a' }))
    stores['3.0'].dispatch(updateUserInfo({ id: '2' }))
    expect(stores['3.0'].getState().user).toEqual({ id: '2' })
    expect(stores['2.0'].getState().user).toEqual({})
  })

  test('a choice of product app is remembered and leaves the list alone', async () => {
    const { tavioKestleVersion: before } = stores['3.0'].getState()
    stores['3.0'].dispatch(updateCurrentTavioKestleVersion(TavioKestleVersion.powermonitor))
    expect(stores['3.0'].getState().tavioKestleVersion).toEqual({ ...before, current: 'Tavio-Kestle-Powermonitor' })
    expect(await appStorage.load({ key: 'currentProductVersion' })).toBe('Tavio-Kestle-Powermonitor')
  })

  test('nothing of a session is left but the way to navigate', () => {
    const navigationRef = { getCurrentRoute: () => undefined }
    for (const store of Object.values(stores)) {
      store.dispatch({ type: 'setRef', data: navigationRef })
      store.dispatch(updateUserInfo({ id: '1' }))
      store.dispatch(updatePermissionList([allowed('a')]))
    }
    emptySession()
    for (const store of Object.values(stores))
      expect(store.getState()).toMatchObject({ user: {}, permission: [], accessToken: '', navigationRef })
  })
})

describe('permissions', () => {
  async function show(workspace: Workspace, element: React.ReactElement) {
    await render(
      <WorkspaceContext value={profiles[workspace]}>
        <StoreProvider>{element}</StoreProvider>
      </WorkspaceContext>,
    )
  }

  test.each<[Workspace, string, ReturnType<typeof allowed>[] | undefined, string]>([
    ['3.0', 'own', undefined, 'true'],
    ['3.0', 'other', undefined, 'undefined'],
    ['3.0', 'own', [], 'undefined'],
    ['3.0', 'own', [allowed('other')], 'undefined'],
    ['2.0', 'own', undefined, 'true'],
    ['2.0', 'own', [], 'true'],
    ['2.0', 'own', [allowed('other')], 'undefined'],
  ])('in "%s", "%s" with the list %p is %s', async (workspace, id, list, enabled) => {
    // The first entry of an id counts.
    stores[workspace].dispatch(updatePermissionList([allowed('own'), { componentId: 'own', enable: false }]))
    await show(workspace, <Shown id={id} list={list} />)
    screen.getByText(enabled)
  })

  test('screens follow a change', async () => {
    await show('3.0', <Shown id="own" />)
    screen.getByText('undefined')
    await act(() => void stores['3.0'].dispatch(updatePermissionList([allowed('own')])))
    screen.getByText('true')
  })

  test('"2.0" keeps no permissions of a station', () => {
    stores['2.0'].dispatch(updateStationPermissionList([allowed('a')]))
    expect(stores['2.0'].getState()).not.toHaveProperty('stationPermission')
  })
})
