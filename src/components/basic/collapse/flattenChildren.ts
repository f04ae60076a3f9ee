import { Children, Fragment, isValidElement, type ReactElement, type ReactNode } from 'react'

/** Opens lists and fragments in place and drops what draws nothing. Elements keep their keys. */
export function flattenChildren(children: ReactNode): ReactNode[] {
  const flat: ReactNode[] = []
  Children.forEach(children, (child) => {
    if (isFragment(child)) flat.push(...flattenChildren(child.props.children))
    else if (child !== null) flat.push(child)
  })
  return flat
}

function isFragment(child: ReactNode): child is ReactElement<{ children?: ReactNode }> {
  return isValidElement(child) && child.type === Fragment
}
