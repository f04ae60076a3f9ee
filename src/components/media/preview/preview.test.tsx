import { createNavigationContainerRef, NavigationContainer, useRoute } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ActionSheetProvider } from '@/components/dialog/ActionSheetProvider'
import { AutoComplete } from '@/components/form/AutoComplete'
import { DEFAULT_SCREEN_OPTIONS } from '@/components/page/DEFAULT_SCREEN_OPTIONS'
import { StackScreen } from '@/components/page/StackScreen'
import { useBackDataCallback } from '@/hooks/useBackDataCallback'
import { ImagePreview, type ImagePreviewProps, type PreviewImage } from '../ImagePreview'
import { ImageViewer } from '../ImageViewer'

const navigation = createNavigationContainerRef<Record<string, object | undefined>>()
const received = jest.fn()
const onChange = jest.fn()
let actionCode: number

function Form() {
  actionCode = useBackDataCallback((_, images) => received(images))
  return (
    <>
      <ImageViewer images={['a.png', 'b.png']} />
      <AutoComplete label="资产所有方" placeholder="资产所有方" onChange={(row) => onChange('owner', row)} />
      <AutoComplete label="EPC" placeholder="EPC" onChange={(row) => onChange('epc', row)} />
    </>
  )
}

const Preview = () => <ImagePreview {...(useRoute().params as ImagePreviewProps)} />
const Search = () => null

beforeEach(async () => {
  jest.clearAllMocks()
  await render(
    <ActionSheetProvider systemSheet={null}>
      <NavigationContainer ref={navigation}>
        <StackScreen
          screenOptions={DEFAULT_SCREEN_OPTIONS}
          routes={[
            { name: 'StationBuild', component: Form },
            { name: 'ImagePreviewPage', component: Preview },
            { name: 'AutoCompletePage', component: Search },
          ]}
        />
      </NavigationContainer>
    </ActionSheetProvider>,
  )
})

const open = (images: readonly unknown[], current = 0) =>
  act(() => navigation.navigate('ImagePreviewPage', { images, current, deletable: true, actionCode }))
const position = () => screen.getByText(/^\d \/ \d$/).props.children
const remove = async () => {
  await fireEvent.press(screen.getByRole('button', { name: '删除' }))
  await fireEvent.press(screen.getByText('删除'))
}
const leave = () => fireEvent.press(screen.getByRole('button', { name: '返回' }))
const shown = () => navigation.getCurrentRoute()

test.each<[string, number, string, PreviewImage[]]>([
  ['the last of three', 2, '2 / 2', ['a.png', 'b.png']],
  ['the middle one of three', 1, '2 / 2', ['a.png', 'c.png']],
])('a preview without %s shows the next, and hands back the rest', async (_, current, after, left) => {
  await open(['a.png', 'b.png', 'c.png'], current)
  await remove()
  expect(position()).toBe(after)
  await leave()
  expect(received.mock.calls).toEqual([[left]])
})

test('a preview without any picture closes', async () => {
  await open(['a.png'])
  await remove()
  expect(shown()?.name).toBe('StationBuild')
  expect(received.mock.calls).toEqual([[[]]])
})

test('only records can be marked', async () => {
  await open([{ uri: 'a.png', selected: true }])
  await fireEvent.press(screen.getByRole('checkbox', { checked: true }))
  expect(screen.getByRole('checkbox', { checked: false })).toBeTruthy()
  await leave()
  expect(received.mock.calls).toEqual([[[{ uri: 'a.png', selected: false }]]])
  await open(['a.png'])
  expect(screen.queryByRole('checkbox')).toBeNull()
})

test.each([[{}], [null], ['a.png', undefined]])('a list with %j is refused', async (...images) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  await open(images)
  expect(shown()?.name).toBe('StationBuild')
  expect(warn).toHaveBeenCalledWith('image uri type error.')
})

test('a thumbnail opens the preview at its picture, to look only', async () => {
  await fireEvent.press(screen.getByLabelText('图片2'))
  expect(shown()?.params).toEqual({
    current: 1,
    images: [{ uri: 'a.png' }, { uri: 'b.png' }],
    deletable: false,
    selectable: false,
  })
})

test('each type-ahead field hears of its own pick', async () => {
  await fireEvent.press(screen.getByPlaceholderText('EPC'))
  const { componentName = '', title } = (shown()?.params ?? {}) as { componentName?: string; title?: string }
  expect([componentName, title]).toEqual([expect.stringMatching(/^auto-complete-return-\d+$/), 'EPC'])
  const row = { id: 1, name: '甲公司' }
  await act(() => navigation.navigate('StationBuild', { [componentName]: row }))
  expect(onChange.mock.calls).toEqual([['epc', row]])
})
