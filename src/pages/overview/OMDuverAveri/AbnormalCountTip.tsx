import { type ReactNode, useState } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { ModalWindow } from '@/components/dialog/modal/ModalWindow'
import { Text } from '@/components/text/Text'
import { Colors, touchRoom } from '@/theme'

/** Explains, when its content is tapped, why the counts of the troubles don't add up. */
export function AbnormalCountTip({ children }: { children: ReactNode }) {
  const [open, setOpen] = useState(false)
  return (
    <>
      <TouchableOpacity role="button" aria-label="说明" style={touchRoom(12)} onPress={() => setOpen(true)}>
        {children}
      </TouchableOpacity>
      <ModalWindow visible={open} maskClosable onRequestClose={() => setOpen(false)}>
        <View style={styles.panel}>
          <Text style={styles.text}>
            由于一个电站可能会同时存在多种异常，所以异常数据之间没有逻辑关系，您唯一需要关注的就是消灭掉所有的异常数据。
          </Text>
        </View>
      </ModalWindow>
    </>
  )
}

const styles = StyleSheet.create({
  panel: {
    marginHorizontal: 36,
    padding: 16,
    borderRadius: 12,
    backgroundColor: '#333',
    // A press on the text closes it, too.
    pointerEvents: 'none',
  },
  text: { fontSize: 12, lineHeight: 20, color: Colors.white },
})
