import type { ReactNode } from 'react'
import { Image, Pressable, StyleSheet } from 'react-native'
import icon from '@/assets/img/common/copy.png'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { copyText } from '@/platform/clipboard'
import { touchRoom } from '@/theme/index'

interface Props {
  text: string
  label?: string
  /** Before the icon, when it can be tapped as well. */
  children?: ReactNode
}

/** Stands behind a text that users need elsewhere, such as a serial number. */
export function CopyButton({ text, label = '复制', children }: Props) {
  const toast = useToast()
  const copy = async () => {
    const isCopied = await copyText(text)
    toast(isCopied ? '复制成功' : '复制失败', SHORT)
  }
  return (
    <Pressable role="button" aria-label={label} onPress={copy} style={[styles.button, touchRoom(8)]}>
      {children}
      <Image source={icon} fadeDuration={0} />
    </Pressable>
  )
}

const styles = StyleSheet.create({ button: { flexDirection: 'row', alignItems: 'center', columnGap: 6 } })
