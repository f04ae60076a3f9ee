import { cloneElement, Fragment, isValidElement, type ReactElement, type ReactNode } from 'react'
import { View } from 'react-native'
import { CollapsePanel, type CollapsePanelProps } from './CollapsePanel'
import { flattenChildren } from './collapse/flattenChildren'
import { type OpenKeysOptions, useOpenKeys } from './collapse/openKeys'

interface CollapseProps extends OpenKeysOptions {
  /** Closed panels do not build their content. */
  destroyInactivePanel?: boolean
  separator?: CollapsePanelProps['separator']
  /** `CollapsePanel`s; anything else stands between them unchanged. */
  children?: ReactNode
}

/** Panels that open and close under their headers. A panel's key is its own, else its position from 1. */
export function Collapse({ destroyInactivePanel, separator, children, ...options }: CollapseProps) {
  const [open, toggle] = useOpenKeys(options)
  return (
    <View>
      {flattenChildren(children).map((child, index) => {
        const key = isValidElement(child) ? (child.key ?? String(index + 1)) : String(index + 1)
        if (!isPanel(child)) return <Fragment key={key}>{child}</Fragment>
        const isActive = open.includes(key)
        return cloneElement(child, {
          key,
          panelKey: key,
          isActive,
          separator: separator ?? child.props.separator,
          destroyInactivePanel: destroyInactivePanel ?? child.props.destroyInactivePanel,
          onPressItem: toggle,
        })
      })}
    </View>
  )
}

function isPanel(child: ReactNode): child is ReactElement<CollapsePanelProps> {
  return isValidElement(child) && child.type === CollapsePanel
}
