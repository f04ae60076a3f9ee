import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { type ComponentProps, useState } from 'react'
import { NativeModules } from 'react-native'
import darkArrow from '@/assets/img/components/icon-back.png'
import whiteArrow from '@/assets/img/components/icon-white-back.png'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'
import { profiles } from '@/workspace/profile'
import type { Workspace } from '@/workspace/types'
import { WorkspaceContext } from '@/workspace/useWorkspace'
import { DEFAULT_SCREEN_OPTIONS } from '../DEFAULT_SCREEN_OPTIONS'
import { PageContainer } from '../PageContainer'

type Props = ComponentProps<typeof PageContainer>

const Stack = createNativeStackNavigator<{ First: undefined; Second: undefined }>()

const navigation = createNavigationContainerRef<{ First: undefined; Second: undefined }>()
let opened: Props
let replace: (props: Props) => Promise<void>

const First = () => <PageContainer title="first" onBack={() => {}} />

function Second() {
  const [props, setProps] = useState(opened)
  replace = (next) => act(() => setProps(next))
  return <PageContainer {...props} />
}

/** Opens a second screen whose page has these props. */
async function open(props: Props, workspace: Workspace = '3.0') {
  opened = props
  await render(
    <WorkspaceContext value={profiles[workspace]}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={DEFAULT_SCREEN_OPTIONS}>
          <Stack.Screen name="First" component={First} />
          <Stack.Screen name="Second" component={Second} />
        </Stack.Navigator>
      </NavigationContainer>
    </WorkspaceContext>,
  )
  expect(backButton()).toBeNull()
  await act(() => navigation.navigate('Second'))
}

const backButton = () => screen.queryByTestId('com.lumora.tavioapp:id/goBack-pressable')
const arrows = () => screen.container.queryAll(({ type }) => type === 'Image').map(({ props }) => props.source)
const title = () => screen.getByRole('heading')
const barStyle = () => NativeModules.StatusBarManager.setStyle.mock.lastCall?.[0]

test('a page has a dark title and a back button that goes back', async () => {
  await open({ title: '电站' })
  expect(title()).toHaveTextContent('电站')
  expect(title()).toHaveStyle({ color: Colors.txtDark })
  expect(arrows()).toEqual([darkArrow])
  expect(barStyle()).toBe('dark-content')
  await fireEvent.press(screen.getByRole('button', { name: '返回' }))
  expect(title()).toHaveTextContent('first')
})

test('a light page has a white title and a white arrow that goes back', async () => {
  await open({ title: '总览', returnTitleStyle: 'light', headerTransparent: true })
  expect(title()).toHaveStyle({ color: Colors.txtWhite })
  expect(arrows()).toEqual([whiteArrow])
  await fireEvent.press(screen.getByRole('button', { name: '返回' }))
  expect(title()).toHaveTextContent('first')
})

test.each([
  ['the name of its route when it names no title', {}, 'Second'],
  ['no title when it names an empty one', { title: '' }, ''],
])('a page shows %s', async (_, props, shown) => {
  await open(props)
  expect(title().props.children).toBe(shown)
})

test('a page can handle its back button itself', async () => {
  const onBack = jest.fn()
  await open({ title: '编辑', onBack })
  await fireEvent.press(screen.getByRole('button', { name: '返回' }))
  expect(onBack).toHaveBeenCalledTimes(1)
  expect(title()).toHaveTextContent('编辑')
})

test('the status bar is light over a page without a header', async () => {
  await open({ headerShown: false })
  expect(barStyle()).toBe('light-content')
})

test('an own title element is replaced only when the header is set anew, and a right part outlives its prop', async () => {
  await open({ customTitle: <Text>one</Text>, headerRight: () => <Text>right</Text> })
  await replace({ customTitle: <Text>two</Text>, headerRight: undefined })
  expect(screen.getByText('two')).toBeTruthy()
  expect(screen.getByText('right')).toBeTruthy()
  await replace({ customTitle: <Text>three</Text> })
  expect(screen.getByText('two')).toBeTruthy()
})

test.each([
  ['3.0', 1],
  ['2.0', 0],
] as const)('in workspace %s a press on the title counts %d times', async (workspace, times) => {
  const handlePress = jest.fn()
  await open({ title: '电站', handlePress }, workspace)
  await fireEvent.press(title())
  expect(handlePress).toHaveBeenCalledTimes(times)
})
