import { Alert } from 'react-native'

export interface AlertButton {
  text: string
  onPress?: () => void
}

/** The system's own dialog. It closes only by one of its buttons. */
export function alert(title: string, text?: string, buttons: AlertButton[] = [{ text: '确定' }]): void {
  Alert.alert(title, text, buttons)
}
