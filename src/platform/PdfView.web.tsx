import { useEffect, useRef, useState } from 'react'
import { ActivityIndicator, View } from 'react-native'
import type { PdfViewProps } from './PdfView.types'

export type { PdfViewProps }

/** Phones' browsers show no PDF inside a page, so the app draws it. */
export function PdfView({ style, ...props }: PdfViewProps) {
  const box = useRef<HTMLDivElement>(null)
  const [loading, setLoading] = useState(true)
  const latest = useRef(props)
  latest.current = props
  const { uri } = props

  useEffect(() => {
    let end: (() => void) | undefined
    let gone = false
    const show = async () => {
      const { showPdf } = await import('./browser/pdf')
      if (!box.current || gone) return
      end = await showPdf(box.current, { ...latest.current, uri })
      if (gone) end()
    }
    setLoading(true)
    show()
      .catch((error) => latest.current.onError?.(error))
      .finally(() => {
        if (!gone) setLoading(false)
      })
    return () => {
      gone = true
      end?.()
    }
  }, [uri])

  return (
    <View style={[fill, style]}>
      <div ref={box} style={boxStyle} />
      {loading ? <ActivityIndicator style={indicatorStyle} /> : null}
    </View>
  )
}

const fill = { flex: 1 }
const indicatorStyle = { position: 'absolute', top: '45%', alignSelf: 'center' } as const
const boxStyle = { height: '100%', overflowY: 'auto' } as const
