import { type ReactNode, type Ref, useEffect, useEffectEvent, useState } from 'react'
import { type Text as NativeText, StyleSheet, type TextProps, View } from 'react-native'
import warning from '@/assets/img/common/warning-circle-icon.png'
import { Text } from '@/components/Text'
import { Colors } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'
import { Image } from './Image'
import { ModalWindow } from './modal/ModalWindow'

const SHOWN_FOR_MS = 1500

export interface TextToastProps extends TextProps {
  ref?: Ref<NativeText>
  /** What the tip says instead of "数据核验中…". */
  toastInfo?: string
  /** Explains any text, not only a missing figure. */
  openToast?: boolean
}

/** A text that explains a missing figure ("--") when it is tapped. */
export function TextToast({ openToast = false, toastInfo, ...props }: TextToastProps) {
  if (openToast || hasMissingFigure(props.children)) return <ExplainedText toastInfo={toastInfo} {...props} />
  return <Text {...props} />
}

function hasMissingFigure(children: ReactNode): boolean {
  return (Array.isArray(children) ? children.join('') : String(children)).includes('--')
}

function ExplainedText({ toastInfo, style, ...props }: Omit<TextToastProps, 'openToast'>) {
  const { fades } = useWorkspace().look.textToast
  const [open, setOpen] = useState(false)
  const [pressed, setPressed] = useState(false)

  // A card or row around the text neither reacts nor fades while the text is pressed.
  const touch = {
    onStartShouldSetResponder: () => true,
    onResponderGrant: () => setPressed(true),
    onResponderRelease: () => setPressed(false),
    onResponderTerminate: () => setPressed(false),
    // For the keyboard of a browser.
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== 'Enter') return
      event.stopPropagation()
      setOpen(true)
    },
  }
  return (
    <>
      <Text
        {...props}
        {...touch}
        suppressHighlighting
        onPress={() => setOpen(true)}
        style={[style, fades && pressed && styles.pressed]}
      />
      {open ? <Tip text={toastInfo || '数据核验中，完成后数据将自动更新'} onClose={() => setOpen(false)} /> : null}
    </>
  )
}

function Tip({ text, onClose }: { text: string; onClose: () => void }) {
  const close = useEffectEvent(onClose)
  useEffect(() => {
    const timer = setTimeout(() => close(), SHOWN_FOR_MS)
    return () => clearTimeout(timer)
  }, [])
  return (
    <ModalWindow visible onRequestClose={onClose} style={styles.backdrop}>
      <View style={styles.tip}>
        <Image source={warning} style={styles.icon} />
        <Text style={styles.tipText}>{text}</Text>
      </View>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.2 },
  backdrop: { backgroundColor: 'transparent' },
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '84%',
    paddingHorizontal: 15,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.75)',
  },
  icon: { width: 14, height: 14, marginRight: 3 },
  tipText: { flexShrink: 1, color: Colors.txtWhite },
})
