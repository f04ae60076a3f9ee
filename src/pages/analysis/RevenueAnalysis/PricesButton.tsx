import { type ReactNode, useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { Modal } from '@/components/dialog/Modal'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'

interface Props {
  text: string
  /** The sheet that lies over the screen until it asks to be closed. */
  renderSheet: (close: () => void) => ReactNode
}

/** At the right end of the header: what electricity costs. */
export function PricesButton({ text, renderSheet }: Props) {
  const [open, setOpen] = useState(false)
  const close = () => setOpen(false)
  return (
    <>
      <Pressable role="button" style={styles.button} onPress={() => setOpen(true)}>
        <Text style={styles.text}>{text}</Text>
      </Pressable>
      <Modal visible={open} onRequestClose={close} aria-label={text}>
        {renderSheet(close)}
      </Modal>
    </>
  )
}

const styles = StyleSheet.create({
  button: { paddingVertical: 10 },
  text: { fontSize: 14, lineHeight: 20, color: Colors.blue },
})
