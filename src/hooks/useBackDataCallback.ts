import { useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import type { ResultCodeState } from '@/utils/constants'
import { useEvent } from './useEvent'

let nextCode = 0

interface Params {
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
  useEffect(() => {
    if (params?.actionCode === code) receive(params.resultCode, params.data as Data)
  }, [params, code, receive])
  return code
}
