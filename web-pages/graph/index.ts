import { type IG6GraphEvent, type IPoint, registerEdge, registerNode } from '@antv/g6-core'
import '@antv/g6-pc/es/behavior'
import TreeGraph from '@antv/g6-pc/es/graph/tree-graph'
import { hearApp, tellApp } from '../bridge'
import { devices } from './devices'
import { type Box, firstView, wholeZoom } from './firstView'
import type { Group, Look } from './look'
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

const toItem = <Node extends Branch<Node>>(node: Node, isRoot = false): Item<Node> => ({
  id: node.id,
  node,
  isRoot,
  children: (node.children ?? []).map((child) => toItem(child)),
})

function start<Node extends Branch<Node>>(look: Look<Node>) {
  const main = document.getElementById('main')
  if (!main) throw new Error('The page has no place for a graph.')
  const screen = () => ({ width: window.innerWidth, height: window.innerHeight })
  const sizeOf = ({ node, isRoot }: Item<Node>) => look.sizeOf(node, isRoot)

  registerNode('node', {
    draw(model, group) {
      const item = model as unknown as Item<Node>
      const size = sizeOf(item)
      const room = (group as Group).addShape('rect', { attrs: { ...size, fill: 'transparent' } })
      if (size.width > 0) look.draw(item.node, group as Group, item.isRoot)
      return room
    },
  })
  registerEdge('line', {
    draw(model, group) {
      const { startPoint: from, endPoint: to } = model as { startPoint: IPoint; endPoint: IPoint }
      const middle = (from.y + to.y) / 2
      const path = [
        ['M', from.x, from.y],
        ['L', from.x, middle],
        ['L', to.x, middle],
        ['L', to.x, to.y],
      ]
      return (group as Group).addShape('path', { attrs: { path, ...look.line } })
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

  function showFirstView() {
    const all = boxes()
    const [top] = all
    if (!top) return
    const x = Math.min(...all.map((box) => box.x))
    const y = Math.min(...all.map((box) => box.y))
    const width = Math.max(...all.map((box) => box.x + box.width)) - x
    const height = Math.max(...all.map((box) => box.y + box.height)) - y
    const view = firstView({ x, y, width, height }, top, screen())
    graph.setMinZoom(Math.min(view.zoom, wholeZoom({ width, height }, screen())))
    graph.getGroup().setMatrix([view.zoom, 0, 0, 0, view.zoom, 0, view.x, view.y, 1])
  }

  let isDrawn = false
  hearApp((tree) => {
    const seen = isDrawn && graph.getGroup().getMatrix()
    graph.data({ ...toItem(tree as Node, true) })
    graph.render()
    if (seen) graph.getGroup().setMatrix(seen)
    else showFirstView()
    isDrawn = true
  })
  window.addEventListener('resize', () => {
    const { width, height } = screen()
    graph.changeSize(width, height)
    showFirstView()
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
