import { type IG6GraphEvent, type INode, type IPoint, registerEdge, registerNode } from '@antv/g6-core'
import '@antv/g6-pc/es/behavior'
import TreeGraph from '@antv/g6-pc/es/graph/tree-graph'
import { hearApp, tellApp } from '../bridge'
import { devices } from './devices'
import { type Box, firstView } from './firstView'
import type { Look } from './look'
import type { GraphBridgeMessage, GraphStart } from './messages'
import { mounting } from './mounting'
import { watchTaps } from './taps'

declare global {
  interface Window {
    startGraph(start: GraphStart): void
    /** For journeys, which can't see where a node lies on the canvas. */
    graph?: TreeGraph
  }
}

interface Branch<Node> {
  id: string
  children?: Node[]
}

/** What the library keeps of a node. The platform's own members stay apart: some bear names that the library uses. */
interface Item<Node> {
  id: string
  node: Node
  isRoot: boolean
  children: Item<Node>[]
}

/** What the library tells of a line to draw. */
interface Line {
  startPoint: IPoint
  endPoint: IPoint
  sourceNode: INode
}

const toItem = <Node extends Branch<Node>>(node: Node, isRoot = false): Item<Node> => ({
  id: node.id,
  node,
  isRoot,
  children: (node.children ?? []).map((child) => toItem(child)),
})

function start<Node extends Branch<Node>>(look: Look<Node>) {
  const main = document.getElementById('main')
  if (!main) throw new Error('The page has no place for a graph.')
  // Otherwise the browser takes a finger's move for its own scrolling.
  main.style.touchAction = 'none'
  const screen = () => ({ width: window.innerWidth, height: window.innerHeight })
  const sizeOf = ({ node, isRoot }: Item<Node>) => look.sizeOf(node, isRoot)

  registerNode('node', {
    draw(model, group) {
      const item = model as unknown as Item<Node>
      const size = sizeOf(item)
      const room = group.addShape('rect', { attrs: { ...size, fill: 'transparent' } })
      if (size.width > 0) look.draw(item.node, group, item.isRoot)
      return room
    },
  })
  registerEdge('line', {
    draw(model, group) {
      const { startPoint: from, endPoint: to, sourceNode } = model as unknown as Line
      const isSeen = sizeOf(sourceNode.getModel() as unknown as Item<Node>).width > 0
      const middle = (from.y + to.y) / 2
      const path = [
        ['M', from.x, from.y],
        ['L', from.x, middle],
        ['L', to.x, middle],
        ['L', to.x, to.y],
      ]
      return group.addShape('path', { attrs: { path, ...look.line }, visible: isSeen })
    },
  })

  const graph = new TreeGraph({
    container: main,
    ...screen(),
    animate: false,
    modes: { default: [{ type: 'drag-canvas', allowDragOnItem: true }, 'zoom-canvas'] },
    defaultNode: {
      type: 'node',
      anchorPoints: [
        [0.5, 1],
        [0.5, 0],
      ],
    },
    defaultEdge: { type: 'line' },
    layout: {
      type: 'compactBox',
      direction: 'TB',
      getWidth: (item: Item<Node>) => sizeOf(item).width,
      getHeight: (item: Item<Node>) => sizeOf(item).height,
      getHGap: () => look.gap.width / 2,
      getVGap: () => look.gap.height / 2,
    },
  })
  window.graph = graph

  /** Where the nodes lie that can be seen, from the root downwards. */
  const boxes = () =>
    graph
      .getNodes()
      .map((node) => node.getModel())
      .map((model): Box => ({ x: model.x ?? 0, y: model.y ?? 0, ...sizeOf(model as unknown as Item<Node>) }))
      .filter(({ width }) => width > 0)

  /** Puts the tree where the user left it, or where it is best seen at first. */
  function show(left?: number[]) {
    const [top, ...others] = boxes()
    if (!top) return
    const { whole, zoom, x, y } = firstView(top, others, screen())
    graph.setMinZoom(whole)
    graph.getGroup().setMatrix(left ?? [zoom, 0, 0, 0, zoom, 0, x, y, 1])
  }

  hearApp((tree) => {
    const left = boxes().length > 0 ? graph.getGroup().getMatrix() : undefined
    graph.data({ ...toItem(tree as Node, true) })
    graph.render()
    show(left)
  })
  window.addEventListener('resize', () => {
    const { width, height } = screen()
    graph.changeSize(width, height)
    show()
  })

  const isTap = watchTaps(main)
  const tell = (message: GraphBridgeMessage) => tellApp(message)
  const tellTap = ({ item, target }: IG6GraphEvent) => {
    if (item && isTap()) tell({ type: 'tap', id: item.getID(), figure: target.get('figure') })
  }
  // The first comes from a finger, the second from a mouse.
  graph.on('node:touchend', tellTap)
  graph.on('node:click', tellTap)
  tell({ type: 'ready' })
}

window.startGraph = ({ kind }) => (kind === 'mounting' ? start(mounting) : start(devices))
