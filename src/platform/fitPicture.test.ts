import { fitPicture, type ResizeOptions } from './fitPicture'

const box = { width: 960, height: 960 }

test.each<[string, [number, number], Partial<ResizeOptions>, [number, number]]>([
  ['a wide one', [4000, 3000], {}, [960, 720]],
  ['a tall one', [3000, 4000], {}, [720, 960]],
  ['a small one', [400, 300], {}, [400, 300]],
  ['a small one that may grow', [400, 300], { onlyScaleDown: false }, [960, 720]],
  ['one that covers the box', [4000, 3000], { mode: 'cover' }, [1280, 960]],
  ['one that takes its form', [4000, 3000], { mode: 'stretch' }, [960, 960]],
  ['a thread', [5000, 2], {}, [960, 1]],
])('a picture fits its box: %s', (_what, [width, height], options, [fitWidth, fitHeight]) => {
  expect(fitPicture({ width, height }, { ...box, ...options })).toEqual({ width: fitWidth, height: fitHeight })
})
