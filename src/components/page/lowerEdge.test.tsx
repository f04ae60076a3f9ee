import { renderHook } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { ClearOfLowerEdge, useRoomAtEnd } from './lowerEdge'

const insets = { top: 24, right: 0, bottom: 48, left: 0 }

test.each([
  ['gets room', undefined, false, 48],
  ['keeps its own, too', { padding: 16 }, false, 64],
  ['keeps its own, too', [{ paddingVertical: 12 }, { paddingBottom: 30 }], false, 78],
  ['needs none where its page keeps clear of the edge', { paddingBottom: 30 }, true, 30],
])('the end of what scrolls to the lower edge %s: %j', async (_, style, isClear, padding) => {
  const { result } = await renderHook(() => useRoomAtEnd(style), {
    wrapper: ({ children }) => (
      <SafeAreaInsetsContext value={insets}>
        <ClearOfLowerEdge value={isClear}>{children}</ClearOfLowerEdge>
      </SafeAreaInsetsContext>
    ),
  })
  expect(StyleSheet.flatten(result.current)?.paddingBottom).toBe(padding)
})
