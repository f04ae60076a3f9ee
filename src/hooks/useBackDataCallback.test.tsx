import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native'
import { act, render } from '@testing-library/react-native'
import { StackScreen } from '@/components/page/StackScreen'
import { useBackDataCallback } from './useBackDataCallback'
import { useSendDataNavBack } from './useSendDataNavBack'

const navigation = createNavigationContainerRef()
const received = jest.fn()
let code: number
let send: ReturnType<typeof useSendDataNavBack>

function Opener() {
  code = useBackDataCallback(received)
  return null
}

function Picker() {
  send = useSendDataNavBack(code)
  return null
}

// Alone in its file: only the first receiver has this code.
test('the first receiver of a run, whose code is 0, gets its result', async () => {
  await render(
    <NavigationContainer ref={navigation} navigationInChildEnabled>
      <StackScreen
        routes={[
          { name: 'StationBuild', component: Opener },
          { name: 'ImagePreviewPage', component: Picker },
        ]}
      />
    </NavigationContainer>,
  )
  await act(() => navigation.dispatch(StackActions.push('ImagePreviewPage')))
  await act(() => send({ resultCode: 0, data: ['a'] }))
  expect(code).toBe(0)
  expect(received.mock.calls).toEqual([[0, ['a']]])
})
