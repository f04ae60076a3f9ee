import { useNavigation } from '@react-navigation/native'
import { SHORT, useToast } from '@/components/dialog/useToast'
import type { ApiResponse } from '@/services/request/Request'
import { useSend } from './useSend'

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
  const [, press] = useSend(async () => {
    const { data } = known ?? (await ask())
    // Whoever has gone elsewhere meanwhile is left alone.
    if (navigation.isFocused() && !open(data)) toast('暂未生成相关信息', SHORT)
  })
  return press
}
