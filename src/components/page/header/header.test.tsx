import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { type ComponentProps, useState } from 'react'
import { Image, StatusBar } from 'react-native'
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
let replace: (props: Props) => void

const First = () => <PageContainer title="first" onBack={() => {}} />

function Second() {
  const [props, setProps] = useState(opened)
  replace = (next) => act(() => setProps(next))
  return <PageContainer {...props} />
}

/** Opens a second screen whose page has these props. */
function open(props: Props, workspace: Workspace = '3.0') {
  opened = props
  render(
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
  act(() => navigation.navigate('Second'))
}

const backButton = () => screen.queryByTestId('com.lumora.tavioapp:id/goBack-pressable')
const arrow = () => screen.UNSAFE_getByType(Image).props.source
const title = () => screen.getByRole('heading')
const barStyle = () => screen.UNSAFE_getAllByType(StatusBar).at(-1)?.props.barStyle

test('a page has a dark title and a back button that goes back', () => {
  open({ title: '电站' })
  expect(title()).toHaveTextContent('电站')
  expect(title()).toHaveStyle({ color: Colors.txtDark })
  expect(arrow()).toBe(darkArrow)
  expect(barStyle()).toBe('dark-content')
  fireEvent.press(screen.getByRole('button', { name: '返回' }))
  expect(title()).toHaveTextContent('first')
})

test('a light page has a white title and a white arrow that goes back', () => {
  open({ title: '总览', returnTitleStyle: 'light', headerTransparent: true })
  expect(title()).toHaveStyle({ color: Colors.txtWhite })
  expect(arrow()).toBe(whiteArrow)
  fireEvent.press(screen.getByRole('button', { name: '返回' }))
  expect(title()).toHaveTextContent('first')
})

test.each([
  ['the name of its route when it names no title', {}, 'Second'],
  ['no title when it names an empty one', { title: '' }, ''],
])('a page shows %s', (_, props, shown) => {
  open(props)
  expect(title().props.children).toBe(shown)
})

test('a page can handle its back button itself', () => {
  const onBack = jest.fn()
  open({ title: '编辑', onBack })
  fireEvent.press(screen.getByRole('button', { name: '返回' }))
  expect(onBack).toHaveBeenCalledTimes(1)
  expect(title()).toHaveTextContent('编辑')
})

test('the status bar is light over a page without a header', () => {
  open({ headerShown: false })
  expect(barStyle()).toBe('light-content')
})

test('an own title element is replaced only when the header is set anew, and a right part outlives its prop', () => {
  open({ customTitle: <Text>one</Text>, headerRight: () => <Text>right</Text> })
  replace({ customTitle: <Text>two</Text>, headerRight: undefined })
  expect(screen.getByText('two')).toBeTruthy()
  expect(screen.getByText('right')).toBeTruthy()
  replace({ customTitle: <Text>three</Text> })
  expect(screen.getByText('two')).toBeTruthy()
})

test.each([
  ['3.0', 1],
  ['2.0', 0],
] as const)('in workspace %s a press on the title counts %d times', (workspace, times) => {
  const handlePress = jest.fn()
  open({ title: '电站', handlePress }, workspace)
  fireEvent.press(title())
  expect(handlePress).toHaveBeenCalledTimes(times)
})
