import { GeneralFilterModal } from '@/components/form/GeneralFilterModal'
import { ModalWindow } from './modal/ModalWindow'
import { OptionsModal } from './OptionsModal'
import { TipModal } from './TipModal'
import { TipsModal } from './TipsModal'
import { TitleModal } from './TitleModal'

/** The window under all dialogs, with the ready-made ones at hand. */
export const Modal = Object.assign(ModalWindow, { TipModal, TipsModal, TitleModal, OptionsModal, GeneralFilterModal })
