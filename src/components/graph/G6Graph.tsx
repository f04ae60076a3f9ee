import { useEffect, useRef, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { WebView, type WebViewHandle } from '@/platform/WebView'
import type { GraphBridgeMessage, GraphKind, GraphStart, GraphTrees } from '../../../web-pages/graph/messages'
import { graphPage } from './page'

interface G6GraphProps<Kind extends GraphKind, Node extends GraphTrees[Kind]> {
  kind: Kind
  /** Nothing is drawn without one. The user's place and zoom stay when another follows. */
  tree?: Node
  /** A node was tapped, and on the card of a device perhaps one of its figures, counted from 0. */
  onPress?: (node: Node, figure?: number) => void
  style?: StyleProp<ViewStyle>
}

/** A tree to move and zoom with the fingers, drawn by the app's graph page. It takes all the room that it is given. */
export function G6Graph<Kind extends GraphKind, Node extends GraphTrees[Kind]>({
  kind,
  tree,
  onPress,
  style,
}: G6GraphProps<Kind, Node>) {
  const page = useRef<WebViewHandle>(null)
  // Counted, because the system may end a page, which then starts anew.
  const [starts, setStarts] = useState(0)
  useEffect(() => {
    if (starts > 0 && tree) page.current?.postMessage(JSON.stringify(tree))
  }, [starts, tree])

  const hear = (text: string) => {
    const message = JSON.parse(text) as GraphBridgeMessage
    if (message.type === 'ready') {
      setStarts((last) => last + 1)
      return
    }
    const node = tree && findNode(tree, message.id)
    if (node) onPress?.(node as Node, message.figure)
  }

  const start: GraphStart = { kind }
  return (
    <WebView
      key={kind}
      ref={page}
      source={graphPage}
      injectedScript={`startGraph(${JSON.stringify(start)})`}
      onMessage={hear}
      scrollEnabled={false}
      style={[{ backgroundColor: 'transparent' }, style]}
    />
  )
}

interface Branch {
  id: string
  children?: Branch[]
}

function findNode(node: Branch, id: string): Branch | undefined {
  if (node.id === id) return node
  for (const child of node.children ?? []) {
    const found = findNode(child, id)
    if (found) return found
  }
  return undefined
}
