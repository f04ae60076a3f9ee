import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs'
import { NavigationContainer, type ParamListBase, useNavigation } from '@react-navigation/native'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useEffect } from 'react'
import { Text } from 'react-native'
import { BottomTabs } from '@/components/page/BottomTabs'
import { StackScreen } from '@/components/page/StackScreen'
import { profiles } from '@/workspace/profile'
import { WorkspaceContext } from '@/workspace/useWorkspace'
import { ListTabs } from '../ListTabs'
import { Tabs } from '../Tabs'

const active = () => screen.getByRole('tab', { selected: true })

test('a pressed tab is active before it is reported, and reported again when pressed again', async () => {
  const reports: string[] = []
  const row = (activeKey: string) => (
    <ListTabs tabs={[day, month]} activeKey={activeKey} onPress={({ key }) => reports.push(key)} />
  )
  await render(row('day'))
  await fireEvent.press(screen.getByText('月'))
  await fireEvent.press(screen.getByText('月'))
  expect(active()).toHaveTextContent('月')
  await screen.rerender(row('none'))
  expect(screen.queryByRole('tab', { selected: true })).toBeNull()
  expect(reports).toEqual(['month', 'month'])
})

const Month = ({ route }: { route?: { params?: object } }) => <Text>{`month ${JSON.stringify(route?.params)}`}</Text>
const Day = () => <Text>day</Text>
const day = { key: 'day', label: '日', component: Day, url: 'tab1' }
const month = { key: 'month', label: '月', component: Month, params: { year: 2024 }, url: 'tab2' }
const tabs = [day, month]

test('tabs show the first screen for an unknown key, then that of the pressed tab', async () => {
  const onPress = jest.fn()
  const strip = (list: typeof tabs) => (
    <NavigationContainer>
      <Tabs tabs={list} activeKey="none" onPress={onPress} />
    </NavigationContainer>
  )
  await render(strip(tabs))
  expect(screen.getByText('day')).toBeTruthy()
  await fireEvent.press(screen.getByText('月'))
  expect(screen.getByText('month {"year":2024}')).toBeTruthy()
  expect(onPress.mock.calls).toEqual([[month]])
  await screen.rerender(strip([...tabs]))
  expect(screen.getByText('day')).toBeTruthy()
})

test.each([
  ['3.0', 'own content'],
  ['2.0', 'day'],
] as const)('in "%s" tabs with content show %s', async (workspace, shown) => {
  await render(
    <WorkspaceContext value={profiles[workspace]}>
      <NavigationContainer>
        <Tabs tabs={tabs}>
          <Text>own content</Text>
        </Tabs>
      </NavigationContainer>
    </WorkspaceContext>,
  )
  expect(screen.queryAllByText(/^(own content|day)$/).map((text) => text.props.children)).toEqual([shown])
})

const picture = { icon: 1, iconInactive: 2 }

/** Lets no press of its tab lead back to it. */
function Messages() {
  const navigation = useNavigation<BottomTabNavigationProp<ParamListBase>>()
  useEffect(() => navigation.addListener('tabPress', (event) => event.preventDefault()), [navigation])
  return <Text>messages</Text>
}

const frame = [
  { name: 'Home', label: '首页', component: Day, ...picture },
  { name: 'Messages', label: '消息', component: Messages, ...picture, point: true },
  { name: 'Mine', label: '我的', component: Month, ...picture },
]
const Frame = () => <BottomTabs tabs={frame} />

test('the tab bar changes the screen unless a screen prevents it, and marks its first tab with a picture alone', async () => {
  await render(
    <NavigationContainer>
      <StackScreen routes={[{ name: 'Frame', component: Frame }]} />
    </NavigationContainer>,
  )
  const selected = () => screen.getByRole('button', { selected: true })
  expect(selected()).toHaveAccessibleName('首页')
  expect(screen.queryByText('首页')).toBeNull()
  await fireEvent.press(screen.getByText('消息'))
  expect(selected()).toHaveAccessibleName('消息')
  expect(screen.getByText('首页')).toBeTruthy()
  await fireEvent.press(screen.getByText('我的'))
  await fireEvent.press(screen.getByText('消息'))
  expect(selected()).toHaveAccessibleName('我的')
})
