import type { ComponentType } from 'react'
import type { BackButton } from './HeaderLeft'

/** A header-left renderer that draws `Component` with a picture and handler of its own. */
export function headerLeftWrapper<Props extends object>(
  Component: ComponentType<Props & BackButton>,
  { backImg, onBack }: BackButton,
) {
  return (props: Props) => <Component {...props} backImg={backImg} onBack={onBack} />
}
