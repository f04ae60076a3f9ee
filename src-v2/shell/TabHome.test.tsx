import { act, render, screen } from '@testing-library/react-native'
import { clients } from '@/services/clients'
import { api } from '@/services/endpoints/groups'
import { appStorage } from '@/store/appStorage'
import { events } from '@/utils/events'
import { profiles } from '@/workspace/profile'
import { WorkspaceContext } from '@/workspace/useWorkspace'
import TabHome from './TabHome'

jest.mock('@/components/page/PageStatusBar', () => ({ PageStatusBar: () => null }))
jest.mock('../pages/home/BankIndex/BankIndex', () => ({ BankIndex: 'BankIndex' }))
jest.mock('@/shell/routes/tables', () => {
  const names = ['CapitalIndex', 'OMDuverAveri', 'StationDetail']
  return { routeTables: { '2.0': names.map((name) => ({ name, component: name })) } }
})
jest.spyOn(console, 'log').mockImplementation()

const send = jest.spyOn(clients['2.0'], 'send')
const homePage = (data: string) => send.mockResolvedValue({ code: '00000', errorMsg: '', data } as never)

async function open(...codes: string[]) {
  await appStorage.save({ key: 'tenantIdentityList', data: codes.map((code) => ({ code })) })
  await render(
    <WorkspaceContext value={profiles['2.0']}>
      <TabHome />
    </WorkspaceContext>,
  )
}

beforeEach(() => send.mockReset())

test('the user’s own choice beats the identities, and counts at once', async () => {
  homePage('maintain')
  await open('partner', 'bank')
  expect(screen.root?.type).toBe('OMDuverAveri')
  homePage('asset_overview')
  await act(async () => events.emit('setOMSAsHome'))
  expect(screen.root?.type).toBe('BankIndex')
})

test('a failed look for the choice leaves the home of the identity', async () => {
  send.mockRejectedValue('网络不给力，请稍后重试…')
  await open('investorOwner')
  expect(screen.root?.type).toBe('CapitalIndex')
})

test('whoever has no identity sees a station, and is not asked for a choice', async () => {
  await open()
  expect(screen.root?.type).toBe('StationDetail')
  await appStorage.remove({ key: 'tenantIdentityList' })
  await act(async () => events.emit('setOMSAsHome'))
  expect(screen.root?.type).toBe('StationDetail')
  expect(send.mock.calls.map(([endpoint]) => endpoint)).toEqual([api['2.0'].tabHome.identityInfo])
})
