import type { AlertButton } from './alert'
import { showDialog } from './browser/dialog'

export type { AlertButton }

export const alert = (title: string, text?: string, buttons: AlertButton[] = [{ text: '确定' }]): void =>
  showDialog(title, text, buttons)
