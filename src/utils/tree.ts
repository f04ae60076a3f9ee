interface FlatNode {
  id: string | number
  parentId?: string | number | null
}

export type TreeNode<Node> = Node & { children: TreeNode<Node>[]; parentRef?: TreeNode<Node> }

/** Hangs every node under its parent; those without a parent in the list are the roots. */
export function flat2TreeWrapper<Node extends FlatNode>(list: readonly Node[]): TreeNode<Node>[] {
  const nodes = list.map((node): TreeNode<Node> => ({ ...node, children: [] }))
  const byId = new Map(nodes.map((node) => [node.id, node]))
  const roots: TreeNode<Node>[] = []
  for (const node of nodes) {
    const parent = node.parentId == null ? undefined : byId.get(node.parentId)
    const siblings = parent?.children ?? roots
    siblings.push(node)
    if (parent) node.parentRef = parent
  }
  return roots
}
