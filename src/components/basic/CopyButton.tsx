import { Image, Pressable } from 'react-native'
import icon from '@/assets/img/common/copy.png'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { copyText } from '@/platform/clipboard'
import { touchRoom } from '@/theme/index'

/** Stands behind a text that users need elsewhere, such as a serial number. */
export function CopyButton({ text, label = '复制' }: { text: string; label?: string }) {
  const toast = useToast()
  const copy = async () => {
    await copyText(text)
    toast('复制成功', SHORT)
  }
  return (
    <Pressable role="button" aria-label={label} onPress={copy} style={touchRoom(8)}>
      <Image source={icon} fadeDuration={0} />
    </Pressable>
  )
}
