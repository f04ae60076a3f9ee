import { type ReactNode, type Ref, useState } from 'react'
import { StyleSheet, type TextInstance, type TextProps } from 'react-native'
import { showHint } from '@/components/dialog/tooltip/HintHost'
import { nodataToast } from '@/components/dialog/tooltip/hints'
import { useWorkspace } from '@/workspace/useWorkspace'
import { Text } from './Text'

export interface TextToastProps extends TextProps {
  ref?: Ref<TextInstance>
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
  const [pressed, setPressed] = useState(false)

  const explain = () => showHint(toastInfo || nodataToast)
  // A card or row around the text neither reacts nor fades while the text is pressed.
  const touch = {
    onStartShouldSetResponder: () => true,
    onResponderGrant: () => setPressed(true),
    onResponderRelease: () => setPressed(false),
    onResponderTerminate: () => setPressed(false),
    // For the keyboard of a browser.
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== 'Enter' && event.key !== ' ') return
      event.preventDefault()
      event.stopPropagation()
      explain()
    },
  }
  return (
    <Text
      {...props}
      {...touch}
      suppressHighlighting
      onPress={explain}
      style={[style, fades && pressed && styles.pressed]}
    />
  )
}

const styles = StyleSheet.create({ pressed: { opacity: 0.2 } })
