import 'react-native-gesture-handler/jestSetup'
import { NavigationContainer } from '@react-navigation/native'
import { act, render, screen } from '@testing-library/react-native'
import { StackScreen } from '@/components/page/StackScreen'
import { updateAccessToken } from '@/store/actions'
import { stores } from '@/store/stores'
import { events } from '@/utils/events'
import { profiles } from '@/workspace/profile'
import { WorkspaceContext } from '@/workspace/useWorkspace'
import Login from './Login'

jest.mock('@/services/push/JpushProvider', () => ({ useJpush: () => ({ deleteAlias: () => {} }) }))

const routes = [{ name: 'Login', component: Login }]

test.each([
  ['gives way after three seconds', () => {}, 1],
  ['stays when somebody logs in there', () => stores['2.0'].dispatch(updateAccessToken('new')), 0],
  ['leaves the next session alone once it has gone', () => screen.unmount(), 0],
])('the login page of "2.0" %s', (_what, meanwhile, times) => {
  jest.useFakeTimers()
  const relaunched = jest.fn()
  const stopListening = events.on('reLanuch', relaunched)
  render(
    <WorkspaceContext value={profiles['2.0']}>
      <NavigationContainer>
        <StackScreen routes={routes} />
      </NavigationContainer>
    </WorkspaceContext>,
  )
  act(() => jest.advanceTimersByTime(2999))
  expect(relaunched).not.toHaveBeenCalled()
  act(meanwhile)
  act(() => jest.advanceTimersByTime(1))
  expect(relaunched).toHaveBeenCalledTimes(times)
  stopListening()
})
