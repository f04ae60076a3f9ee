import type { ComponentProps } from 'react'
import { Collapse as KitCollapse } from '@/components/basic/Collapse'

export type { CollapsePanelProps as PanelType } from '@/components/basic/CollapsePanel'
export { CollapsePanel } from '@/components/basic/CollapsePanel'

export type CollapseType = Omit<ComponentProps<typeof KitCollapse>, 'separator'>

export function Collapse(props: CollapseType) {
  return <KitCollapse {...props} separator="border" />
}
