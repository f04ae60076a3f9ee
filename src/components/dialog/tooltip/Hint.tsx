import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import warning from '@/assets/img/common/warning-circle-icon.png'
import { Image } from '@/components/media/Image'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'
import { BareWindow } from '../modal/BareWindow'

const SHOWN_FOR_MS = 1500

/** A dark pill in the middle of the screen that asks to close after a moment. */
export function Hint({ text, onClose }: { text: string; onClose: () => void }) {
  const close = useEffectEvent(onClose)
  useEffect(() => {
    const timer = setTimeout(() => close(), SHOWN_FOR_MS)
    return () => clearTimeout(timer)
  }, [])
  return (
    <BareWindow visible keepsKeyboard onRequestClose={onClose} style={styles.backdrop}>
      <View style={styles.hint}>
        <Image source={warning} style={styles.icon} />
        <Text style={styles.text}>{text}</Text>
      </View>
    </BareWindow>
  )
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'transparent' },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '84%',
    paddingHorizontal: 15,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.75)',
  },
  icon: { width: 14, height: 14, marginRight: 3 },
  text: { flexShrink: 1, color: Colors.txtWhite },
})
