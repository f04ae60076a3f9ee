import { Sheet, type SheetProps } from './modal/Sheet'

/** A bottom sheet without a title, for lists of options. */
export function OptionsModal(props: SheetProps) {
  return <Sheet {...props} />
}
