import { type ReactNode, useState } from 'react'
import { TouchableOpacity } from 'react-native'
import { touchRoom } from '@/theme'
import { TipsModal } from './TipsModal'

interface Props {
  /** "名词解释" unless given. */
  title?: string
  /** A text, or an element that is placed as it is. */
  content?: ReactNode
  /** What is tapped for the explanation. */
  children: ReactNode
}

/** Opens an explanation of what it stands beside. */
export function HelpTipModal({ title, content, children }: Props) {
  const [open, setOpen] = useState(false)
  return (
    <>
      <TouchableOpacity role="button" aria-label="说明" style={touchRoom(12)} onPress={() => setOpen(true)}>
        {children}
      </TouchableOpacity>
      <TipsModal visible={open} title={title} desc={content} onCancel={() => setOpen(false)} />
    </>
  )
}
