import type { ReactElement } from 'react'
import { Toast } from '../Toast'
import { BareWindow, type WindowProps } from './BareWindow'

export interface ModalWindowProps extends Omit<WindowProps, 'top'> {
  /** Shows the messages of what happens in the window. */
  toast?: ReactElement
}

/**
 * A dimmed layer over the whole screen, its content above the keyboard. Its owner decides when it is visible. When a
 * notification opens another screen, it waits with its own.
 */
export const ModalWindow = ({ toast = <Toast />, ...window }: ModalWindowProps) => (
  <BareWindow {...window} top={toast} />
)
