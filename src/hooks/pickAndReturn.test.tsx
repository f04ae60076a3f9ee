import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native'
import { act, render } from '@testing-library/react-native'
import { useLayoutEffect } from 'react'
import { StackScreen } from '@/components/page/StackScreen'
import { ResultCodeState } from '@/utils/constants'
import { useBackDataCallback } from './useBackDataCallback'
import { useNavigate } from './useNavigate'
import { useSendDataNavBack } from './useSendDataNavBack'

const navigation = createNavigationContainerRef()
const received = jest.fn()

/** What the screen in front can do. */
const screen: {
  codes: number[]
  send: ReturnType<typeof useSendDataNavBack>
  navigate: ReturnType<typeof useNavigate>
} = { codes: [], send: () => {}, navigate: () => {} }

function Opener() {
  const { name } = useRoute()
  const { setOptions } = useNavigation()
  useLayoutEffect(() => setOptions({ title: '页面' }), [setOptions])
  const pictures = useBackDataCallback((code, data) => received(name, 'pictures', code, data))
  const meters = useBackDataCallback((code, data) => received(name, 'meters', code, data))
  screen.codes = [pictures, meters]
  return null
}

function Picker() {
  const { actionCode } = (useRoute().params ?? {}) as { actionCode?: number }
  const send = useSendDataNavBack(actionCode)
  screen.send = send
  screen.navigate = useNavigate()
  return null
}

const Tab = createBottomTabNavigator()

const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="TabHome" component={Opener} />
    <Tab.Screen name="TabMine" component={Opener} />
    <Tab.Screen name="StationsPage" component={Opener} />
  </Tab.Navigator>
)

const open = (name: string, params?: object) => act(() => navigation.dispatch(CommonActions.navigate(name, params)))
const shown = () => navigation.getCurrentRoute()
const stack = () => navigation.getRootState()?.routes.map(({ name }) => name)

beforeEach(async () => {
  received.mockClear()
  await render(
    <NavigationContainer ref={navigation} navigationInChildEnabled>
      <StackScreen
        routes={[
          { name: 'TabsNavigationCenter', component: Tabs },
          { name: 'StationBuild', component: Opener },
          { name: 'StationDetail', component: Opener, subject: ['stationId'] },
          { name: 'EditDevOpsLog', component: Opener, subject: ['id', 'deviceSimpleInfoList'], isForm: true },
          { name: 'ImagePreviewPage', component: Picker, isHelper: true },
          { name: 'MeterData', component: Picker },
          { name: 'StationsPage', component: Opener, isTab: true },
        ]}
      />
    </NavigationContainer>,
  )
})

test('a tab gets its result and is in front again', async () => {
  const [pictures] = screen.codes
  await open('ImagePreviewPage', { actionCode: pictures })
  await act(() => screen.send({ resultCode: ResultCodeState.Success, data: ['a'] }))
  expect(received.mock.calls).toEqual([['TabHome', 'pictures', 0, ['a']]])
  expect(shown()?.name).toBe('TabHome')
})

test('a result closes the picking screen and reaches the receiver with its code alone', async () => {
  await open('StationBuild', { stationId: 7 })
  const [, meters] = screen.codes
  await open('MeterData', { actionCode: meters })
  await act(() => screen.send({ resultCode: ResultCodeState.Success, data: 0.5 }))
  expect(received.mock.calls).toEqual([['StationBuild', 'meters', 0, 0.5]])
  expect(stack()).toEqual(['TabsNavigationCenter', 'StationBuild'])
  expect(Object.entries(shown()?.params ?? {})).toEqual(
    Object.entries({ stationId: 7, resultCode: 0, data: 0.5, actionCode: meters }),
  )

  // Other params that come later are no new result, the same value picked again is one.
  await act(() => navigation.dispatch(CommonActions.setParams({ city: '杭州' })))
  expect(received).toHaveBeenCalledTimes(1)
  await open('MeterData', { actionCode: meters })
  await act(() => screen.send({ resultCode: ResultCodeState.Success, data: 0.5 }))
  expect(received).toHaveBeenCalledTimes(2)
})

test('an open screen forgets all of one subject when it is opened for another', async () => {
  await open('StationDetail', { stationId: 7, systemId: 70 })
  const [first] = screen.codes
  await open('MeterData')
  await open('StationDetail', { stationId: '7', activeTab: 'run' })
  expect([screen.codes[0], shown()?.params]).toEqual([first, { stationId: '7', systemId: 70, activeTab: 'run' }])
  await open('MeterData')
  await open('StationDetail', { stationId: 8 })
  expect(screen.codes[0]).not.toBe(first)
  expect(navigation.getCurrentOptions()).toMatchObject({ title: '页面' })
  expect([stack(), shown()?.params]).toEqual([['TabsNavigationCenter', 'StationDetail'], { stationId: 8 }])
})

