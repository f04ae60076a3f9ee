import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { View, type ViewInstance } from 'react-native'
import { useEvent } from '@/hooks/useEvent'
import type { DrawnChart } from '../../../web-pages/chart/index'
import type { ChartPageHandle, ChartPageProps } from './ChartPage.types'
import { loadChartCode } from './chartCode'
import { chartStart } from './script'

export type { ChartPageHandle }

/** A browser draws in the app's own page: in frames each chart would load and run the same code anew. */
export function ChartPage({ ref, settings, size, backgroundColor, onMessage }: ChartPageProps) {
  const place = useRef<ViewInstance>(null)
  const chart = useRef<DrawnChart>(undefined)
  const [round, setRound] = useState(0)
  useImperativeHandle(ref, () => ({
    // A copy, as a phone's chart gets it: it may change what it is given.
    draw: (option) => chart.current?.draw(JSON.parse(JSON.stringify(option))),
    resize: (next) => chart.current?.resize(next),
    reload: () => setRound((last) => last + 1),
  }))

  const tell = useEvent(onMessage)
  const start = useEffectEvent((main: HTMLElement) => {
    chart.current = window.drawChart(main, chartStart(settings, size), tell)
    tell({ type: 'ready' })
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each round draws anew
  useEffect(() => {
    const main = document.createElement('div')
    // What lies around the chart must not take its taps for its own.
    main.addEventListener('click', (click) => click.stopPropagation())
    ;(place.current as unknown as HTMLElement).append(main)
    let gone = false
    void loadChartCode().then(() => gone || start(main))
    return () => {
      gone = true
      chart.current?.dispose()
      chart.current = undefined
      main.remove()
    }
  }, [round])

  return (
    <View
      ref={place}
      testID="chart"
      onStartShouldSetResponder={takeTouch}
      style={{ height: size.height, backgroundColor, overflow: 'hidden' }}
    />
  )
}

const takeTouch = () => true
