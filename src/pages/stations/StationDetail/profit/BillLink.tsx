import { Image, StyleSheet, TouchableOpacity } from 'react-native'
import arrowRight from '@/assets/img/common/arrow_right.png'
import bill from '@/assets/img/station-profit/bill.png'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { Text } from '@/components/text/Text'
import { useSend } from '@/hooks/useSend'
import type { ApiResponse } from '@/services/request/Request'
import { Colors } from '@/theme'

interface Props<Data> {
  text: string
  /** Tells whether there is a bill. Missing while it is on its way, or after a failure. */
  known?: ApiResponse<Data>
  ask: () => Promise<ApiResponse<Data>>
  /** Answers whether there was one to open. */
  open: (data?: Data) => boolean
}

/** Leads to what was to pay for last month. */
export function BillLink<Data>({ text, known, ask, open }: Props<Data>) {
  const toast = useToast()
  const [, press] = useSend(async () => {
    const { data } = known ?? (await ask())
    if (!open(data)) toast('暂未生成相关信息', SHORT)
  })
  return (
    <TouchableOpacity role="link" onPress={press} style={styles.row}>
      <Image source={bill} fadeDuration={0} />
      <Text style={styles.text}>{text}</Text>
      <Image source={arrowRight} fadeDuration={0} />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginBottom: 16,
    paddingLeft: 16,
    paddingRight: 12,
    borderRadius: 8,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 6px rgba(96, 164, 255, 0.05)',
  },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
})
