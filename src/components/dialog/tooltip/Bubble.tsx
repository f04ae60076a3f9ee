import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Triangle } from '@/components/basic/Triangle'
import { isText } from '@/components/text/isText'
import { Text } from '@/components/text/Text'
import { useClientLayout } from '@/hooks/useClientLayout'
import { Colors, Dimension } from '@/theme/index'
import { ModalWindow } from '../modal/ModalWindow'
import { type Box, place, type Side } from './place'

const DARK = 'rgba(0,0,0,0.7)'
const POINTER = 6

interface Props {
  visible: boolean
  onClose: () => void
  side: Side
  anchor: Box
  children: ReactNode
}

/** A dark bubble that points at its anchor. A press anywhere closes it. */
export function Bubble({ visible, onClose, side, anchor, children }: Props) {
  const [layout, measure] = useClientLayout()
  const { left, top, pointer } = place(side, anchor, layout, Dimension.deviceW)
  return (
    <ModalWindow visible={visible} maskClosable onRequestClose={onClose} style={styles.backdrop}>
      <View
        onLayout={measure}
        style={[
          styles.area,
          { left, top, flexDirection: side === 'top' ? 'column-reverse' : 'column' },
          layout.width === 0 && styles.unmeasured,
        ]}
      >
        <View style={[{ marginLeft: pointer - POINTER }, side === 'top' && styles.turned]}>
          <Triangle color={DARK} height={POINTER} />
        </View>
        <View style={styles.bubble}>{isText(children) ? <Text style={styles.text}>{children}</Text> : children}</View>
      </View>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'transparent' },
  // A press on the bubble is one beside it.
  area: { position: 'absolute', pointerEvents: 'none' },
  unmeasured: { opacity: 0 },
  turned: { transform: [{ rotate: '180deg' }], alignSelf: 'flex-start' },
  bubble: { padding: 8, borderRadius: 4, backgroundColor: DARK },
  text: { maxWidth: 250, fontSize: 14, lineHeight: 20, color: Colors.txtWhite },
})
