import type { Group, Look } from './look'
import type { DeviceFigure, DeviceNode } from './messages'
import { cutText, widthOf } from './text'

const WIDTH = 306
const HEIGHT = 120
const MARK_WIDTH = 130

const text = (group: Group, x: number, y: number, words: string, style: object) =>
  group.addShape('text', { attrs: { x, y, text: words, textBaseline: 'top', ...style } })

function drawFigure(group: Group, { label, value, data }: DeviceFigure, place: number, count: number) {
  const width = (WIDTH - 2) / count
  const left = width * place + 2
  const center = { textAlign: 'center' }
  const isOffline = data?.needJudgeOfflineFlag && data.offlineFlag
  text(group, left + width / 2, 70, value, {
    ...center,
    fontSize: 18,
    fontWeight: 500,
    fill: isOffline ? '#17233966' : '#172339',
  })
  text(group, left + width / 2, 95, label, { ...center, fontSize: 10, fill: '#91A1B8' })
  // A finger need not meet the digits themselves.
  const area = group.addShape('rect', { attrs: { x: left, y: 62, width, height: 30, fill: 'transparent' } })
  area.set('figure', place)
}

export const devices: Look<DeviceNode> = {
  sizeOf: (_node, isRoot) => (isRoot ? { width: 0, height: 0 } : { width: WIDTH, height: HEIGHT }),
  gap: { width: 32, height: 100 },
  line: { stroke: '#DDECFB', lineWidth: 2 },

  draw({ nodeDeviceDisplayName, deviceThing }, group) {
    group.addShape('rect', {
      attrs: { width: WIDTH, height: HEIGHT, stroke: '#E2E2E2', fill: '#fff', lineWidth: 0.5, radius: 4 },
    })
    const kind = nodeDeviceDisplayName || '无设备'
    const markSize = Math.min(42, (42 * MARK_WIDTH) / widthOf(kind, 42))
    text(group, 170, 6, kind, { fontSize: markSize, fontWeight: 800, fill: '#F5FAFF' })
    text(group, 16, 13, cutText(deviceThing?.name || '--', 14, 200), { fontSize: 14, fontWeight: 500, fill: '#212121' })
    const { code, rCoefficient = '', rStatus, rRealTimeTagInfos = [] } = deviceThing ?? {}
    text(group, 16, 33, code ? code + rCoefficient : '--', { fontSize: 12, fill: '#999999' })
    group.addShape('rect', { attrs: { x: 2, y: 60, width: WIDTH - 3, height: 0.5, fill: '#E2E2E2' } })
    if (rStatus?.label) {
      const { label, color } = rStatus
      group.addShape('rect', { attrs: { y: 42, width: 2, height: 32, fill: color, radius: 2 } })
      group.addShape('circle', { attrs: { x: 252, y: 29, r: 3, fill: color } })
      text(group, 264, 22, label, { fontSize: 14, fontWeight: 500, fill: color })
    }
    for (const [place, figure] of rRealTimeTagInfos.entries()) {
      drawFigure(group, figure, place, rRealTimeTagInfos.length)
    }
  },
}
