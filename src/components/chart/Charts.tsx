import { type Ref, useCallback, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import {
  type ColorValue,
  type LayoutChangeEvent,
  type StyleProp,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native'
import type { ChartBridgeMessage } from '../../../web-pages/chart/messages'
import { ChartPage, type ChartPageHandle } from './ChartPage'
import type { ChartSettings } from './script'

export interface ChartsHandle {
  /** Draws the chart anew, with the present option and size. */
  reload: () => void
}

export interface ChartsProps extends ChartSettings {
  /** An ECharts option; functions stand in it as references made by `pageFunction`. */
  options?: object
  style?: StyleProp<ViewStyle>
  height?: number
  backgroundColor?: ColorValue
  /** An element of the chart was tapped. */
  onPress?: (click: Record<string, unknown>) => void
  /** The chart's area was tapped at this place of the x axis. */
  onSelected?: (index: number) => void
  onLengendClick?: (event: { selected: Record<string, boolean> }) => void
  ref?: Ref<ChartsHandle>
}

/** A chart, drawn by the app's chart page. */
export function Charts({
  options,
  style = { height: 400, width: 'auto' },
  height,
  backgroundColor = 'transparent',
  onPress,
  onSelected,
  onLengendClick,
  ref,
  ...settings
}: ChartsProps) {
  const page = useRef<ChartPageHandle>(null)
  const place = useRef<ViewInstance>(null)
  const [size, setSize] = useState({ width: 0, height: 0 })
  const takeSize = useCallback((width: number, height: number) => {
    // Below another screen a browser gives it no room; it keeps what it shows until it is back.
    setSize((kept) => (width === 0 || (kept.width === width && kept.height === height) ? kept : { width, height }))
  }, [])
  // Before the first picture, so that the page of the chart loads while the rest of the screen is drawn.
  useLayoutEffect(() => {
    if (place.current) takeSize(place.current.offsetWidth, place.current.offsetHeight)
  }, [takeSize])
  // In whole pixels, as above: a phone's chart is not fitted anew for a fraction.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    takeSize(Math.round(layout.width), Math.round(layout.height))

  // Counted, because the page starts anew with each reload.
  const [starts, setStarts] = useState(0)
  useEffect(() => {
    if (starts > 0) page.current?.resize(size)
  }, [starts, size])
  useEffect(() => {
    if (starts > 0 && options) page.current?.draw(options)
  }, [starts, options])
  useImperativeHandle(ref, () => ({ reload: () => page.current?.reload() }), [])

  const hear = (message: ChartBridgeMessage) => {
    switch (message.type) {
      case 'ready':
        setStarts((last) => last + 1)
        break
      case 'chartClick':
        onPress?.(JSON.parse(message.value))
        break
      case 'zrClick':
        onSelected?.(message.value)
        break
      case 'lengendClick':
        onLengendClick?.(JSON.parse(message.value))
    }
  }

  return (
    <View ref={place} style={[style, height !== undefined && { height }]} onLayout={measure}>
      {size.width > 0 && (
        <ChartPage ref={page} settings={settings} size={size} backgroundColor={backgroundColor} onMessage={hear} />
      )}
    </View>
  )
}
