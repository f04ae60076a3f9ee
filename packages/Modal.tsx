import { ModalWindow, type ModalWindowProps } from '@/components/dialog/modal/ModalWindow'
import { Toast } from './Toast'

type MyModalProps = Omit<ModalWindowProps, 'maskClosable' | 'toast'>

/** A dimmed layer over the whole screen; a press on it does nothing. */
export function Modal(props: MyModalProps) {
  return <ModalWindow {...props} toast={<Toast />} />
}
