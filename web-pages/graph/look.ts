import type TreeGraph from '@antv/g6-pc/es/graph/tree-graph'

export type Group = ReturnType<TreeGraph['getGroup']>

export interface Size {
  width: number
  height: number
}

/** How a kind of tree is drawn. */
export interface Look<Node> {
  /** The room of a node; one without room is not seen, nor are the lines that begin at it. */
  sizeOf(node: Node, isRoot: boolean): Size
  /** What lies between two nodes, beside and below each other. */
  gap: Size
  line: object
  /** Draws from the left upper corner of the node's room. */
  draw(node: Node, group: Group, isRoot: boolean): void
}
