import { useNavigation } from '@react-navigation/native'
import { SHORT, useToast } from '@/components/dialog/useToast'
import type { ApiResponse } from '@/services/request/Request'
import { useLeaving } from './useLeaving'
import { usePress } from './useSend'

export interface BillSource<Data> {
  /** Tells whether there is a bill. Missing while it is on its way, or after a failure. */
  known?: ApiResponse<Data>
  ask: () => Promise<Partial<ApiResponse<Data>>>
  /** Answers whether there was one to open. */
  open: (data?: Data) => boolean
}

/** For a press that leads to the bill of last month, if there is one by now. */
export function useOpenBill<Data>({ known, ask, open }: BillSource<Data>) {
  const navigation = useNavigation()
  const toast = useToast()
  const leaving = useLeaving()
  // Whoever has gone elsewhere meanwhile, be it to another tab of the screen, is left alone.
  const isLeft = () => leaving.aborted || !navigation.isFocused()
  const [, press] = usePress(async () => {
    try {
      const { data } = known ?? (await ask())
      if (!isLeft() && !open(data)) toast('暂未生成相关信息', SHORT)
    } catch (reason) {
      if (!isLeft()) throw reason
    }
  })
  return press
}
