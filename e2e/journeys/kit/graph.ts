/*
 * Works a tree drawn by a graph library inside a frame, with taps, real touch sequences and mouse
 * drags. Nodes are no page elements, so their places and zoom are asked from the graph by id, and
 * gestures are aimed at those points. The numbers before the shown texts go up with the taps,
 * which tells whether a gesture was mistaken for one.
 */
import assert from 'node:assert/strict'
import { findNode, tapNode } from '../../steps'
import { journey } from '../../support'

type Point = { x: number; y: number }

journey('a tree is tapped, moved and pinched, and keeps its place under new figures', async (app) => {
  const { page } = app
  const session = await page.context().newCDPSession(page)

  // Looks through all frames of the page, since the graph belongs to one of them, and waits for
  // the exact number of nodes.
  const drawn = (count: number) =>
    page.waitForFunction(
      (nodes) => Array.from(frames, (frame: Window) => frame.graph?.getNodes().length).includes(nodes),
      count,
    )
  const find = (id: string) => findNode(page, id)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: Point[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints })
  /** Moves each finger by a distance of its own. */
  async function move(fingers: Point[], ways: Point[]) {
    await touch('touchStart', fingers)
    for (let step = 1; step <= 10; step++) {
      // With a way of -60, step 5 puts the finger at -30 and step 10 at -60.
      const share = step / 10
      const moved = fingers.map(({ x, y }, place) => ({
        x: x + (ways[place]?.x ?? 0) * share,
        y: y + (ways[place]?.y ?? 0) * share,
      }))
      await touch('touchMove', moved)
      await page.waitForTimeout(16)
    }
    await touch('touchEnd', [])
  }
  const tap = (id: string, across?: number, down?: number) => tapNode(page, id, across, down)

  await app.login('owner')
  await app.open('GraphSample')
  await drawn(5)

  await tap('1')
  await page.getByText('1. "%22柜1"', { exact: true }).waitFor()
  const cabinet = await find('2')
  await page.mouse.click(cabinet.x, cabinet.y)
  await page.getByText('2. 并网柜2', { exact: true }).waitFor()

  await move([cabinet], [{ x: -60, y: 80 }])
  const moved = await find('2')
  // The node must have followed the finger by (-60, 80), give or take less than 12.
  assert.ok(Math.abs(moved.x - cabinet.x + 60) < 12 && Math.abs(moved.y - cabinet.y - 80) < 12)
  await move(
    [
      { x: moved.x - 20, y: moved.y },
      { x: moved.x + 20, y: moved.y },
    ],
    [
      { x: -20, y: 0 },
      { x: 20, y: 0 },
    ],
  )
  const pinched = await find('2')
  // The fingers go from 40 to 80 apart, which doubles the zoom; 1.7 leaves some room.
  assert.ok(pinched.zoom > 1.7 * moved.zoom)
  await page.mouse.move(pinched.x, pinched.y)
  await page.mouse.down()
  await page.mouse.move(pinched.x - 30, pinched.y + 40, { steps: 8 })
  await page.mouse.up()

  const left = await find('2')
  await page.getByText('新的数据').click()
  await page.waitForTimeout(300)
  // New figures must change neither place nor zoom.
  assert.deepEqual(await find('2'), left)
  await tap('2')
  // The number goes from 2 to 3, so the drags and the pinch between did not count as taps.
  await page.getByText('3. 并网柜2', { exact: true }).waitFor()

  await app.open('GraphSample', { kind: 'devices', size: 200 })
  await drawn(201)
  // Where the node is hit decides the answer: lower down it is a figure, higher up the device
  // itself.
  await tap('1', 0.83, 0.63)
  await page.getByText('4. 1号并网柜电能表 有功功率 kW', { exact: true }).waitFor()
  await tap('1', 0.83, 0.2)
  await page.getByText('5. 1号并网柜电能表', { exact: true }).waitFor()
})
