import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native'
import { useKeyboardShown } from '@/hooks/useKeyboardShown'
import { isAndroid } from '@/platform/system'

/**
 * Keeps its content above the keyboard. On Android the toolkit would leave a gap as high as the phone's own bars when the
 * keyboard has gone.
 */
export function ClearOfKeyboard({ enabled = true, ...props }: KeyboardAvoidingViewProps) {
  const shown = useKeyboardShown()
  return <KeyboardAvoidingView behavior="padding" {...props} enabled={enabled && (shown || !isAndroid)} />
}