test('a half-written form stays below one about something else, and is found again for its own subject', async () => {
  const about = (code: string) => ({ deviceSimpleInfoList: [{ code }] })
  await open('EditDevOpsLog', about('A'))
  await open('MeterData')
  await open('EditDevOpsLog', about('B'))
  expect(stack()).toEqual(['TabsNavigationCenter', 'EditDevOpsLog', 'MeterData', 'EditDevOpsLog'])
  await open('MeterData')
  await open('EditDevOpsLog', { ...about('B'), pictures: ['a'] })
  expect(stack()).toHaveLength(4)
  expect(shown()?.params).toEqual(about('B'))
  // What the list of stations opens above a form leads back to the list.
  await open('StationDetail', { stationId: 7 })
  await open('StationsPage')
  await open('StationDetail', { stationId: 8 })
  expect(stack()?.slice(-4)).toEqual(['EditDevOpsLog', 'StationDetail', 'StationsPage', 'StationDetail'])
})

test('each screen gets a picker of its own', async () => {
  await open('StationBuild')
  const [pictures] = screen.codes
  await open('ImagePreviewPage', { actionCode: pictures })
  await open('StationDetail', { stationId: 7 })
  const [picture] = screen.codes
  await open('ImagePreviewPage', { actionCode: picture })
  await act(() => screen.send({ resultCode: ResultCodeState.Success, data: 'a' }))
  expect(received.mock.calls).toEqual([['StationDetail', 'pictures', 0, 'a']])
  expect(stack()).toEqual(['TabsNavigationCenter', 'StationBuild', 'ImagePreviewPage', 'StationDetail'])
})

test('a picking screen returns to its opener though its own params were replaced', async () => {
  await open('StationBuild')
  const [pictures] = screen.codes
  await open('ImagePreviewPage', { actionCode: pictures })
  await act(() => navigation.dispatch(CommonActions.setParams({ actionCode: 999, resultCode: 0 })))
  await act(() => screen.send({ resultCode: ResultCodeState.Success }))
  expect(received).toHaveBeenCalledWith('StationBuild', 'pictures', 0, undefined)
})

test('without a code the screen just closes', async () => {
  await open('StationBuild', { stationId: 7 })
  await open('ImagePreviewPage')
  await act(() => screen.send({ resultCode: ResultCodeState.Success, data: [] }))
  expect(shown()).toMatchObject({ name: 'StationBuild', params: { stationId: 7 } })
  expect(received).not.toHaveBeenCalled()
})

test('a result may go back further than one screen', async () => {
  await open('StationBuild')
  const [pictures] = screen.codes
  await open('MeterData')
  await open('ImagePreviewPage', { actionCode: pictures })
  await act(() => screen.send({ resultCode: ResultCodeState.Success }, -2))
  expect(stack()).toEqual(['TabsNavigationCenter', 'StationBuild'])
  expect(received).toHaveBeenCalledTimes(1)
})

test('a result that comes late moves nobody from where he is', async () => {
  await open('StationBuild')
  const [, meters] = screen.codes
  await open('MeterData', { actionCode: meters })
  const { send } = screen
  await open('ImagePreviewPage')
  await act(() => send({ resultCode: ResultCodeState.Success }))
  expect(shown()?.name).toBe('ImagePreviewPage')
  await act(() => navigation.dispatch(StackActions.pop()))
  expect(stack()).toEqual(['TabsNavigationCenter', 'StationBuild'])
  expect(received.mock.calls).toEqual([['StationBuild', 'meters', 0, undefined]])

  await open('MeterData', { actionCode: meters })
  const { send: sendLate } = screen
  await act(() => navigation.dispatch(StackActions.pop()))
  await act(() => sendLate({ resultCode: ResultCodeState.Success }))
  expect(stack()).toEqual(['TabsNavigationCenter', 'StationBuild'])
  expect(received).toHaveBeenCalledTimes(2)
})

test('opening a screen by name returns to it where it is open, tabs included', async () => {
  await open('StationBuild', { stationId: 7 })
  await open('MeterData')
  await act(() => screen.navigate('StationBuild', { latestStatus: 30 }))
  expect(stack()).toEqual(['TabsNavigationCenter', 'StationBuild'])
  expect(shown()?.params).toEqual({ stationId: 7, latestStatus: 30 })

  await open('MeterData')
  await act(() => screen.navigate('StationBuild', { latestStatus: 40 }, { merge: false }))
  expect(shown()?.params).toEqual({ latestStatus: 40 })

  await open('MeterData')
  await act(() => screen.navigate('TabMine', { tab: 1 }))
  expect(stack()).toEqual(['TabsNavigationCenter'])
  expect(shown()).toMatchObject({ name: 'TabMine', params: { tab: 1 } })

  await open('MeterData')
  await act(() => screen.navigate('ImagePreviewPage'))
  expect(stack()).toEqual(['TabsNavigationCenter', 'MeterData', 'ImagePreviewPage'])
})

test('on the only screen of a stack sending does nothing', async () => {
  await act(() => navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'MeterData' }] })))
  await act(() => screen.send({ resultCode: ResultCodeState.Success }))
  expect(stack()).toEqual(['MeterData'])
})
