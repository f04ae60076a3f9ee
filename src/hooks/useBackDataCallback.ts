import { useRoute } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import type { ResultCodeState } from '@/utils/constants'
import { useEvent } from './useEvent'

let nextCode = 0

/**
 * Marks each result that is handed back. Later params are laid over it and keep it, and that is no new result. A symbol
 * travels with the params, but into no log and no page view.
 */
export const RESULT = Symbol('result')

interface Params {
  [RESULT]?: object
  actionCode?: number
  resultCode: ResultCodeState
  data: unknown
}

/**
 * Waits for the result of a picking screen. Returns the code to open that screen with, as its param `actionCode`, by
 * which several receivers on one screen tell their results apart.
 */
export function useBackDataCallback<Data = unknown>(callback: (resultCode: ResultCodeState, data: Data) => void) {
  const [code] = useState(() => nextCode++)
  const params = useRoute().params as Params | undefined
  const receive = useEvent(callback)
  const received = useRef<object>(undefined)
  useEffect(() => {
    if (params?.actionCode !== code) return
    const result = params[RESULT] ?? params
    if (result === received.current) return
    received.current = result
    receive(params.resultCode, params.data as Data)
  }, [params, code, receive])
  return code
}
