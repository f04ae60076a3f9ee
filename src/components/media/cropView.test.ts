import { areaOf, covering, hold } from './cropView'

const frame = { width: 300, height: 200 }

test('the frame is always full of picture, and what stands in it is cut out', () => {
  const shown = covering({ width: 4000, height: 2000 }, frame)
  expect(shown).toEqual({ width: 400, height: 200 })
  expect(areaOf({ zoom: 1, x: 0, y: 0 }, shown, frame)).toEqual({ left: 0.125, top: 0, width: 0.75, height: 1 })

  const right = hold({ zoom: 0.5, x: -999, y: 70 }, shown, frame)
  expect(right).toEqual({ zoom: 1, x: -50, y: 0 })
  expect(areaOf(right, shown, frame)).toEqual({ left: 0.25, top: 0, width: 0.75, height: 1 })

  const corner = hold({ zoom: 2, x: 999, y: 999 }, shown, frame)
  expect(corner).toEqual({ zoom: 2, x: 250, y: 100 })
  expect(areaOf(corner, shown, frame)).toEqual({ left: 0, top: 0, width: 0.375, height: 0.5 })
})
