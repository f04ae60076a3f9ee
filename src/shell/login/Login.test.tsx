import { NavigationContainer } from '@react-navigation/native'
import { render } from '@testing-library/react-native'
import { StackScreen } from '@/components/page/StackScreen'
import { events } from '@/utils/events'
import { profiles } from '@/workspace/profile'
import type { Workspace } from '@/workspace/types'
import { WorkspaceContext } from '@/workspace/useWorkspace'
import Login from './Login'

jest.mock('@/services/push/JpushProvider', () => ({ useJpush: () => ({ deleteAlias: () => {} }) }))

const routes = [{ name: 'Login', component: Login }]

test.each<[Workspace, number]>([
  ['2.0', 1],
  ['3.0', 0],
])('the login page of "%s" gives way at once: %d', async (workspace, times) => {
  const relaunched = jest.fn()
  const stopListening = events.on('reLanuch', relaunched)
  await render(
    <WorkspaceContext value={profiles[workspace]}>
      <NavigationContainer>
        <StackScreen routes={routes} />
      </NavigationContainer>
    </WorkspaceContext>,
  )
  expect(relaunched).toHaveBeenCalledTimes(times)
  stopListening()
})
