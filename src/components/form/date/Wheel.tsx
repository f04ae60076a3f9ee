import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useLayoutEffect, useRef } from 'react'
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native'
import { PressArea } from '@/components/basic/PressArea'
import { Text } from '@/components/text/Text'
import { useEvent } from '@/hooks/useEvent'
import { snapping } from '@/platform/snapping'
import { Colors } from '@/theme/index'

const VISIBLE_ROWS = 7
const ROW_HEIGHT = 36
/** Milliseconds without movement after which a wheel counts as standing still. */
const REST = 120

interface Props {
  label: string
  rows: readonly string[]
  index: number
  /** Called with each row that comes to the middle; `resting` with the one that stays there. */
  onTurn: (index: number, resting: boolean) => void
  /** A height in it is the height of a row. */
  rowStyle?: StyleProp<TextStyle>
}

/** A column of rows that turns by finger, mouse wheel, arrow keys or a tap on a row. The middle row is the chosen one. */
export function Wheel({ label, rows, index, onTurn, rowStyle }: Props) {
  const { height = ROW_HEIGHT, ...textStyle } = StyleSheet.flatten(rowStyle) ?? {}
  const rowHeight = Number(height)
  const margin = (rowHeight * (VISIBLE_ROWS - 1)) / 2
  const snap = snapping(rowHeight)
  const view = useRef<ScrollViewInstance>(null)
  const middle = useRef(index)
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined)

  const turnTo = (row: number, animated: boolean) => view.current?.scrollTo({ y: row * rowHeight, animated })

  // biome-ignore lint/correctness/useExhaustiveDependencies: other rows under the same index move the wheel, too
  useLayoutEffect(() => {
    if (middle.current !== index) turnTo(index, false)
    middle.current = index
  }, [index, rows.length])
  useEffect(() => () => clearTimeout(rest.current), [])

  const settle = useEvent((row: number) => {
    if (row === middle.current || !rows[row]) return
    middle.current = row
    onTurn(row, true)
  })
  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const row = Math.round(nativeEvent.contentOffset.y / rowHeight)
    if (rows[row]) onTurn(row, false)
    clearTimeout(rest.current)
    rest.current = setTimeout(() => settle(row), REST)
  }

  return (
    <View style={[styles.wheel, { height: rowHeight * VISIBLE_ROWS }]}>
      <ScrollView
        ref={view}
        {...snap.view}
        role="spinbutton"
        aria-label={label}
        aria-valuetext={rows[index]}
        tabIndex={0}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        onContentSizeChange={() => turnTo(middle.current, false)}
        contentContainerStyle={{ paddingVertical: margin }}
      >
        {rows.map((row, position) => (
          <PressArea key={row} onPress={() => turnTo(position, true)} style={[styles.row, snap.row, { height }]}>
            <Text style={[styles.text, textStyle]}>{row}</Text>
          </PressArea>
        ))}
      </ScrollView>
      <LinearGradient colors={veil} style={[styles.veil, { top: 0, height: margin }]} />
      <LinearGradient colors={[veil[1], veil[0]]} style={[styles.veil, { bottom: 0, height: margin }]} />
      <View style={[styles.frame, { top: margin, height }]} />
    </View>
  )
}

const veil = ['rgba(255,255,255,0.95)', 'rgba(255,255,255,0.45)'] as const

const styles = StyleSheet.create({
  wheel: { flex: 1 },
  row: { justifyContent: 'center', alignItems: 'center' },
  text: { fontSize: 18, color: Colors.txtDark },
  veil: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  frame: {
    position: 'absolute',
    left: 0,
    right: 0,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.borderDark,
    pointerEvents: 'none',
  },
})
