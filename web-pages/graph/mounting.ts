import type { Group, Look } from './look'
import type { MountingNode } from './messages'
import { widthOf } from './text'

const BLUE = '#0A75EE'
const GREEN = '#07B77C'
const GREY = '#C8C9CC'

const BOX = 30
/** The line touches the marker below the box. */
const HEIGHT = 48
const FONT = 14

/** Wide enough for its name, which is never cut. */
const boxWidth = ({ name }: MountingNode) => Math.max(80, Math.ceil(widthOf(name, FONT)) + 16)

/** A round sign of 16, with a stroke in it. */
function drawSign(group: Group, x: number, color: string, path: (string | number)[][]) {
  const y = 39
  group.addShape('circle', { attrs: { x, y, r: 8, fill: color } })
  const moved = path.map(([command, dx, dy]) => [command, x + Number(dx), y + Number(dy)])
  group.addShape('path', {
    attrs: { path: moved, stroke: '#fff', lineWidth: 1.6, lineCap: 'round', lineJoin: 'round' },
  })
}

const CHECK = [
  ['M', -3.5, 0.3],
  ['L', -1, 2.8],
  ['L', 3.6, -2.4],
]
const PLUS = [
  ['M', -3.6, 0],
  ['L', 3.6, 0],
  ['M', 0, -3.6],
  ['L', 0, 3.6],
]

function drawCount(group: Group, x: number, count: number) {
  group.addShape('circle', { attrs: { x, y: 39.5, r: 7.5, stroke: BLUE, fill: '#fff' } })
  group.addShape('text', {
    attrs: {
      x,
      y: 40,
      text: `${count}`,
      fontSize: count > 99 ? 8 : 11,
      fill: BLUE,
      textAlign: 'center',
      textBaseline: 'middle',
    },
  })
}

export const mounting: Look<MountingNode> = {
  sizeOf: (node) => ({ width: boxWidth(node), height: HEIGHT }),
  gap: { width: 16, height: 28 },
  line: {
    stroke: '#CCCCCC',
    lineWidth: 0.5,
    endArrow: { path: 'M 2,0 L 8,-3 L 8,3 Z', fill: '#008BF8', stroke: '#008BF8' },
  },

  draw(node, group, isRoot) {
    const width = boxWidth(node)
    const center = width / 2
    group.addShape('rect', {
      attrs: { width, height: BOX, radius: 2, stroke: BLUE, lineWidth: 0.5, fill: isRoot ? BLUE : '#fff' },
    })
    group.addShape('text', {
      attrs: {
        x: center,
        y: BOX / 2 + 1,
        text: node.name,
        fontSize: FONT,
        fill: isRoot ? '#FFFFFF' : '#212121',
        textAlign: 'center',
        textBaseline: 'middle',
      },
    })
    if (!node.mountDeviceCount) drawSign(group, center, GREY, PLUS)
    else if (node.virtualFlag) drawCount(group, center, node.mountDeviceCount)
    else drawSign(group, center, GREEN, CHECK)
  },
}
